import { formatNumber } from '@/core/format/numbers';

export type Amount = number | string | null | undefined;

const isNumber = (value: Amount) => value !== null && value !== undefined && value !== '' && !Number.isNaN(+value);

/** 1234 reads 1,234; a numeric text stays as it is; anything else is the empty field. */
export function shownNumber(value: Amount): string {
  if (!isNumber(value)) return '';
  return value === 0 ? '0' : typeof value === 'string' ? value : formatNumber(value, ',');
}

/** The whole number at the start of a typed text, or null. */
export function typedNumber(text: string): number | null {
  const digits = text.replaceAll(',', '').match(/^\d+/);
  return digits && Number(digits[0]);
}

export const oneLess = (value: Amount) => (isNumber(value) && Number(value) > 0 ? Math.trunc(Number(value)) - 1 : null);
export const oneMore = (value: Amount) => (isNumber(value) ? Math.trunc(Number(value)) + 1 : 1);

/** What is said of an amount that is refused. */
export interface Refusal {
  text: string;
  title?: string;
}

/** What an amount must be when its field is left. */
export interface AmountRule {
  min?: Refusal & { amount: number };
  multiple?: Refusal & { amount: number };
  /** Without it an empty field passes. */
  empty?: Refusal;
}

/** The first rule that an amount breaks. */
export function refusalOf(value: number | null, { min, multiple, empty }: AmountRule): Refusal | undefined {
  if (value === null) return empty;
  if (min && value < min.amount) return min;
  if (multiple && value % multiple.amount) return multiple;
}
