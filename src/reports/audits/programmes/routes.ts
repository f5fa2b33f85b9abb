import { needing, type Routes } from '@/core/navigation/navigation';

const list = () => require('./ProgrammeList').ProgrammeList;

export const routes: Routes = {
  programmes: list,
  programmesByCategory: list,
  programmesKWB: list,
  AuditDisplayItems: needing('DisplayItem', () => require('./GroupAudit').AuditDisplayItems),
  DisplayProgram: needing('DisplayItem', () => require('./CategoryAudit').DisplayProgram),
  AuditDisplaysKWB: needing('DisplayItem', () => require('./GroupAudit').AuditDisplaysKWB),
};
