import { dayjs } from '@/core/format/dates';

interface Entry {
  /** How many digits go into each box. */
  lengths: readonly number[];
  /** Where the entry was made. */
  index: number;
  /** All that the box then held. */
  text: string;
  /** It is the first one since the user came to the box. */
  isFirst: boolean;
}

const sum = (numbers: readonly number[]) => numbers.reduce((all, one) => all + one, 0);

/** What was typed into a full box takes the place of what it held, wherever in that a tap had put the cursor. */
function without(held: string, digits: string) {
  const count = digits.length - held.length;
  for (let at = 0; at <= held.length; at++) {
    if (digits.slice(0, at) + digits.slice(at + count) === held) return digits.slice(at, at + count);
  }
  return digits;
}

/**
 * The boxes after an entry, and where the next one goes; behind the last box it ends. Digits that come faster than the
 * cursor moves on fill the boxes behind, and a whole number all of them but those that are fixed.
 */
export function typedIn(boxes: readonly string[], { lengths, index, text, isFirst }: Entry, fixed = 0) {
  const held = boxes[index] ?? '';
  const whole = sum(lengths.slice(fixed));
  let [at, digits] = [index, text.replace(/\D/g, '')];
  if (digits.length >= whole) [at, digits] = [fixed, digits.slice(-whole)];
  else if (isFirst && held.length === lengths[index] && digits.length > held.length) digits = without(held, digits);

  const typed = [...boxes];
  for (let rest = digits; at < boxes.length; at++) {
    typed[at] = rest.slice(0, lengths[at]);
    rest = rest.slice(lengths[at]);
    if (!rest) break;
  }
  if (!digits && lengths[at] === 1) return { boxes: typed, next: Math.max(at - 1, fixed) };
  return { boxes: typed, next: typed[at]?.length === lengths[at] ? at + 1 : at };
}

const phone = 10;

/** The digits of a phone number, each for its box; the first one is given. Some are kept with blanks or the country code. */
export function digitsOf(number: string) {
  const digits = number.replace(/\D/g, '').replace(/^84(?=\d{9}$)/, '0');
  return Array.from({ length: phone }, (_, index) => digits[index] ?? (index ? '' : '0'));
}

export function partsOf(date: string): string[] {
  const [, day = '', month = '', year = ''] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(date) ?? [];
  return [day, month, year];
}

/** A day as the profile writes it: null when there is no such day, nothing while it is being typed. */
export function dayIn(parts: readonly string[]): string | null | undefined {
  const text = parts.join('/');
  if (!/^\d\d\/\d\d\/\d{4}$/.test(text)) return;
  return dayjs(text, 'DD/MM/YYYY', true).isValid() ? text : null;
}
