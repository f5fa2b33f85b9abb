import { shownNumber } from '@/components/number/rules';
import type { Place } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { sendNewForm } from '@/storage/send/sendNew';
import type { TripCostRecord } from '../bills';
import { costNowOf } from '../documents';
import { carryOverCost, settle } from '../settling';
import { isSplit, type Parts } from './amounts';
import { draftOf } from './entry';
import type { BillPlan } from './useBill';

/**
 * Carries a part of the costs over to the next month, but never twice, because it would count twice. Returns the costs
 * as they are then; undefined if this failed or the user did not agree.
 */
export async function carryOnce(
  { document: { detail, month }, tab, cost }: Omit<BillPlan, 'run'>,
  { parts, note }: { parts: Parts; note: string },
  showPlace: (place: Place) => void,
): Promise<TripCostRecord | undefined> {
  const carrying = carryOverCost(detail, { itemId: cost.itemId, ...parts, note }, month, tab);
  const nameOf = ({ nextCosts }: Parts) => phrase`${tab.nameVN} chuyển kỳ sau (${shownNumber(nextCosts)})`;
  let next: TripCostRecord = { ...cost, ...parts };
  const answer = await settle(carrying, showPlace, (body) =>
    sendNewForm({
      name: `CARRY ${draftOf(detail, tab)}`,
      item: parts,
      nameOf,
      isOnly: true,
      async find(sent) {
        const now = await costNowOf(detail, tab);
        if (now && sent.some((went) => isSplit(now, went))) next = now;
        return now && sent.map((went) => (isSplit(now, went) ? [nameOf(went)] : []));
      },
      send: () => carrying.send(body),
    }),
  );
  return answer?.isAccepted ? next : undefined;
}
