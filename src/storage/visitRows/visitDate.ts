import { TODAY } from '@/core/format/dates';
import type { ShopInfo, WorkInfo } from '@/core/state/types';

/**
 * The day (YYYYMMDD) of a visit: what is read, kept and sent in it is of this day. A visit of yesterday that is still
 * open keeps its own.
 */
export const visitDate = (visit: { auditDate?: ShopInfo['auditDate']; workDate?: WorkInfo['workDate'] }) =>
  visit.auditDate || visit.workDate || TODAY;
