import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  inputpop: () => require('./InputPOP').InputPOP,
};
