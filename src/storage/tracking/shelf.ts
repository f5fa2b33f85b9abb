import { query } from '../database';
import { type Row, ShelfPGResult } from '../tables';
import { saveValue } from '../visitRows/saveValue';
import { getListTrackZeph, type Item, type Visit } from './items';

// Whether a brand has a shelf and a promoter in the store: 1 yes, 0 no, null not answered yet.

type Answers = Pick<Row<typeof ShelfPGResult>, 'shelfvalue' | 'pgvalue'>;
export type Shelf = Pick<
  Item,
  'id' | 'trackingId' | 'competitorId' | 'competitorName' | 'categoryId' | 'category_viVN'
> &
  Answers;

/** The tracking whose items are the brands. */
const brands = 34;

export const getLstResShelfPG = ({ workId }: Visit) =>
  query<Row<typeof ShelfPGResult>>('SELECT * FROM ShelfPGResult WHERE workId = ? ORDER BY rowid', [workId ?? null]);

/** The brands with the visit's answers. */
export async function getShelves(visit: Visit): Promise<Shelf[]> {
  const answers = new Map((await getLstResShelfPG(visit)).map((row) => [row.idItem, row]));
  return (await getListTrackZeph(brands)).map((item) => {
    const { shelfvalue = null, pgvalue = null } = answers.get(item.id) ?? {};
    return { ...item, shelfvalue, pgvalue };
  });
}

export function insertItemShelfPG({ id, ...item }: Shelf, { workId }: Visit, answer: Partial<Answers>) {
  const row = { ...item, shelfvalue: null, pgvalue: null, ...answer, idItem: id, workId, upload: 0 };
  return saveValue(ShelfPGResult, row, { key: ['idItem', 'workId'], set: Object.keys(answer) as (keyof Answers)[] });
}
