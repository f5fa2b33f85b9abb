import { _competitorId, glnApp, ofEdition } from '@/editions/config';
import { query } from '../database';
import { type Names, type ProductQuery, productRows } from '../queries/productQuery';

// What the forms of an order offer to choose from. Each row knows the classes above it.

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

/** The own brand; in one edition every brand, though its categories and products are always the own ones. */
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
