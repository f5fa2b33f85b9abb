import { typedNumber } from '@/components/number/rules';
import type { TripCostRecord } from '../bills';

export const numberOf = (amount: TripCostRecord['costs']) => Number(amount) || 0;
const typedMoney = (text: string) => typedNumber(text) ?? 0;

type Costs = Pick<TripCostRecord, 'costs' | 'costVAT'>;

/** The VAT stays, even if it is now more than the costs. */
export const withCosts = (text: string): Costs => ({ costs: typedMoney(text) });

/** Ignores a VAT above the costs. */
export function withVAT(text: string, { costs }: Costs): Costs {
  const costVAT = typedMoney(text);
  return costVAT > numberOf(costs) ? {} : { costVAT };
}

/** The amount that is settled this month, and the one that is carried over to the next. */
export type Part = 'costs' | 'nextCosts';
export type Parts = Record<Part, number>;

/** Splits the total into its two parts. The total includes what was carried over before. */
export function partsOf(cost: Pick<TripCostRecord, Part>, carried = numberOf(cost.nextCosts)): Parts {
  const total = numberOf(cost.costs) + numberOf(cost.nextCosts);
  const nextCosts = Math.min(carried, total);
  return { costs: total - nextCosts, nextCosts };
}

/** Returns what is carried over when the user types one part; undefined if that is more than the total. */
export function carriedBy(part: Part, text: string, { costs, nextCosts }: Parts): number | undefined {
  const total = costs + nextCosts;
  const typed = typedMoney(text);
  if (typed > total) return undefined;
  return part === 'costs' ? total - typed : typed;
}

/** Whether the costs are split into these parts. */
export const isSplit = (cost: Pick<TripCostRecord, Part>, parts: Parts) =>
  numberOf(cost.costs) === parts.costs && numberOf(cost.nextCosts) === parts.nextCosts;
