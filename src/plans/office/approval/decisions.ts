import { isOn, listIn } from '@/core/format/read';
import { shortestNote } from '@/core/format/validation';
import type { OfficeConfirmItem, OfficeItemDetail } from '@/storage/plans/WorkingPlanAPI';
import { detailOf, kindOf, stateOf } from '../requests/kinds';

export const approved = 1;
export const refused = -1;
const waiting = 3;

export interface Decision {
  status: number;
  /** The manager's note; null until one is written. */
  note: string | null;
}

/** The current decision on a request; undefined if the manager may not decide. */
export function decisionOf(item: OfficeConfirmItem): Decision | undefined {
  const kind = kindOf(item);
  const detail = detailOf(item);
  if (!kind || !isOn(detail.isConfirm)) return;
  return { status: stateOf(item), note: detail[kind.managerNote] ?? null };
}

/** Returns the new status: pressing the current one again takes the decision back. */
export const pressed = (known: number, status: number) => (known === status ? waiting : status);

/** Writes the decision to each record of a request if the manager may decide. All else is sent back unchanged. */
export function decided(item: OfficeConfirmItem, { status, note }: Decision): OfficeConfirmItem {
  const kind = kindOf(item);
  if (!kind || !decisionOf(item)) return item;
  const details = listIn<OfficeItemDetail>(item.dataDetail) ?? [];
  return {
    ...item,
    dataDetail: JSON.stringify(
      details.map((detail) => ({ ...detail, [kind.status]: status, [kind.managerNote]: note })),
    ),
    isValidData: status === refused && String(note ?? '').trim().length < shortestNote,
  };
}

/** Whether a refusal still lacks its note. */
export const isUnfinished = (item: OfficeConfirmItem) => !!item.isValidData && !!decisionOf(item);

/** Identifies a request by its type and content, so a changed request counts as another one. */
export const requestOf = (item: OfficeConfirmItem) =>
  JSON.stringify([item.typePage, kindOf(item)?.lines(detailOf(item))]);
