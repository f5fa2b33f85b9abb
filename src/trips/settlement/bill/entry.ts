import { recordIn } from '@/core/format/read';
import { standing } from '@/storage/drafts/changes';
import { readDraft } from '@/storage/drafts/drafts';
import { photosOf } from '@/storage/photos/photoReads';
import {
  type BillFileEntry,
  billsOf,
  type CostTab,
  costTabs,
  mayChange,
  type TripBillDetail,
  type TripCostRecord,
} from '../bills';
import { numberOf } from './amounts';
import { type FileChanges, filesOf, hasAll } from './files';

/** What the user enters of the costs of one kind, until it is sent. */
export type BillEntry = Pick<TripCostRecord, 'costs' | 'costVAT' | 'note'> & FileChanges;

/** The name under which the phone keeps it. */
export const draftOf = ({ detailId }: Pick<TripBillDetail, 'detailId'>, { ref_Name }: CostTab) =>
  `TRIP BILL ${detailId} ${ref_Name}`;

const wordsOf = (note: unknown) => String(note ?? '').trim();

/** Whether something was entered that the server does not have, which may write a number as a text. */
export const isUnsent = (
  cost: TripCostRecord,
  entry: Pick<BillEntry, 'costs' | 'costVAT' | 'note'>,
  files: readonly BillFileEntry[],
) =>
  (['costs', 'costVAT'] as const).some((name) => numberOf(entry[name]) !== numberOf(cost[name])) ||
  wordsOf(entry.note) !== wordsOf(cost.note) ||
  !hasAll(cost, files);

/** Whether nothing has happened to the costs. */
export const isUntouched = (now: TripCostRecord, before: TripCostRecord) =>
  !isUnsent(before, now, billsOf(now)) &&
  (['nextCosts', 'statusId'] as const).every((name) => numberOf(now[name]) === numberOf(before[name]));

/** The kinds of costs of which the phone has more than the server. */
export async function unsentIn(detail: TripBillDetail): Promise<CostTab[]> {
  const open = costTabs(detail).filter(({ cost }) => mayChange(detail, cost));
  const found = open.map(async (tab) => {
    const { costs, costVAT, note } = tab.cost;
    const entered = recordIn<BillEntry>(await readDraft(draftOf(detail, tab)));
    if (!entered?.guid) return [];
    const { guid } = entered;
    const entry = { costs, costVAT, note, guid, ...standing(entered, { costs, costVAT, note }) };
    return isUnsent(tab.cost, entry, filesOf(tab.cost, entry, await photosOf({ guid }))) ? tab : [];
  });
  return (await Promise.all(found)).flat();
}
