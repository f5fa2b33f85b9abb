import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  Settings: () => require('./SettingsScreen').SettingsScreen,
};
