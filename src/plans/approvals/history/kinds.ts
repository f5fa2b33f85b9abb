import type { HistoryConfirmRow } from './rows';

/** The kinds of requests. `tells` names the columns of the request, its reason and the manager's note. */
export const kinds = {
  SHIFT: {
    title: 'Chuyển ca',
    icon: 'exchange-alt',
    tells: ['LastChangeName', 'NoteShift', 'ConfirmNote'],
  },
  OFF: {
    title: 'Nghỉ Phép',
    icon: 'window-close',
    tells: ['LastChangeName', 'NoteShift', 'ConfirmNote'],
  },
  LATE: { title: 'Đi trễ', icon: 'clock', tells: ['TimeLate', 'NoteLate', 'ConfirmNoteLate'] },
  EARLIER: {
    title: 'Về sớm',
    icon: 'business-time',
    tells: ['TimeEarlier', 'NoteEarlier', 'ConfirmNoteEarlier'],
  },
} satisfies Record<string, { title: string; icon: string; tells: (keyof HistoryConfirmRow)[] }>;

export type Kind = keyof typeof kinds;
