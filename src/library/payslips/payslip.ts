import { formatNumber } from '@/core/format/numbers';
import { listIn } from '@/core/format/read';
import type { PayslipItem } from '@/storage/library/PayslipAPI';

/** Formats a number as an amount. Other texts, such as "26 ngày", stay as they are. */
export function amountOf(value: unknown): string {
  if (typeof value !== 'number' && typeof value !== 'string') return '';
  const text = String(value);
  return /^-?\d+(\.\d+)?$/.test(text) ? formatNumber(text, ',') : text;
}

const isEmpty = (value: unknown) =>
  [null, '', 0, false].includes(value as null) || (Array.isArray(value) && !value.length);

/**
 * The lines of the payslip. A missing value counts as 0. Lines whose value is null, "", 0, false or an empty list are
 * left out.
 */
export const linesOf = (jsonContent: PayslipItem['jsonContent']) =>
  (listIn<{ name?: string; value?: unknown }>(jsonContent) ?? [])
    .filter(({ value }) => !isEmpty(value))
    .map(({ name, value = 0 }) => ({ name, amount: amountOf(value) }));

/** The contact for questions, with the phone number. */
export function contactOf(footer: PayslipItem['footer']) {
  const [label = '', rest = ''] = String(footer ?? '').split('(', 2);
  return { label, phone: rest.split(')', 1)[0] ?? '' };
}
