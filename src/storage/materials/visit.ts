import type { WorkInfo } from '@/core/state/types';

export type Visit = Partial<WorkInfo>;

/** The columns by which these tables find the rows of a visit. */
export const storeAndDay = ({ shopId, workDate }: Visit) => ({ shopId, reportDate: workDate });
