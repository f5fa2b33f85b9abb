import { _competitorId, glnApp, ofEdition } from '@/editions/config';
import { query } from '../database';
import { type Names, type ProductQuery, productRows } from '../queries/productQuery';

// The lists from which the parts of an order are chosen. Each row has the ids of the levels above it.

interface Choice {
  id: number | null;
  name: string | null;
}

export const getListDealer = () =>
  query<Choice>('SELECT dealerId AS id, dealerName AS name FROM dealer ORDER BY dealerName');

export const ownProducts = <const Select extends Names>(select: Select, more?: Omit<ProductQuery<never>, 'select'>) =>
  productRows({ select, exactly: { type: _competitorId }, ...more });

const everyBrand = () => query<Choice>('SELECT competitorId AS id, competitorName AS name FROM competitor');
const ownBrand = () => ownProducts({ id: 'type', name: 'division' }, { distinct: true });

/** The own brand; in one edition all brands. Categories and products are always those of the own brand. */
export const getCompetitorByProduct: () => Promise<Choice[]> = ofEdition({ [glnApp]: everyBrand }, ownBrand);

export const getCategoryByProduct = () =>
  ownProducts({ id: 'categoryId', name: 'categoryName', type: 'type' }, { onePer: 'categoryId' });

export const getListProducts = () =>
  ownProducts(
    {
      id: 'productId',
      name: 'productName',
      productCode: 'productCode',
      categoryId: 'categoryId',
      categoryName: 'categoryName',
      subCatId: 'subCatId',
      subCategory: 'subCategory',
      segmentId: 'segmentId',
      subSegmentId: 'subSegmentId',
      competitorId: 'type',
    },
    { orderBy: ['categoryId', 'subCatId', 'productName'] },
  );
