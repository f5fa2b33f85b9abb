import { isOn, listIn } from '@/core/format/read';
import { shortestNote } from '@/core/format/validation';
import type { OfficeConfirmItem, OfficeItemDetail } from '@/storage/plans/WorkingPlanAPI';
import { detailOf, kindOf, stateOf } from '../requests/kinds';

export const approved = 1;
export const refused = -1;
const waiting = 3;

export interface Decision {
  status: number;
  /** Of the manager; nothing until something is written. */
  note: string | null;
}

/** How a request is decided now; nothing where the manager may not decide. */
export function decisionOf(item: OfficeConfirmItem): Decision | undefined {
  const kind = kindOf(item);
  const detail = detailOf(item);
  if (!kind || !isOn(detail.isConfirm)) return;
  return { status: stateOf(item), note: detail[kind.managerNote] ?? null };
}

/** A second press takes a decision back. */
export const pressed = (known: number, status: number) => (known === status ? waiting : status);

/** Each record of a request takes the decision, as long as it can; all else goes back as it came. */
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

/** A refusal that still lacks its note. */
export const isUnfinished = (item: OfficeConfirmItem) => !!item.isValidData && !!decisionOf(item);

/** Tells a request from all others of the day, also from one that has taken its place. */
export const requestOf = (item: OfficeConfirmItem) =>
  JSON.stringify([item.typePage, kindOf(item)?.lines(detailOf(item))]);
