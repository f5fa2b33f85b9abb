import type { Routes } from '@/core/navigation/navigation';
import { routes as documents } from './documents/routes';
import { routes as payslips } from './payslips/routes';
import { routes as training } from './training/routes';

export const routes: Routes = {
  ...documents,
  ...payslips,
  ...training,
};
