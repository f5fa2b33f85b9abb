import { getAllListTrackRes, type Item, type ItemOfVisit, type Visit } from './items';

/** The visit's counts of these items. They start empty, without the store's last values. */
export async function getCounts(visit: Visit, items: readonly Item[]) {
  const counted = new Map((await getAllListTrackRes(visit)).map((entry) => [entry.itemId, entry]));
  return {
    rows: items.map((item): ItemOfVisit => {
      const { display = null, price = null, upload = null, note = null } = counted.get(item.id) ?? {};
      return { ...item, display, price, upload, note, numberValue: 1, textValue: '', isInputText: 0 };
    }),
    /** The entries that hold a count, with `refId` and `refName` from their items. */
    entries: items.flatMap(({ id, refId, refName }) => {
      const entry = counted.get(id);
      return entry ? { ...entry, refId, refName } : [];
    }),
  };
}
