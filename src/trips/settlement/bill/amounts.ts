import { typedNumber } from '@/components/number/rules';
import type { TripCostRecord } from '../bills';

export const numberOf = (amount: TripCostRecord['costs']) => Number(amount) || 0;
const typedMoney = (text: string) => typedNumber(text) ?? 0;

type Costs = Pick<TripCostRecord, 'costs' | 'costVAT'>;

/** The VAT stays, even where it is then more than the costs. */
export const withCosts = (text: string): Costs => ({ costs: typedMoney(text) });

/** VAT above the costs is not taken. */
export function withVAT(text: string, { costs }: Costs): Costs {
  const costVAT = typedMoney(text);
  return costVAT > numberOf(costs) ? {} : { costVAT };
}

/** What is settled this month, and what the next one settles. */
export type Part = 'costs' | 'nextCosts';
export type Parts = Record<Part, number>;

/** The costs in their two parts; nothing gets lost where some were carried over before. */
export function partsOf(cost: Pick<TripCostRecord, Part>, carried = numberOf(cost.nextCosts)): Parts {
  const total = numberOf(cost.costs) + numberOf(cost.nextCosts);
  const nextCosts = Math.min(carried, total);
  return { costs: total - nextCosts, nextCosts };
}

/** What is carried over once one part is typed; nothing when that is more than there is. */
export function carriedBy(part: Part, text: string, { costs, nextCosts }: Parts): number | undefined {
  const total = costs + nextCosts;
  const typed = typedMoney(text);
  if (typed > total) return undefined;
  return part === 'costs' ? total - typed : typed;
}

/** Whether the costs stand in these parts. */
export const isSplit = (cost: Pick<TripCostRecord, Part>, parts: Parts) =>
  numberOf(cost.costs) === parts.costs && numberOf(cost.nextCosts) === parts.nextCosts;
