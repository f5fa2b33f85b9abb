import { formatNumber } from '@/core/format/numbers';
import { listIn } from '@/core/format/read';
import type { PayslipItem } from '@/storage/library/PayslipAPI';

/** A number as money, another text as it came: a payslip counts days, too. */
export function amountOf(value: unknown): string {
  if (typeof value !== 'number' && typeof value !== 'string') return '';
  const text = String(value);
  return /^-?\d+(\.\d+)?$/.test(text) ? formatNumber(text, ',') : text;
}

const isEmpty = (value: unknown) =>
  [null, '', 0, false].includes(value as null) || (Array.isArray(value) && !value.length);

/** What the pay is made of. A line without any value counts 0, one whose value is empty is left out. */
export const linesOf = (jsonContent: PayslipItem['jsonContent']) =>
  (listIn<{ name?: string; value?: unknown }>(jsonContent) ?? [])
    .filter(({ value }) => !isEmpty(value))
    .map(({ name, value = 0 }) => ({ name, amount: amountOf(value) }));

/** Whom to ask, and at which number. */
export function contactOf(footer: PayslipItem['footer']) {
  const [label = '', rest = ''] = String(footer ?? '').split('(', 2);
  return { label, phone: rest.split(')', 1)[0] ?? '' };
}
