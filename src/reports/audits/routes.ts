import type { Routes } from '@/core/navigation/navigation';
import { routes as accessories } from './accessories/routes';
import { routes as checklists } from './checklists/routes';
import { routes as auditItems } from './items/routes';
import { routes as notedPhotos } from './notedPhotos/routes';
import { routes as programmeAudits } from './programmes/routes';

export const routes: Routes = {
  ...accessories,
  ...checklists,
  ...auditItems,
  ...notedPhotos,
  ...programmeAudits,
};
