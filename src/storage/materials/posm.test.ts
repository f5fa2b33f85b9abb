import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { getListDisplayByModel, updatePOPDisplayBymodel } from '../display/models';
import { displayTarget, posm, posmByShop, posmGuid, posmResult, products, taskList } from '../tables';
import { type Keystrokes, typeFast } from '../visitRows/typeFast';
import { POSMContext } from './POSMContext';

jest.mock('@/core/overlay/toasts');

const visit = { shopId: 5, workDate: 20270101, reportId: 12 };
const product = (productId: number, categoryId: number, productCode = 'P') => ({
  productId,
  categoryId,
  categoryName: `C${categoryId}`,
  productCode,
});

const answer = jest.fn();
let sent: { jsonData: string }[];

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await Insert(products, [product(1, 1), product(2, 1), product(3, 2), product(4, 2), product(9, 1, 'OOS')]);
  await Insert(displayTarget, [
    { shopId: 5, productId: 1, displayLast: 4, posmList: '[1]', defaultValue: 2 },
    { shopId: 5, productId: 2, defaultValue: 6 },
    { shopId: 5, productId: 3, displayLast: 1, defaultValue: 1 },
    { shopId: 6, productId: 4, displayLast: 1 },
  ]);
  await Insert(posm, [
    { id: 1, itemName: 'Wobbler', groupName: 'A' },
    { id: 2, itemName: 'Kệ', groupName: 'B' },
    { id: 3, itemName: 'Standee', groupName: 'A' },
  ]);
  await Insert(posmGuid, [
    { productId: 1, posmId: 2 },
    { productId: 3, posmId: 2 },
  ]);
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  sent = [];
  answer.mockReset().mockResolvedValue({ statusId: 200, messager: 'Đã gửi' });
  globalThis.fetch = async (_, options) => {
    sent.push(JSON.parse(String(options?.body)));
    return new Response(JSON.stringify(await answer()));
  };
});

const list = () => POSMContext.PosmTargetGetList(visit);
const ids = (rows: { productId?: number | null }[]) => rows.map(({ productId }) => productId);

test('the day starts once with the target products, and others can be added', async () => {
  const tabs = await POSMContext.PosmTargetGroup(visit);
  expect(tabs).toMatchObject([
    { categoryId: 1, categoryName: 'C1', totalRow: 2, displayInput: 1 },
    { categoryId: 2, categoryName: 'C2', totalRow: 1, displayInput: 1 },
  ]);
  expect(await POSMContext.PosmTargetGroup(visit)).toEqual(tabs);
  expect(await list()).toMatchObject([
    { productId: 2, displayValue: null, defaultValue: 6, upload: 0 },
    { productId: 1, displayValue: 4, posmList: '[1]', productCode: 'P' },
    { productId: 3 },
  ]);
  const more = await POSMContext.GetProductMore(visit);
  expect(more).toMatchObject([{ productId: 4, displayValue: 1, addMore: 0, shopId: 5, reportDate: 20270101 }]);
  const chosen = more.map((row) => ({ ...row, addMore: true }));
  await Promise.all([POSMContext.AddMoreProduct(chosen), POSMContext.AddMoreProduct(chosen)]);
  const added = (await list()).at(-1);
  expect(added).toMatchObject({ productId: 4, displayValue: 1, addMore: 1, defaultValue: null });
  await POSMContext.removeProduct({ id: added?.id ?? 0 });
  expect(ids(await list())).toEqual([2, 1, 3]);
});

test('rows of the report by model do not belong to this report until their products are added', async () => {
  await Insert(products, [product(5, 2)]);
  await getListDisplayByModel(visit);
  const others = async () =>
    (await getListDisplayByModel(visit)).filter(({ productId }) => productId === 4).map((row) => row.displayValue);
  await updatePOPDisplayBymodel({ productId: 4, displayValue: 7 }, visit);
  expect(ids(await list())).toEqual([2, 1, 3]);
  expect(await POSMContext.PosmTargetGroup(visit)).toMatchObject([{ totalRow: 2 }, { totalRow: 1 }]);
  await POSMContext.PosmClearData(visit);
  await POSMContext.PosmUpload(visit);
  expect(sent.map(({ jsonData }) => ids(JSON.parse(jsonData)))).toEqual([[1, 2, 3]]);
  await POSMContext.AddMoreProduct((await POSMContext.GetProductMore(visit)).slice(0, 1));
  const added = (await list()).at(-1);
  expect(added).toMatchObject({ productId: 4, displayValue: 7, addMore: 1 });
  if (added) await POSMContext.removeProduct(added);
  expect([ids(await list()), await others()]).toEqual([[2, 1, 3], [7]]);
});

test('rows of the report by model get the last display only once, and keep what was entered there', async () => {
  await getListDisplayByModel(visit);
  await updatePOPDisplayBymodel({ productId: 3, displayValue: 0 }, visit);
  const entries = async () => (await list()).map((row) => [row.productId, row.displayValue, row.posmList]);
  expect(await entries()).toEqual([
    [2, null, null],
    [1, 4, '[1]'],
    [3, 0, null],
  ]);
  await POSMContext.PosmClearData(visit);
  expect((await entries()).flatMap(([, ...values]) => values)).toEqual(Array(6).fill(null));
});

test('values, notes and clearing', async () => {
  await Insert(displayTarget, [{ shopId: 5, productId: 77, displayLast: 3, defaultValue: 0 }]);
  const [second, first] = await list();
  await POSMContext.PosmUpdate({ id: second?.id ?? 0, posmNote: 'null' });
  expect((await list())[0]?.posmNote).toBe('');
  await POSMContext.PosmNote(visit, 'ghi chú');
  await POSMContext.PosmUpdate({ id: second?.id ?? 0, displayValue: 5 });
  const entries = async () => (await list()).map(({ displayValue, posmNote }) => [displayValue, posmNote]);
  await POSMContext.PosmClearData(visit, 2);
  expect(await entries()).toEqual([
    [5, 'ghi chú'],
    [first?.displayValue, 'ghi chú'],
    [null, null],
    [3, 'ghi chú'],
  ]);
  await POSMContext.PosmClearData(visit, null);
  expect((await entries()).map(([value]) => value)).toEqual([5, first?.displayValue, null, null]);
  await POSMContext.PosmClearData(visit);
  expect((await entries()).map(([value]) => value)).toEqual([null, null, null, null]);
});

test('the report needs a count, and the material of what is displayed', async () => {
  const checks = async (shopId: number) =>
    (await POSMContext.ShowResult({ ...visit, shopId })).map(({ countInput, code, productId }) => [
      countInput,
      code,
      productId,
    ]);
  expect(await checks(7)).toEqual([
    [0, 0, undefined],
    [0, 1, undefined],
  ]);
  expect(await checks(5)).toEqual([
    [2, 0, undefined],
    [1, 1, 3],
  ]);
});

test('kinds of material', async () => {
  expect(await POSMContext.PosmInGuid(1)).toMatchObject([{ productId: 1, posmId: 2, posmName: 'Kệ', Guid: 1 }]);
  expect((await POSMContext.PosmOutGuid(1)).map(({ posmId }) => posmId)).toEqual([1, 3]);
  expect(await POSMContext.GetListPosm()).toHaveLength(3);
  expect(await POSMContext.PosmGroup()).toEqual([{ groupName: 'A' }, { groupName: 'B' }]);
});

test('installed material is counted by kind and summed by group', async () => {
  const install = async (counts: number[]) => {
    const kinds = await POSMContext.GetList(visit);
    await Promise.all(counts.map((posmValue, index) => POSMContext.SaveItem({ ...kinds[index], posmValue })));
  };
  await install([7, 4, -3]);
  await POSMContext.UpdateNote(visit, 'xong');
  await install([2, 4, 3]);
  expect(await POSMContext.GetList(visit)).toMatchObject([
    { itemId: 1, posmValue: 2, posmNote: 'xong', shopId: 5, reportDate: 20270101, totalRow: 0 },
    { itemId: 2, posmValue: 4 },
    { itemId: 3, posmValue: 3 },
  ]);
  await install([2, 4, -3]);
  expect(await POSMContext.taskDone(visit)).toEqual([
    { groupName: 'Tổng đã lắp', totalInput: 6 },
    { groupName: 'A', totalInput: 2 },
    { groupName: 'B', totalInput: 4 },
  ]);
  expect(await POSMContext.taskDone({ shopId: 6 })).toEqual([{ groupName: 'Tổng đã lắp', totalInput: 0 }]);
});

test('a note can be saved before the first count, and a count during the send keeps the report open', async () => {
  await POSMContext.UpdateNote(visit, 'thiếu thang');
  const [first, second] = await POSMContext.GetList(visit);
  expect([first?.posmNote, second?.posmNote]).toEqual(['thiếu thang', 'thiếu thang']);
  answer.mockImplementationOnce(async () => {
    await POSMContext.SaveItem({ ...second, posmValue: 8 });
    return { statusId: 200, messager: 'Đã gửi' };
  });
  const isSent: boolean[] = [];
  for (const _ of [1, 2]) {
    await POSMContext.UploadReport(visit, () => undefined);
    isSent.push(await POSMContext.isInstallationSent(visit));
  }
  expect(isSent).toEqual([false, true]);
  const rows: object[] = JSON.parse(sent.at(-1)?.jsonData ?? '');
  expect(rows).toMatchObject(Array(2).fill({ posmNote: 'thiếu thang' }));
});

const ofDay = { shopId: 5, reportDate: 20270101 };
test.each<Keystrokes>([
  ['SaveItem', (posmValue) => POSMContext.SaveItem({ ...ofDay, itemId: 1, posmValue }), 'posmResult.posmValue'],
  ['PosmUpdate', (displayValue) => POSMContext.PosmUpdate({ id: 1, displayValue }), 'posmByShop.displayValue'],
])('%s keeps the last of fast keystrokes', async (...operation) => {
  await Insert(posmByShop, [{ ...ofDay, productId: 1 }]);
  expect(await typeFast(operation)).toEqual(['19']);
});

test('a send contains all products of the day, even those that another report has sent', async () => {
  const callback = jest.fn();
  await POSMContext.PosmUpload(visit, callback);
  await POSMContext.PosmTargetGroup(visit);
  for (const reportId of [12, 13]) await POSMContext.PosmUpload({ ...visit, reportId }, callback);
  expect(sent.map(({ jsonData }) => ids(JSON.parse(jsonData)))).toEqual([
    [1, 2, 3],
    [1, 2, 3],
  ]);
  expect(callback.mock.calls).toEqual([
    [{ statusId: 500, messager: 'Không có dữ liệu báo cáo' }],
    [{ statusId: 200, messager: 'Đã gửi' }],
    [{ statusId: 200, messager: 'Đã gửi' }],
  ]);
});

test.each(['PosmUpload', 'UploadReport'] as const)('a refusal of %s shows in red and marks nothing', async (name) => {
  await Insert(posmResult, [{ shopId: 5, reportDate: 20270101, itemId: 1, posmValue: 2 }]);
  await Insert(posmByShop, [{ shopId: 5, reportDate: 20270101, productId: 1 }]);
  const marked = async () =>
    (
      await query(
        'SELECT upload FROM posmResult WHERE upload = 1 UNION ALL SELECT upload FROM posmByShop WHERE upload = 1',
      )
    ).length;
  const callback = jest.fn();
  answer.mockResolvedValueOnce({ statusId: 400, messager: 'Quá hạn' });
  await POSMContext[name](visit, callback);
  expect(ToastError).toHaveBeenCalledWith('Quá hạn');
  expect([callback, ToastSuccess].map((heard) => jest.mocked(heard).mock.calls.length)).toEqual([0, 0]);
  expect(await marked()).toBe(0);
  await POSMContext[name](visit, callback);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(await marked()).toBe(1);
});
