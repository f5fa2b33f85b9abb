import type { Asked } from './question';

type Answered = Pick<Asked, 'kind' | 'value' | 'isRequired' | 'limit'>;

function isAnswered({ value }: Answered): boolean {
  return Array.isArray(value) ? value.length > 0 : value !== null && value !== undefined && value !== '';
}

/** What the limit of a question counts. */
function sizeOf({ kind, value }: Answered): number {
  if (kind === 'date') return Date.parse(String(value));
  if (kind === 'text') return String(value).length;
  return Array.isArray(value) ? value.length : Number(value);
}

/** What is wrong with the answer to a question; an optional one may be missing. */
export function faultIn(question: Answered): 'missing' | 'low' | 'high' | undefined {
  const { isRequired, kind, limit } = question;
  if (!isAnswered(question)) return isRequired ? 'missing' : undefined;
  const size = sizeOf(question);
  const read = kind === 'date' ? Date.parse : Number;
  // A limit that the server leaves open may be null.
  if (size < read(String(limit?.min ?? '-'))) return 'low';
  if (size > read(String(limit?.max ?? '-'))) return 'high';
}
