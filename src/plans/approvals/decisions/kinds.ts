import { type Flag, isOn } from '@/core/format/read';
import type { Request } from './rows';

/** A manager's decision; 0 until there is one. */
export const CONFIRM_VALUE = 1;
export const REJECT_VALUE = -1;

/** Returns the new decision: pressing the current one again takes it back. */
export const handlerConfirm = (held: Flag | undefined, pressed: number) => (isOn(held, pressed) ? 0 : pressed);

export type Kind = (typeof kinds)[number];

/** What can be asked for on a day: the columns of each kind of request, and the words that ask for a missing note. */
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

/** Whether the manager may write a note. If the lock is missing, they may decide, but not write. */
export const mayWrite = (lock: Flag | undefined) => lock !== null && lock !== undefined && isOn(lock, 0);
