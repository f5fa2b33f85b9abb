import { formatNumber } from '@/core/format/numbers';

export type Amount = number | string | null | undefined;

const isNumber = (value: Amount) => value !== null && value !== undefined && value !== '' && !Number.isNaN(+value);

/** 1234 reads 1,234; a numeric text stays as it is; anything else is the empty field. */
export function shownNumber(value: Amount): string {
  if (!isNumber(value)) return '';
  return value === 0 ? '0' : typeof value === 'string' ? value : formatNumber(value, ',');
}

/** Digits grouped by points, as the users write and paste them: 1.200.000. */
const parted = /^\d{1,3}(\.\d{3})+$/;

/** The whole number at the start of a typed text, or null. */
export function typedNumber(text: string): number | null {
  const digits = text.replaceAll(parted.test(text) ? '.' : ',', '').match(/^\d+/);
  return digits && Number(digits[0]);
}

/** A typed decimal, or null. A comma is the decimal point below a thousand, and from there on a separator of groups. */
export function decimalIn(text: string): number | null {
  const digits = text.replaceAll(',', Number.parseInt(text, 10) >= 1000 ? '' : '.');
  return /^(\d+\.?\d*|\.\d+)$/.test(digits) ? Number(digits) : null;
}

/** What a field shows of a decimal: the typed text while it matches the value, because more may follow "2," or ",". */
export const shownDecimal = (value: number | null, typed: string) =>
  (value === null ? /^[.,]$/.test(typed) : decimalIn(typed) === value) ? typed : String(value ?? '');

/** Returns the typed text if it is or may become a decimal, otherwise the old value. */
export const typedDecimal = <Old>(text: string, old: Old) => (/^[+-]?\d*([.,]\d*)?$/.test(text) ? text : old);

export const oneLess = (value: Amount) => (isNumber(value) && Number(value) > 0 ? Math.trunc(Number(value)) - 1 : null);
export const oneMore = (value: Amount) => (isNumber(value) ? Math.trunc(Number(value)) + 1 : 1);

/** The amounts that a field may hold. */
export interface Limits {
  min?: number;
  max?: number;
  /** Amounts are multiples of it. */
  step?: number;
  /** 0 is allowed, whatever the other limits say. */
  mayBeZero?: boolean;
}
type Fault = 'low' | 'odd' | 'high';

/** The first limit that an amount breaks. */
export function faultOf(value: number, { min = 0, max = Infinity, step = 1, mayBeZero }: Limits): Fault | undefined {
  if (value === 0 && mayBeZero) return;
  if (value < min) return 'low';
  if (value % step) return 'odd';
  if (value > max) return 'high';
}

/** The message about a refused amount. */
export interface Refusal {
  text: string;
  title?: string;
}

/** What an amount must be when its field is left. */
export interface AmountRule extends Limits {
  /** The message for each fault. A fault without a message is accepted, as an empty field mostly is. */
  texts: Partial<Record<Fault | 'empty', Refusal>>;
}

export function refusalOf(value: number | null, rule: AmountRule): Refusal | undefined {
  const fault = value === null ? 'empty' : faultOf(value, rule);
  return fault && rule.texts[fault];
}
