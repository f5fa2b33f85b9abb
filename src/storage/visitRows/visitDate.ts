import { TODAY } from '@/core/format/dates';
import type { ShopInfo, WorkInfo } from '@/core/state/types';

/**
 * The day (YYYYMMDD) of a visit, with which everything in it is read, saved and sent. It is not today if a visit of
 * yesterday is still open.
 */
export const visitDate = (visit: { auditDate?: ShopInfo['auditDate']; workDate?: WorkInfo['workDate'] }) =>
  visit.auditDate || visit.workDate || TODAY;
