import { recordIn } from '@/core/format/read';
import { type Changes, standing } from '@/storage/drafts/changes';
import { readDraft } from '@/storage/drafts/drafts';
import { photosOf } from '@/storage/photos/photoReads';
import {
  type BillFileEntry,
  type CostTab,
  costTabs,
  mayChange,
  type TripBillDetail,
  type TripCostRecord,
} from '../bills';
import { numberOf } from './amounts';
import { type FileChanges, filesOf, hasAll } from './files';

/** The user's entries for one kind of costs, until they are sent. */
export interface BillEntry extends Pick<TripCostRecord, 'costs' | 'costVAT' | 'note'>, FileChanges {
  /** The amount that was carried over when the costs were typed. */
  carried?: number;
  /** The amounts of all sends that got no answer. One of them may have arrived. */
  went?: Amounts[];
}

type Amounts = Pick<TripCostRecord, 'costs' | 'costVAT' | 'note'>;

/** The name of the draft for one kind of costs. */
export const draftOf = ({ detailId }: Pick<TripBillDetail, 'detailId'>, { ref_Name }: CostTab) =>
  `TRIP BILL ${detailId} ${ref_Name}`;

/**
 * The entry that the phone has saved for a bill. Costs are dropped if a part of them was carried over since. Amounts
 * entered after a send without an answer replace those that the server got from it.
 */
export function enteredIn(json: unknown, cost: TripCostRecord): Partial<BillEntry> | undefined {
  const { nextCosts } = cost;
  const { $from, ...since } = recordIn<Changes<BillEntry>>(json) ?? {};
  const entry = since.went?.some((sent) => hasAmounts(cost, sent)) ? since : recordIn<BillEntry>(json);
  if (entry?.carried === undefined || entry.carried === numberOf(nextCosts)) return entry;
  const { costs: _, ...others } = entry;
  return others;
}

const wordsOf = (note: unknown) => String(note ?? '').trim();

/** Compares amounts as numbers, because the server may send them as texts. */
const hasAmounts = (cost: TripCostRecord, entry: Amounts) =>
  (['costs', 'costVAT'] as const).every((name) => numberOf(entry[name]) === numberOf(cost[name])) &&
  wordsOf(entry.note) === wordsOf(cost.note);

/** Whether the entry has amounts, a note or files that the server does not have. */
export const isUnsent = (cost: TripCostRecord, entry: Amounts, files: readonly BillFileEntry[]) =>
  !hasAmounts(cost, entry) || !hasAll(cost, files);

/** Returns the kinds of costs that have unsent entries. */
export async function unsentIn(detail: TripBillDetail): Promise<CostTab[]> {
  const open = costTabs(detail).filter(({ cost }) => mayChange(detail, cost));
  const found = open.map(async (tab) => {
    const { costs, costVAT, note } = tab.cost;
    const entered = enteredIn(await readDraft(draftOf(detail, tab)), tab.cost);
    if (!entered?.guid) return [];
    const { guid } = entered;
    const entry = { costs, costVAT, note, guid, ...standing(entered, { costs, costVAT, note }) };
    return isUnsent(tab.cost, entry, filesOf(tab.cost, entry, await photosOf({ guid }))) ? tab : [];
  });
  return (await Promise.all(found)).flat();
}
