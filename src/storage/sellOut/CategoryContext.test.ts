/*
 * Checks the lists of `CategoryContext` against four products in a fake database. Each expectation
 * passes the codes chosen so far, from the brand down, and compares just the names that come back.
 */
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '../database';
import { products } from '../tables';
import { CategoryContext } from './CategoryContext';

const { GetDivision, GetCategory, GetSubCate, GetSegment, GetProduct } = CategoryContext;

test('each level lists only what belongs to the choices above it', async () => {
  eraseDatabases();
  await UpGradeDB();
  const tv = { division: 'A', category: 'TV', categoryName: 'Tivi', subCatId: 1, subCategory: 'LED', segmentId: 0 };
  // Products 1 and 2 share `subCatId` 1 but differ in `subCategory`, so two entries are expected.
  // Product 3 has `subCatId` 0, which leaves its brand without subcategories. Brand C has only the
  // NOSELL product and is still listed.
  await Insert(products, [
    { ...tv, productId: 1, productCode: 'T2', productName: ' Tivi 2' },
    {
      ...tv,
      productId: 2,
      productCode: 'T1',
      productName: ' Tivi 1',
      subCategory: 'OLED',
      segmentId: 5,
      segment: '55',
    },
    { ...tv, productId: 3, productCode: 'B1', division: 'B', category: 'ML', categoryName: 'Máy lạnh', subCatId: 0 },
    { productId: 9, productCode: 'NOSELL', division: 'C', category: 'X', categoryName: 'X' },
  ]);
  const names = async (items: ReturnType<typeof GetProduct>) => (await items).map(({ name }) => name);
  expect(await names(GetDivision())).toEqual(['A', 'B', 'C']);
  expect(await names(GetCategory('B'))).toEqual(['Máy lạnh']);
  expect(await names(GetSubCate('A', 'TV'))).toEqual(['LED', 'OLED']);
  expect(await names(GetSubCate('B', 'ML'))).toEqual([]);
  expect(await names(GetSegment('A', 'TV', 'OLED'))).toEqual(['55']);
  expect(await names(GetProduct('A'))).toEqual(['T1 Tivi 1', 'T2 Tivi 2']);
  // Levels may be skipped: null and undefined both leave a level unfiltered.
  expect(await names(GetProduct(null, undefined, 'OLED'))).toEqual(['T1 Tivi 1']);
});
