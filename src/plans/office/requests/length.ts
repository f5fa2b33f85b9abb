import { isValid } from '@/core/format/numbers';
import type { OfficeItemDetail } from '@/storage/plans/WorkingPlanAPI';
import { minutesIn, timeOf } from './clock';
import { atNote, type RequestRules } from './rules';

export interface LengthEntry {
  minutes: number;
  note: string;
}

export interface LengthRules extends RequestRules<LengthEntry> {
  noteTitle: string;
}

/** The most minutes that can be asked for, by default 60. With 0 there is nothing to choose. */
export const longestOf = ({ MaxTime }: OfficeItemDetail) => (isValid(MaxTime) ? Number(MaxTime) : 60);

/** A length in minutes as a text for the user. */
export function lengthText(minutes: number): string {
  const hours = Math.floor(minutes / 60);
  return `${hours ? `${hours}H ` : ''}${minutes % 60} Phút`;
}

const lacking =
  (timeText: string, noteText: string): LengthRules['faultOf'] =>
  ({ minutes, note }) => {
    if (!minutes) return { text: timeText };
    if (!note.trim()) return { text: noteText, at: atNote };
  };

const factsOf: LengthRules['factsOf'] = ({ minutes, note }) => [minutes, note.trim()];

export const lateArrival: LengthRules = {
  type: 'LATE',
  noteTitle: 'Lý do đi trễ',
  first: ({ LateTime, WPLateNote }) => ({ minutes: minutesIn(LateTime), note: String(WPLateNote ?? '') }),
  faultOf: lacking('*Vui lòng chọn thời gian đi trễ và nhập lí do', '*Vui lòng nhập lí do xin đi trễ'),
  warnsInPlace: true,
  factsOf,
  bodyOf: ({ minutes, note }) => ({
    lateNote: note,
    lateTime: timeOf(minutes, 'HH:mm:ss'),
    lateTitle: lengthText(minutes),
  }),
};

export const earlyLeave: LengthRules = {
  type: 'EARLIER',
  noteTitle: 'Lý do về sớm',
  first: ({ EarlierTime, WPEarlierNote }) => ({ minutes: minutesIn(EarlierTime), note: String(WPEarlierNote ?? '') }),
  faultOf: lacking('*Vui lòng chọn thời gian về sớm và nhập lí do', '*Vui lòng nhập lí do xin về sớm'),
  warnsInPlace: true,
  factsOf,
  bodyOf: ({ minutes, note }) => ({
    earlierNote: note,
    earlierTime: timeOf(minutes, 'HH:mm:ss'),
    earlierTitle: lengthText(minutes),
  }),
};
