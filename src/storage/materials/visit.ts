import type { WorkInfo } from '@/core/state/types';

export type Visit = Partial<WorkInfo>;

/** What the rows of a visit have in common here. */
export const storeAndDay = ({ shopId, workDate }: Visit) => ({ shopId, reportDate: workDate });
