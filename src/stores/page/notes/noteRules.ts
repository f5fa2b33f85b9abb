import type { Stop } from '@/core/checks/checks';
import type { ATTENDANT } from '@/storage/attendance/kinds';
import type { ListRow } from '@/storage/queries/masterLists';

export type NoteKind = keyof typeof ATTENDANT;
export type Option = Pick<ListRow, 'id' | 'code' | 'name' | 'ref_Code'>;

export interface Answer {
  option?: Option;
  /** The note or reason in the user's own words; null until something is written. */
  text: string | null;
  /** The text that the user has added to the option. */
  extra: string;
}

/** The kinds whose reason is chosen from a list. For all others, the user writes a text. */
const reasons: readonly NoteKind[] = ['SELECT', 'NOTEREPORT', 'KTC', 'NOTEKPI'];
const ownWords = 100;
const shortest = 10;

const isOwnWords = ({ option }: Answer) => Number(option?.id) === ownWords;
const refusal = (text: string, title: string): Stop => ({ text, title, by: 'toast' });
const isShort = (text: string | null) => (text?.length ?? 0) < shortest;

export const hasOptions = (kind: NoteKind) => kind === 'OT' || reasons.includes(kind);
export const isWritten = (kind: NoteKind, answer: Answer) => !reasons.includes(kind) || isOwnWords(answer);

interface NoteRule {
  /** The store does not require a note. */
  isVoluntary: boolean;
  /** The server has reasons to choose from. If it has none, the user's own text is the reason. */
  hasReasons: boolean;
}

/** What is wrong with a note; undefined if it can be accepted. */
export function faultOfNote(kind: NoteKind, answer: Answer, { isVoluntary, hasReasons }: NoteRule): Stop | undefined {
  if (kind === 'NOTE' && !isVoluntary && isShort(answer.text)) {
    return refusal('Vui lòng nhập nội dụng ghi chú & tối thiểu 10 kí tự', 'Ghi chú');
  }
  if (!reasons.includes(kind)) return;
  if (!hasReasons) return answer.extra.trim() ? undefined : refusal('Bạn chưa nhập lý do!', 'Lý do');
  if (!answer.option) return refusal('Vui lòng chọn lý do.', 'Chú ý');
  if (isOwnWords(answer) && isShort(answer.text))
    return refusal('Vui lòng nhập lý do khác & tối thiểu 10 kí tự', 'Lý do');
}

/** The text of the note. */
export const noteOf = ({ option, text, extra }: Answer) =>
  text ?? [option?.name, extra].filter((part) => part).join(', ');

/** The overtime of the month. */
export interface OvertimeSummary {
  totalOT: number | string;
  limitOT: number | string;
}

export const hoursOf = ({ option }: Answer) => Number.parseFloat(option?.ref_Code ?? '');

/** Why overtime can't be registered; undefined if it can. The limit counts whole hours. */
export function faultOfOvertime(answer: Answer, summary: OvertimeSummary | undefined): Stop | undefined {
  if (!answer.option) return refusal('Bạn chưa chọn thời gian tăng ca!', 'Lý do');
  if (answer.text === null) return refusal('Bạn chưa nhập lý do!', 'Lý do');
  if (isShort(answer.text)) return refusal('Lý do tối thiểu 10 kí tự!', 'Lý do');
  if (summary && Math.trunc(Number(summary.totalOT)) + Math.trunc(hoursOf(answer)) >= Number(summary.limitOT)) {
    return refusal(`Giờ tăng ca của bạn đã ${summary.limitOT} giờ hoặc hơn`, 'Tăng ca');
  }
}
