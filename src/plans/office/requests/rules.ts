import type { Place } from '@/core/checks/checks';
import type { OfficeItemDetail, OfficeRequestType } from '@/storage/plans/WorkingPlanAPI';

/** What a form needs for its kind of request. */
export interface RequestRules<Entry> {
  type: OfficeRequestType;
  /** What the form starts with: the earlier request, if there is one. */
  first: (detail: OfficeItemDetail) => Entry;
  /** Why the entry cannot be sent; undefined if it can. */
  faultOf: (entry: Entry) => { text: string; at?: Place } | undefined;
  /** The form shows the fault itself instead of a dialog. */
  warnsInPlace?: true;
  /** What is sent, with its members in this order. */
  bodyOf: (entry: Entry) => object;
  /** The values that tell a request from another one of the same kind and day. */
  factsOf: (entry: Entry) => readonly unknown[];
}

export const atNote: Place = { field: 'note' };
