import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { getCategoryCounts, getCategoryProducts } from '@/storage/queries/catalogue';
import { products } from '@/storage/tables';
import { brandsOf } from './brands';

test('the brands that reports use are listed, with all their products by category', async () => {
  eraseDatabases();
  await UpGradeDB();
  const own = { type: 2, division: 'Own' };
  await Insert(products, [
    { productId: 1, ...own, categoryId: 5, productName: 'B', productCode: 'b', report: 1 },
    { productId: 2, ...own, categoryId: 5, productName: 'A', productCode: 'a', subCategory: 'LED', report: 0 },
    { productId: 3, ...own, categoryId: 4, categoryName: 'Tivi' },
    { productId: 4, ...own, categoryId: 4, productCode: 'OOS', report: 1 },
    { productId: 5, type: 1, division: 'Other', categoryId: 4, report: 0 },
  ]);
  const brands = brandsOf(await getCategoryCounts());
  expect(brands).toMatchObject([
    {
      name: 'Own',
      count: 3,
      categories: [
        { categoryId: 4, categoryName: 'Tivi', count: 1 },
        { categoryId: 5, categoryName: null, count: 2 },
      ],
    },
  ]);
  expect(await getCategoryProducts({ division: 'Own', categoryId: 5 })).toMatchObject([
    { productId: 2, words: 'A a LED ' },
    { productId: 1 },
  ]);
});
