import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { masterList, messenger, products } from '../tables';
import { GetByListCode, getMasterlist, getRequestPhotos } from './masterLists';
import { getIdMaxMessenger, getLstMessengerNotSeen, getLstMessengerPayslip, updateMessenger } from './messages';
import { productRows } from './productQuery';
import * as lists from './products';
import { addTableSettingApp, updateSettingBy } from './settingApp';

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
});

const own = _competitorId;
const tv = {
  categoryId: 1,
  category: 'Tivi',
  categoryName: 'Tivi',
  subCatId: 11,
  subCategory: 'LED',
  segmentId: 7,
  segment: '43 inch',
};
const catalogue = [
  { productId: 1, productCode: 'B', productName: 'Tivi B', type: own, division: 'Own', ...tv, report: 1 },
  { productId: 2, productCode: 'A', productName: 'Tivi A 50%', type: own, division: 'Own', ...tv },
  { productId: 3, productCode: 'C', productName: null, type: 900, division: 'Other', marketName: 'M', ...tv },
  {
    productId: 4,
    productCode: null,
    productName: 'Loa',
    type: 900,
    division: 'Other',
    categoryId: 123,
    category: 'Loa',
  },
  { productId: 5, productCode: 'OOS', productName: 'none', type: own, categoryId: 1 },
  { productId: 6, productCode: 'NOSELL', productName: 'none', type: own, categoryId: 1 },
];

const ids = (rows: { productId: number | null }[]) => rows.map(({ productId }) => productId);

test('product lists', async () => {
  await Insert(products, catalogue);
  expect(await lists.CountProduct()).toBe(6);
  expect(ids(await lists.getAllProduct())).toEqual([2, 1, 3, 4]);
  expect(await lists.getProductByType(own)).toMatchObject([{ id: 2, name: 'Tivi A 50%', report: null }, { id: 1 }]);
  expect(ids(await lists.getProductSO(900))).toEqual([3]);
  expect(await lists.getNOSELLSO()).toEqual([{ productId: 6 }]);
  expect(await lists.getCategoryPromotion()).toEqual([
    { id: 1, name: 'Tivi' },
    { id: 123, name: null },
  ]);
  expect(await lists.getCompetitorSO()).toEqual([
    { id: own, name: 'Own' },
    { id: 900, name: 'Other' },
  ]);
  expect(await lists.getCategorySO()).toEqual([
    { id: 1, name: 'Tivi', division: 'Own' },
    { id: 1, name: 'Tivi', division: 'Other' },
  ]);
  expect(await lists.getSegmentSO()).toEqual(
    ['Own', 'Other'].map((division) => ({ id: 7, name: '43 inch', category: 'Tivi', subcategory: 'LED', division })),
  );
  expect(await lists.getSubSegmentSO()).toEqual([]);
});

test.each([
  [{ where: { division: 'Own' } }, [1, 2]],
  [{ where: { division: '-- Tất cả --', category: null, subCategory: '' } }, [1, 2, 3, 4]],
  [{ filled: ['productName'] as const, where: { type: 900 } }, [4]],
  [{ search: { text: '%', in: ['productName', 'productCode'] as const } }, [2]],
  [{ search: { text: 'c', in: ['productName', 'productCode'] as const } }, [3]],
  [{ search: { text: '', in: ['productName'] as const } }, [1, 2, 3, 4]],
  [{ where: { productName: "x' OR 1 = 1 --" } }, []],
])('products of %j', async (choice, found) => {
  await Insert(products, catalogue);
  const rows = await productRows({ select: { productId: 'productId' }, orderBy: ['productId'], ...choice });
  expect(ids(rows)).toEqual(found);
});

test('the lists of the server, whose members begin with a small letter', async () => {
  await Insert(masterList, [
    { ListCode: 'B', Id: 2, Name: 'two', groupId: 1, OrderBy: 1 },
    { ListCode: 'A', Id: 3, Name: 'three', groupId: 2, OrderBy: 1 },
    { ListCode: 'B', Id: 1, Name: 'one', groupId: 1, OrderBy: 2 },
    { ListCode: 'CAMERA_AUDIT', Id: 4, Name: 'front', Ref_Id: 9, NumberValue: 2 },
  ]);
  const named = async (rows: ReturnType<typeof getMasterlist>) => (await rows).map(({ name }) => name);
  expect(await named(getMasterlist('B'))).toEqual(['one', 'two']);
  expect(await named(GetByListCode("'A','B'"))).toEqual(['two', 'one', 'three']);
  expect(await named(GetByListCode('A'))).toEqual(['three']);
  expect(await getRequestPhotos(9)).toMatchObject([
    { name: 'front', ref_Id: 9, numberValue: 2, listCode: 'CAMERA_AUDIT' },
  ]);
  expect(await getRequestPhotos(8)).toEqual([]);
});

test('messages: the bell, payslips, the highest number', async () => {
  expect(await getIdMaxMessenger()).toEqual([{ max: null }]);
  await Insert(messenger, [
    { id: 1, typeReport: 'InApp', seen: 0 },
    { id: 2, typeReport: 'SELLOUT' },
    { id: 3, typeReport: 'Payslip' },
    { id: 4 },
  ]);
  expect(await getIdMaxMessenger()).toEqual([{ max: 4 }]);
  expect(await getLstMessengerPayslip()).toMatchObject([{ id: 3 }]);
  await updateMessenger(1);
  expect(await getLstMessengerNotSeen()).toMatchObject([{ id: 2 }]);
  await query('DROP TABLE messenger');
  expect(await getLstMessengerNotSeen()).toBeUndefined();
});

test('the table of settings exists when a setting is written', async () => {
  await updateSettingBy(4, 1);
  await addTableSettingApp();
  expect(await query('SELECT id, status FROM settingapp')).toEqual([
    { id: 3, status: 0 },
    { id: 4, status: 1 },
  ]);
});
