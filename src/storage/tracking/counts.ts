import { getAllListTrackRes, type Item, type ItemOfVisit, type Visit } from './items';

/** The tracking of the entry that says why a visit has nothing to count. */
const reasons = 0;

/** What a visit has counted of some items: each starts empty, whatever the store had before. */
export async function getCounts(visit: Visit, items: readonly Item[]) {
  const all = await getAllListTrackRes(visit);
  const counted = new Map(all.map((entry) => [entry.itemId, entry]));
  const entries = items.flatMap(({ id }) => counted.get(id) ?? []);
  const reason = all.filter(({ trackingId }) => trackingId === reasons);
  const isSent = [...entries, ...reason].some(({ upload }) => upload === 1);
  return {
    rows: items.map((item): ItemOfVisit => {
      const { display = null, price = null, note = null } = counted.get(item.id) ?? {};
      // What was left empty is as sent as the counts are.
      const upload = isSent ? 1 : 0;
      return { ...item, display, price, upload, note, numberValue: 1, textValue: '', isInputText: 0 };
    }),
    /** Those that hold a count. */
    entries,
    isSent,
    trackings: [reasons, ...new Set(items.map(({ trackingId }) => Number(trackingId)))],
  };
}
