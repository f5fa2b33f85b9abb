import { dayjs } from '@/core/format/dates';
import type { Asked } from './question';

type Answered = Pick<Asked, 'kind' | 'value' | 'isRequired' | 'limit'>;

function isAnswered({ value }: Answered): boolean {
  return Array.isArray(value) ? value.length > 0 : value !== null && value !== undefined && value !== '';
}

/** Not `Date.parse`: a phone's reads fewer forms of a date than a browser's. */
const momentOf = (date: unknown) => dayjs(String(date)).valueOf();

/** The value that has to be within the question's limit. */
function sizeOf({ kind, value }: Answered): number {
  if (kind === 'date') return momentOf(value);
  if (kind === 'text') return String(value).length;
  return Array.isArray(value) ? value.length : Number(value);
}

/** What is wrong with the answer to a question; an optional one may be missing. */
export function faultIn(question: Answered): 'missing' | 'low' | 'high' | undefined {
  const { isRequired, kind, limit } = question;
  if (!isAnswered(question)) return isRequired ? 'missing' : undefined;
  const size = sizeOf(question);
  const read = kind === 'date' ? momentOf : Number;
  // A missing limit may be undefined or null. The "-" becomes NaN, so neither comparison holds.
  if (size < read(String(limit?.min ?? '-'))) return 'low';
  if (size > read(String(limit?.max ?? '-'))) return 'high';
}
