import type { WorkInfo } from '@/core/state/types';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { storeAndDay } from '../materials/visit';
import { ofScreen } from '../send/rowSends';
import { posmByShop, type products, type Row } from '../tables';
import { asEntered, type EntriesOf, enteredColumns } from '../visitRows/enteredColumns';
import { seedVisit } from '../visitRows/seedVisit';

// The display by model, with the material on each. The report on that material uses the same rows.

type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;
type ModelRow = Row<typeof posmByShop>;

export interface DisplayedModel
  extends ModelRow,
    Pick<
      Product,
      'division' | 'productName' | 'productCode' | 'categoryId' | 'categoryName' | 'subCatId' | 'subCategory'
    > {
  workId: number | null;
  divisionId: Product['type'];
  /** The entered values, under the names that the checks before a send use. */
  quanity: ModelRow['displayValue'];
  price: ModelRow['priceValue'];
}

/** All products with their rows of the day. */
export async function getListDisplayByModel(visit: Visit) {
  await seedVisit(posmByShop, {
    visit: storeAndDay(visit),
    item: ['productId'],
    columns: { productId: 'productId', upload: '0' },
    from: "products WHERE productCode NOT IN ('', 'OOS', 'NOSELL')",
  });
  return query<DisplayedModel>(
    `SELECT mine.*, displayValue AS quanity, priceValue AS price, ?3 AS workId, type AS divisionId, products.division,
       productName, productCode, categoryId, categoryName, subCatId, subCategory
     FROM posmByShop AS mine JOIN products USING (productId) WHERE shopId = ?1 AND reportDate = ?2
     ORDER BY categoryId, subCatId, id`,
    valuesOf([...Object.values(storeAndDay(visit)), visit.workId]),
  );
}

const entries = enteredColumns(posmByShop, {
  displayValue: asEntered,
  posmList: asEntered,
  priceValue: asEntered,
  quantityStock: asEntered,
});

/** Saves the entries that the row contains. */
export const updatePOPDisplayBymodel = (
  { productId, ...row }: Pick<ModelRow, 'productId'> & EntriesOf<typeof entries>,
  visit: Visit,
) => entries.change({ ...storeAndDay(visit), productId }, row);

export const clearAllDataPOSM = (visit: Visit) => entries.clear(storeAndDay(visit));

export const uploadDataDisplayByModel = ofScreen(posmByShop, storeAndDay);
