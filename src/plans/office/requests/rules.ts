import type { Place } from '@/core/checks/checks';
import type { OfficeItemDetail, OfficeRequestType } from '@/storage/plans/WorkingPlanAPI';

/** How something is asked for. */
export interface RequestRules<Entry> {
  type: OfficeRequestType;
  /** What the form begins with: what was asked for before. */
  first: (detail: OfficeItemDetail) => Entry;
  /** Why it cannot go. */
  faultOf: (entry: Entry) => { text: string; at?: Place } | undefined;
  /** The form says so itself, in place of a dialog. */
  warnsInPlace?: true;
  /** What the server hears, its members in this order. */
  bodyOf: (entry: Entry) => object;
  /** What tells it from another request of its kind and day. */
  factsOf: (entry: Entry) => readonly unknown[];
}

export const atNote: Place = { field: 'note' };
