import { isValid } from '@/core/format/numbers';
import { costsOf } from '../model/allowances';
import type { Column, CostEdition, Costs, Terms } from './edition';

const columns: readonly Column[] = [
  'kmValue',
  'supportKM',
  'vehicalValue',
  'vehicalOtherValue',
  'nightRestValue',
  'lunchValue',
  'dinnerValue',
  'otherValue',
  'stayValue',
  'daysMove',
];

/**
 * The costs that the step shows when it opens. `before` holds the terms under which the stored costs were entered. If
 * the trip has changed since, old proposals are replaced by new ones, and amounts are lowered to caps that have
 * changed. In a trip that the server already has, every cost counts as entered, even 0. Otherwise editing only the note
 * would raise the claim.
 */
export function openingCosts(edition: CostEdition, terms: Terms, before = terms): Costs {
  const { trip } = terms;
  const stored = { ...costsOf(trip), ...edition.stored?.(trip) };
  const texts = { ...stored, workingKm: stored.workingKm ?? '[]' } as Costs;
  const paid = (by: Terms) => ({
    proposals: edition.proposals?.(by, texts) ?? {},
    caps: edition.caps?.(by, texts) ?? {},
    closed: edition.rows(by, texts).flatMap(({ isFixed, column }) => (isFixed ? column : [])),
  });
  const [now, then] = [paid(terms), paid(before)];

  const amountOf = (column: Column) => {
    // The field was closed since, so the user could not remove the amount any more.
    if (now.closed.includes(column) && !then.closed.includes(column)) return 0;
    const amount = Number(stored[column]) || 0;
    const isEntered =
      !!trip.idTrip || (isValid(stored[column]) && (amount !== 0 || !edition.proposedAnew?.includes(column)));
    if (!isEntered || amount === (then.proposals[column] ?? 0)) return now.proposals[column] ?? 0;
    const cap = now.caps[column];
    return cap === undefined || cap === then.caps[column] ? amount : Math.min(amount, cap);
  };
  return {
    ...texts,
    ...Object.fromEntries(columns.map((column) => [column, amountOf(column)])),
    ...edition.computed?.(terms),
  };
}
