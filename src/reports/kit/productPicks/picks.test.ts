import { _competitorId, All_Select } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { products } from '@/storage/tables';
import { loadCategory, loadProducts, loadSubCat, noPicks, type Picks, picked } from './picks';

const product = (productId: number, division: string, category: string, subCategory: string | null) => ({
  productId,
  productName: `P${productId}`,
  type: division === 'Own' ? _competitorId : 900,
  division,
  categoryId: category === 'Tivi' ? 1 : 2,
  category,
  subCatId: subCategory ? productId : 0,
  subCategory,
});

beforeAll(async () => {
  eraseDatabases();
  await UpGradeDB();
  await Insert(products, [
    product(1, 'Own', 'Tivi', 'OLED'),
    product(2, 'Own', 'Loa', null),
    product(3, 'Other', 'Tivi', 'LED'),
  ]);
});

const own = picked.brand(noPicks, 'Own');
const tivi = picked.category(own, 'Tivi');

test.each<[string, Picks, categories: string[], subCategories: string[], ids: number[]]>([
  ['nothing', noPicks, [], [All_Select], [1, 2, 3]],
  ['a brand', own, [All_Select, 'Tivi', 'Loa'], [All_Select], [1, 2]],
  ['every brand', picked.brand(tivi, All_Select), [All_Select], [All_Select], [1, 2]],
  ['a category', tivi, [All_Select, 'Tivi', 'Loa'], [All_Select, 'OLED'], [1]],
  ['another brand after a category', picked.brand(tivi, 'Other'), [All_Select, 'Tivi'], [All_Select], [3]],
])('what is offered and listed after picking %s', async (_, picks, categories, subCategories, ids) => {
  const names = (entries: { name: string | null }[]) => entries.map(({ name }) => name);
  expect([names(await loadCategory(picks)), names(await loadSubCat(picks))]).toEqual([categories, subCategories]);
  expect((await loadProducts(picks)).map(({ productId }) => productId)).toEqual(ids);
});

test('products without a sub-category are listed together under their category', async () => {
  const [product] = await loadProducts(picked.category(own, 'Loa'));
  expect(product?.subCategory).toBe('sub-Loa');
});

test('a brand that several ids share has one section', async () => {
  const shared = { ...product(4, 'Own', 'Tivi', 'OLED'), type: 901 };
  await Insert(products, [shared]);
  expect((await loadProducts(noPicks)).map(({ productId }) => productId)).toEqual([1, 4, 2, 3]);
});
