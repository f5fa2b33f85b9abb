import { firstStop } from '@/core/checks/checks';
import type { PhotoInfo } from '@/core/state/types';
import { device } from '@/platform/device';
import type { POPOrder } from '@/storage/materials/materials';
import { deliveryChecks, entryFault } from './delivery';
import { fieldsOf, receiptChecks, stateOf, tabsOf } from './followed';
import { askedIn, type Line, linesIn } from './line';

const order = (orderStatus: string) => ({ orderStatus }) as POPOrder;
const poster = { POPName: 'Áp phích', QuantityDamaged: 0, QuantityPickup: 5 };

test.each<[string, Line[], string | undefined]>([
  ['all is counted', [poster, { ...poster, QuantityDamaged: 5 }], undefined],
  ['damage is missing', [poster, { POPName: 'Kệ', QuantityDamaged: '' }], 'Kệ - Số lượng hư hỏng không được để trống'],
  [
    'the receipt is missing',
    [{ ...poster, QuantityPickup: null }],
    'Áp phích - Số lượng nhận được không được để trống',
  ],
  [
    'more is damaged than came',
    [{ ...poster, QuantityDamaged: 6 }],
    'Áp phích - Số lượng hư hỏng không được lớn hơn số lượng nhận được',
  ],
])('a delivery when %s', async (_, lines, text) => {
  expect((await firstStop(deliveryChecks, lines))?.text).toBe(text);
});

test('lines are read with either spelling of their members', () => {
  const content = '[{"popId":1,"popName":"Kệ","quantity":5},{"POPId":2,"POPName":"Bục","Image":null}]';
  expect(linesIn(content)).toMatchObject([
    { POPId: 1, POPName: 'Kệ', Quantity: 5 },
    { POPId: 2, POPName: 'Bục', Image: null },
  ]);
});

test.each<[keyof Line, Line, boolean]>([
  ['UserInput', { UserInput: 10, Quantity: 10 }, false],
  ['UserInput', { UserInput: 11, Quantity: 10 }, true],
  ['QuantityDamaged', { QuantityDamaged: 2 }, false],
  ['QuantityDamaged', { QuantityDamaged: 2, QuantityPickup: 1 }, true],
  ['QuantityPickup', { QuantityDamaged: 2, QuantityPickup: 1 }, false],
])('an entry of %s in %j is refused: %s', (name, line, isRefused) => {
  expect(!!entryFault(line, name)).toBe(isRefused);
});

test('orders that tell their status in words have a tab for each', () => {
  const waiting = order('Trạng thái: Đơn hàng chờ xác nhận');
  const again = order('Trạng thái: Đơn hàng chờ xác nhận lại');
  const done = order('Đơn hàng thành công');
  const tabs = () => tabsOf([done, again, waiting]).map(({ title, orders }) => [title, orders]);
  const ascending = [
    ['Chờ xác nhận', [again, waiting]],
    ['Chờ xác nhận lại', [again]],
    ['Thành công', [done]],
  ];
  const { os } = device;
  Object.assign(device, { os: 'ios' });
  expect(tabs()).toEqual(ascending);
  Object.assign(device, { os: 'android' });
  expect(tabs()).toEqual(ascending.toReversed());
  Object.assign(device, { os });
});

test.each([
  ['Đơn hàng đang vận chuyển', ['QuantityDamaged', 'QuantityPickup']],
  ['Đơn hàng chờ xác nhận', ['UserInput']],
  ['Đơn hàng thành công', []],
  ['Đơn hàng đã huỷ', ['QuantityDamaged', 'QuantityPickup']],
])('%s: %j can be entered', (status, open) => {
  const fields = fieldsOf(stateOf(order(status)));
  expect(fields.filter(({ isOpen }) => isOpen).map(({ name }) => name)).toEqual(open);
});

const photos = [{} as PhotoInfo];
test.each([
  ['no line', { lines: [], photos }, 'Không có danh sách POP để xác nhận.'],
  ['nothing counted', { lines: [poster, {}], photos }, 'Nhập số lượng nhận.'],
  ['no damage counted', { lines: [{ ...poster, QuantityDamaged: null }], photos }, 'Nhập số lượng hư hỏng.'],
  ['no photo', { lines: [poster], photos: [] }, 'Bạn đã nhập số lượng hư hỏng vui lòng chụp hình.'],
  ['everything', { lines: [poster], photos }, undefined],
])('a receipt with %s', async (_, facts, text) => {
  expect((await firstStop(receiptChecks, { orderNo: '7', ...facts }))?.text).toBe(text);
});

test('orders with the same lines are equal, whatever was chosen first', () => {
  const lines = [1, 2].map((POPId) => ({ POPId, POPName: 'Kệ', UserInput: 3 }));
  expect(askedIn([...lines].reverse())).toEqual(askedIn(lines));
});
