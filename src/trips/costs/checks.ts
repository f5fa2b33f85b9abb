import { isValid } from '@/core/format/numbers';
import type { Amounts, Column, Costs, Place, Refusal } from './edition';

export const incomplete = 'Vui lòng nhập đầy đủ dữ liệu: ';

/** Joins all faults into one refusal, which leads the user to the first of them. */
export const refusalOf = (faults: readonly Refusal[], lead = incomplete): Refusal | undefined =>
  faults.length ? { text: lead + faults.map(({ text }) => text).join(''), at: faults[0]?.at } : undefined;

/** A fault for every named cost without a value. 0 counts as a value. */
export const missing = (costs: Costs, names: Partial<Record<Place, string>>): Refusal[] =>
  (Object.entries(names) as [Place, string][])
    .filter(([at]) => !isValid(costs[at]))
    .map(([at, text]) => ({ at, text }));

/** The costs that several editions require, with their names in a refusal. */
export const usualNames = {
  vehicalValue: 'Chi phí di chuyển, ',
  nightRestValue: 'Chi phí khách sạn, ',
  lunchValue: 'Chi phí ăn uống, ',
  otherValue: 'Chi phí khác.',
};

const names: Partial<Record<Column, string>> = {
  lunchValue: 'ăn uống',
  nightRestValue: 'khách sạn',
  vehicalValue: 'di chuyển',
  vehicalOtherValue: 'di chuyển',
  otherValue: 'khác',
};

/** A fault if an amount is above its cap. A missing cap means no limit. */
export const above = (costs: Costs, caps: Amounts, at: Column, end = ''): Refusal[] =>
  Number(costs[at]) > (caps[at] ?? Number.POSITIVE_INFINITY)
    ? [{ at, text: `Chi phí ${names[at]} phải nhỏ hơn hoặc bằng định mức hỗ trợ ${caps[at]}${end}` }]
    : [];
