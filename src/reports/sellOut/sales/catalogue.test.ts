import { _competitorId as own } from '@/editions/config';
import { type Catalogue, chosen, firstChoice, type Item, itemsOf, type Level, levelAfter } from './catalogue';
import type { Entry, Field, Settings } from './fields';

const field = (key: string) => ({ key }) as Field;
const other = own + 1;
const tv = { category: 'Tivi', division: 'Own' };
const product = { ...tv, id: 5, name: 'TV 5', productCode: 'T5', subcategory: 'LED', price: 9 };

const catalogue = (more: Partial<Record<keyof Catalogue, unknown>> = {}) =>
  ({
    fields: ['reportDate', 'competitor', 'category', 'products', 'price'].map(field),
    competitor: [
      { id: own, name: 'Own' },
      { id: other, name: 'Other' },
    ],
    category: [
      { id: 1, name: 'Tivi', division: 'Own' },
      { id: 2, name: 'Loa', division: 'Own' },
      { id: 1, name: 'Tivi', division: 'Other' },
    ],
    subcategory: [{ id: 10, name: 'LED', ...tv }],
    products: [product, { ...product, id: 6, category: 'Loa' }],
    ...more,
  }) as Catalogue;

test('a level lists only what belongs to the choices above it', () => {
  const names = (key: string, entry: Entry) => itemsOf(catalogue(), field(key), entry).map(({ id }) => id);
  expect(names('category', { division: 'Own' })).toEqual([1, 2]);
  expect(names('category', {})).toEqual([1, 2, 1]);
  expect(names('products', { division: 'Own', category: 'Loa' })).toEqual([6]);
  expect(itemsOf(catalogue(), { ...field('competitor'), isLocked: true }, {})).toHaveLength(1);
});

test('a choice clears those below it, and a product fills in the levels that the form has', () => {
  const entry = { subcategory: 'LED', productId: 5, productName: 'TV 5' };
  const after = (key: Level, item: Item) => ({ ...entry, ...chosen(catalogue(), key, item) });
  expect(after('competitor', { id: other, name: 'Other' })).toMatchObject({
    competitorId: other,
    division: 'Other',
    category: null,
    subcategory: null,
    productId: null,
  });
  expect(after('category', { id: 2, name: 'Loa' })).toMatchObject({
    categoryId: 2,
    subcategory: null,
    productId: null,
  });
  expect(after('subcategory', { ...tv, id: 10, name: 'LED' })).toMatchObject({ category: 'Tivi', categoryId: 1 });
  expect(after('products', product)).toMatchObject({
    ...tv,
    categoryId: 1,
    subcategory: null,
    productId: 5,
  });
});

test.each<[string, Entry, Settings, string | undefined]>([
  ['reportDate', {}, {}, 'competitor'],
  ['competitor', { competitorId: other }, {}, 'category'],
  ['category', { competitorId: own }, {}, 'products'],
  ['category', { competitorId: other }, {}, undefined],
  ['category', { competitorId: own }, { isCheckModel: '0' }, undefined],
  ['products', { competitorId: own }, {}, undefined],
])('after choosing %s in %j with the settings %j, the next field is %s', (key, entry, settings, next) => {
  expect(levelAfter(catalogue(), key, entry, settings)?.key).toBe(next);
});

test('a sale begins with the first brand, and with a category where there are many products', () => {
  const first = (count: number) => firstChoice(catalogue({ products: Array(count).fill(product) }));
  expect([first(300).category, first(301).category]).toEqual([null, 'Tivi']);
  expect(first(300).competitorId).toBe(own);
  expect(firstChoice(catalogue({ competitor: [] }))).toEqual({});
});

test('one edition takes the price from the catalogue, also for a sale that is corrected', () => {
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_EDITION: 'velmar' });
  jest.isolateModules(() => {
    const { hasFixedPrice }: typeof import('./catalogue') = require('./catalogue');
    const saved = { sellId: 1, price: 9 };
    expect([5, 7].map((productId) => hasFixedPrice(catalogue(), { ...saved, productId }))).toEqual([true, false]);
  });
  jest.restoreAllMocks();
});
