import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../../database';
import { UploadController } from '../../send/UploadController';
import { shopProfile } from '../../tables';
import {
  answerColumn,
  deleteItemAceess,
  getLstAccessResult,
  getLstAccessUpload,
  insertItemAceess,
  type ProfileAnswer,
  sentAnswers,
  updateItemAceess,
  updateNoteAceess,
} from './answers';
import { getLstSubCat } from './earlier';
import { getListCategoryAccessories, getListTypeAccessories, type ProfileItem } from './items';

jest.mock('@/core/overlay/toasts');

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
const item = (itemId: number, shopProfileId: number, more?: object) => ({
  itemId,
  itemNameVN: `Mục ${itemId}`,
  shopProfileId,
  categoryId: shopProfileId > 2 ? 1 : 2,
  categoryName: shopProfileId > 2 ? 'Mặt tiền' : 'Thiết bị',
  categoryType: `Loại ${shopProfileId}`,
  numberValue: 1,
  ...more,
});
const insert = (itemId: number, type: number, values: object = { numberVal: itemId }, workId = 7) =>
  insertItemAceess(item(itemId, type, values), workId);
const answer = async (itemId: number) =>
  (await getLstAccessResult(7)).find((one) => one.itemId === itemId) as ProfileAnswer;
const ids = (rows: ProfileAnswer[]) => rows.map(({ itemId }) => itemId);

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
});

test('categories and types are listed once, the types in the order of the server', async () => {
  await Insert(shopProfile, [item(1, 2), item(2, 1), item(3, 2), item(4, 3)]);
  expect((await getListCategoryAccessories()).map(({ categoryName }) => categoryName)).toEqual([
    'Mặt tiền',
    'Thiết bị',
  ]);
  expect((await getListTypeAccessories()).map((type) => type.shopProfileId)).toEqual([2, 1, 3]);
  expect((await getLstSubCat('Thiết bị')).map(({ id, itemId }) => [id, itemId])).toEqual([
    [2, 1],
    [1, 2],
  ]);
});

test.each([
  [{ numberValue: 1 }, 'numberVal'],
  [{ dateValue: 1, textValue: 1 }, 'dateVal'],
  [{ numberValue: 0 }, undefined],
  [{ shopProfileId: 101, yearValue: 1 }, 'dateVal'],
  [{ shopProfileId: 101, textValue: 1 }, 'textVal'],
])('the answer to %j is saved in %s', (kinds, column) => expect(answerColumn(kinds as ProfileItem)).toBe(column));

test('an item has one answer in a visit, however fast the user is', async () => {
  await Promise.all([insert(1, 1), insert(1, 1), insert(2, 1), insert(1, 1, {}, 8)]);
  expect(await query('SELECT workId, itemId FROM shopProfileResult')).toHaveLength(3);
  expect(ToastSuccess).toHaveBeenCalledTimes(3);
  expect(jest.mocked(ToastError).mock.calls).toEqual([['Thiết bị: Mục Loại 1 - Mục 1 đã báo.']]);
});

test('the answers of a type share a note and are deleted together, except the sent ones', async () => {
  for (const [id, type] of [
    [1, 1],
    [2, 1],
    [3, 2],
  ] as const)
    await insert(id, type);
  await updateNoteAceess(await answer(2), 'Ghi chú', visit);
  expect((await getLstAccessResult(7)).map(({ note }) => note)).toEqual(['Ghi chú', 'Ghi chú', null]);
  await query('UPDATE shopProfileResult SET upload = 1 WHERE itemId = 1');
  await updateNoteAceess(await answer(2), 'Khác', visit);
  // Unsent answers come first.
  expect((await getLstAccessResult(7)).map(({ itemId, note }) => [itemId, note])).toEqual([
    [2, 'Khác'],
    [1, 'Ghi chú'],
    [3, null],
  ]);
  await deleteItemAceess(await answer(2), 7);
  expect(ids(await getLstAccessResult(7))).toEqual([1, 3]);
});

test('a send marks only the answers in it, and one that is added meanwhile waits for the next send', async () => {
  const sent: object[][] = [];
  const send = async (statusId: number, meanwhile?: () => Promise<unknown>) => {
    globalThis.fetch = async (_, options) => {
      sent.push(JSON.parse(JSON.parse(String(options?.body)).jsonData));
      await meanwhile?.();
      return Response.json({ statusId });
    };
    await UploadController.DataAccessories(sentAnswers(await getLstAccessUpload(7), visit), visit);
    return ids(await getLstAccessUpload(7));
  };
  await insert(1, 1, { numberVal: 4, guiId: 'g' });
  await insert(2, 1, { numberValue: 0, selectValue: 1 });
  await updateItemAceess({ ...(await answer(1)), numberVal: 5, note: 'not written' });
  expect(await send(500)).toEqual([1, 2]);
  expect(await send(200, () => insert(3, 1))).toEqual([3]);
  expect(await send(200)).toEqual([]);
  const one = { ShopId: 5, WorkDate: 20270101, ShopProfileId: 1, ItemId: 1, ItemValues: 5, Note: null, GuiId: 'g' };
  expect(sent).toEqual([[one], [one], [expect.objectContaining({ ItemId: 3, ItemValues: 3 })]]);
});
