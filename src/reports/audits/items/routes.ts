import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  audititems: () => require('./AuditItemReport').AuditItemReport,
};
