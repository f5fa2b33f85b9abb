import { type Flag, isOn } from '@/core/format/read';
import type { Request } from './rows';

/** What a manager has decided; 0 is nothing yet. */
export const CONFIRM_VALUE = 1;
export const REJECT_VALUE = -1;

/** The same decision again takes it back. */
export const handlerConfirm = (held: Flag | undefined, pressed: number) => (isOn(held, pressed) ? 0 : pressed);

export type Kind = (typeof kinds)[number];

/** What can be asked for on a day: where its request stands in a row, and how a missing reason is asked for. */
export const kinds = [
  {
    name: 'SHIFT',
    icon: 'exchange-alt',
    status: 'confirmStatus',
    color: 'statusConfirmShift',
    decision: 'confirm',
    note: 'supNote',
    lock: 'isLockConfirm',
    lines: ({ lastChangedName, changeNote }: Request) => [
      `Ca chuyển: ${lastChangedName ?? ''}`,
      `Lý do : ${changeNote ?? ''}`,
    ],
    asks: ['Vui lòng nhập lí do', 'chuyển ca'],
  },
  {
    name: 'LATE',
    icon: 'clock',
    status: 'confirmLateStatus',
    color: 'statusConfirmLate',
    decision: 'confirmLate',
    note: 'supNoteLate',
    lock: 'isLockConfirmLate',
    lines: ({ timeLate, noteLate }: Request) => [timeLate, noteLate],
    asks: ['Vui lòng nhập ghi chú lí do', 'đi trễ'],
  },
  {
    name: 'EARLIER',
    icon: 'business-time',
    status: 'confirmEarlierStatus',
    color: 'statusConfirmEarlier',
    decision: 'confirmEarlier',
    note: 'supNoteEarlier',
    lock: 'isLockConfirmEarlier',
    lines: ({ timeEarlier, noteEarlier }: Request) => [timeEarlier, noteEarlier],
    asks: ['Vui lòng nhập ghi chú lí do', 'về sớm'],
  },
] as const;

/** What a row asks for. */
export const kindsOf = (row: Request) => kinds.filter(({ status }) => (row[status] ?? null) !== null);

/** A missing lock leaves the decision open, but no note. */
export const mayWrite = (lock: Flag | undefined) => lock !== null && lock !== undefined && isOn(lock, 0);
