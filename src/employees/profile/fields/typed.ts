import { dayjs } from '@/core/format/dates';

interface Entry {
  /** How many digits go into each box. */
  lengths: readonly number[];
  /** The box that was changed. */
  index: number;
  /** The whole text of the box after the change. */
  text: string;
  /** This is the first change since the box got the focus. */
  isFirst: boolean;
}

const sum = (numbers: readonly number[]) => numbers.reduce((all, one) => all + one, 0);

/** Returns the digits that were typed into a full box, which replace the old ones, wherever the cursor was. */
function without(held: string, digits: string) {
  const count = digits.length - held.length;
  for (let at = 0; at <= held.length; at++) {
    if (digits.slice(0, at) + digits.slice(at + count) === held) return digits.slice(at, at + count);
  }
  return digits;
}

/**
 * Returns the boxes after a change, and the index of the box for the next digit, or `boxes.length` after the last one.
 * Digits that are typed faster than the cursor moves fill the next boxes. A whole number fills all boxes that can be
 * edited.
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

/**
 * Splits a phone number into ten digits, without spaces or the country code. The first one is 0 by default, also where
 * the server has lost it by saving the number as a figure.
 */
export function digitsOf(number: string) {
  const digits = number.replace(/\D/g, '').replace(/^(84)?(?=[1-9]\d{8}$)/, '0');
  return Array.from({ length: phone }, (_, index) => digits[index] ?? (index ? '' : '0'));
}

export function partsOf(date: string): string[] {
  const [, day = '', month = '', year = ''] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(date) ?? [];
  return [day, month, year];
}

/** Returns the date as DD/MM/YYYY; null if there is no such day, undefined while it is incomplete. */
export function dayIn(parts: readonly string[]): string | null | undefined {
  const text = parts.join('/');
  if (!/^\d\d\/\d\d\/\d{4}$/.test(text)) return;
  return dayjs(text, 'DD/MM/YYYY', true).isValid() ? text : null;
}
