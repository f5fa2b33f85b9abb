/*
 * Maps two route names to functions that load their screens on demand.
 */
import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  adhoc: () => require('./AdhocList').AdhocList,
  adhocDetail: needing('formData', () => require('./AdhocDetail').AdhocDetail),
};
