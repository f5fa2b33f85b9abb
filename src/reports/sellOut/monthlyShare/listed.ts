import { phrase } from '@/core/format/text';
import { getInstoreShareByShop, type Share, type ShareEntry, type ShareRow } from './shareRequests';

export const nameOfEntry = ({ competitorName, categoryName, quantityValue }: ShareEntry) =>
  phrase`${competitorName} - ${categoryName} (${quantityValue})`;

const isAnother = (name: string | null, own: string | null, known: readonly (string | null)[]) =>
  name !== own && known.includes(name);

/**
 * Whether a row of the server may be the entry. The server returns only names and may spell them differently, so a name
 * excludes a row only if it is that of another brand or category.
 */
const mayBe = (row: ShareRow, entry: ShareEntry, { brands, categories }: Share) =>
  Number(row.quantity) === entry.quantityValue &&
  !isAnother(
    row.competitorName,
    entry.competitorName,
    brands.map(({ competitorName }) => competitorName),
  ) &&
  !isAnother(
    row.categoryName,
    entry.categoryName,
    categories.map(({ categoryName }) => categoryName),
  );

/** Finds, for each sent entry, the server's rows that may be this entry. */
export async function findEntries(entries: readonly ShareEntry[], shopId: number | null | undefined) {
  const monthOf = ({ yearSelect, monthSelect }: ShareEntry) => `${yearSelect}-${monthSelect}`;
  const shares = new Map<string, Share | undefined>();
  for (const entry of entries) {
    const { yearSelect: year = 0, monthSelect: month = 0 } = entry;
    if (!shares.has(monthOf(entry))) shares.set(monthOf(entry), await getInstoreShareByShop(shopId, { year, month }));
  }
  if ([...shares.values()].includes(undefined)) return undefined;
  return entries.map((entry) => {
    const share = shares.get(monthOf(entry));
    const rows = share?.rows.filter((row) => mayBe(row, entry, share)) ?? [];
    return rows.map(
      ({ competitorName, categoryName, quantity }) => phrase`${competitorName} - ${categoryName} (${quantity})`,
    );
  });
}
