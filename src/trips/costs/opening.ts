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
 * The costs with which the step opens. `before` are the terms under which they were entered: in a trip that has changed
 * since, what was proposed for the old one gives way to the new proposal, and nothing stays above a cap that has moved.
 * What the server has of a trip was entered, also where it is nothing: else a change of the note would raise the claim.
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
    // Nobody could take it out of a field that has closed since.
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
