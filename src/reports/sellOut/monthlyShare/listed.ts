import { phrase } from '@/core/format/text';
import { getInstoreShareByShop, type ShareEntry, type ShareRow } from './shareRequests';

export const nameOfEntry = ({ competitorName, categoryName, quantityValue }: ShareEntry) =>
  phrase`${competitorName} - ${categoryName} (${quantityValue})`;

/** Asks the server which numbers of a store may be entries that went: it tells brands and categories by name alone. */
export async function findEntries(entries: readonly ShareEntry[], shopId: number | null | undefined) {
  const monthOf = ({ yearSelect, monthSelect }: ShareEntry) => `${yearSelect}-${monthSelect}`;
  const rowsOf = new Map<string, readonly ShareRow[] | undefined>();
  for (const entry of entries) {
    const { yearSelect: year = 0, monthSelect: month = 0 } = entry;
    if (!rowsOf.has(monthOf(entry))) {
      rowsOf.set(monthOf(entry), (await getInstoreShareByShop(shopId, { year, month }))?.rows);
    }
  }
  if ([...rowsOf.values()].includes(undefined)) return undefined;
  return entries.map((entry) =>
    (rowsOf.get(monthOf(entry)) ?? [])
      .filter(({ quantity }) => Number(quantity) === entry.quantityValue)
      .map(({ competitorName, categoryName, quantity }) => phrase`${competitorName} - ${categoryName} (${quantity})`),
  );
}
