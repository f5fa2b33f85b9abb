import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  oosdefault: () => require('./OOSDefault').OOSDefault,
};
