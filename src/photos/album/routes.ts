import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  AlbumPhoto: needing(['reportId', 'photoType'], () => require('./AlbumPhoto').AlbumPhoto),
};
