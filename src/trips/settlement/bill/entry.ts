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

/** What the user enters of the costs of one kind, until it is sent. */
export interface BillEntry extends Pick<TripCostRecord, 'costs' | 'costVAT' | 'note'>, FileChanges {
  /** What was carried over when the costs were typed. */
  carried?: number;
  /** What was sent of it, and may have arrived. */
  went?: Amounts[];
}

type Amounts = Pick<TripCostRecord, 'costs' | 'costVAT' | 'note'>;

/** The name under which the phone keeps it. */
export const draftOf = ({ detailId }: Pick<TripBillDetail, 'detailId'>, { ref_Name }: CostTab) =>
  `TRIP BILL ${detailId} ${ref_Name}`;

/**
 * What the phone has kept of it. Costs of which a part was carried over since have gone with that. What was entered after
 * a send without an answer stands over what that one has brought.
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

/** The server may write a number as a text. */
const hasAmounts = (cost: TripCostRecord, entry: Amounts) =>
  (['costs', 'costVAT'] as const).every((name) => numberOf(entry[name]) === numberOf(cost[name])) &&
  wordsOf(entry.note) === wordsOf(cost.note);

/** Whether something was entered that the server does not have. */
export const isUnsent = (cost: TripCostRecord, entry: Amounts, files: readonly BillFileEntry[]) =>
  !hasAmounts(cost, entry) || !hasAll(cost, files);

/** The kinds of costs of which the phone has more than the server. */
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
