import { firstStop } from '@/core/checks/checks';
import { _competitorId } from '@/editions/config';
import { Insert, UpGradeDB } from '@/storage/database';
import { sellOut } from '@/storage/tables';
import { type EntryFacts, entryIsRight } from './entryRules';
import { type Entry, type Field, type Settings, typed } from './fields';

beforeAll(async () => {
  await UpGradeDB();
  await Insert(sellOut, [{ productId: 5, serial: 'ABC', IMEI2: 'X1', upload: 1 }]);
});

const field = (key: string, more: Partial<Field> = {}): Field => ({
  key,
  kind: 'text',
  name: 'Số máy',
  required: 0,
  limit: null,
  placeholder: '',
  isLocked: false,
  isNumeric: false,
  ...more,
});
const required = { required: 1 };
const other: Entry = { competitorId: _competitorId + 1 };

const stopOf = (fields: Field[], entry: Entry, more: Partial<EntryFacts> = {}) =>
  firstStop([entryIsRight], { fields, entry, settings: {}, photos: 0, ...more });
const told = async (...facts: Parameters<typeof stopOf>) => (await stopOf(...facts))?.text;

const letters = { isCheckCharacters: 1, characterPosition: 3, numCharacters: 1, numDigits: 2 };

test.each<[string | undefined, Field, Entry?, Partial<EntryFacts>?]>([
  ['Ngày báo cáo không được lớn hơn ngày hiện tại!', field('reportDate'), { reportDate: '2999-01-01' }],
  [undefined, field('reportDate'), { reportDate: '2020-01-01' }],
  ['Bạn chưa chọn cửa hàng.', field('shop')],
  [undefined, field('shop'), { sellId: 1, shopId: 5 }],
  ['Bạn chưa chọn sản phẩm bán', field('products')],
  [undefined, field('products'), other],
  [undefined, field('products'), {}, { settings: { isCheckModel: '0' } }],
  ['Tên khách hàng ngắn, nhập ít nhất 5 ký tự', field('customer', { required: 1, limit: 5 }), { customer: 'Bình' }],
  [undefined, field('customer', required)],
  ['Số lượng không hợp lệ', field('quantity', { limit: 10 }), { quantity: 0 }],
  ['Số lượng không hợp lệ, số lượng lớn hơn cho phép 10', field('quantity', { limit: 10 }), { quantity: 11 }],
  ['Số lượng không hợp lệ, số lượng lớn hơn cho phép 0', field('quantity'), { quantity: 1 }],
  ['Giá không được để trống', field('price', required), { price: 'null' }],
  [undefined, field('price', required), other],
  ['Bạn chưa chọn trạng thái đơn hàng', field('statusVerify', required)],
  ['Bạn chưa nhập Email.', field('email', required)],
  ['Định dạng email không chính xác!', field('email', required), { email: 'an@home' }],
  [undefined, field('email'), { email: 'an@home' }],
  ['Số điện thoại không được để trống', field('phone', required)],
  ['Số điện thoại không đúng định dạng', field('address'), { phone: '0123' }],
  ['Số Seri không được để trống', field('serial', { required: 3 })],
  [undefined, field('serial', { required: 2, limit: 5 }), { serial: 'A1' }],
  ['Số máy chưa đúng định dạng, Seri phải đủ 5 ký tự', field('serial', { limit: 5 }), { serial: 'A1' }],
  ['Số máy chưa đúng định dạng, Seri phải đủ 5 ký tự', field('IMEI2', { limit: 5 }), { IMEI2: 'A1' }],
  ['Số máy chưa đúng định dạng, Seri phải có ký tự chữ', field('taxCode', { format: letters }), { taxCode: '123' }],
  [
    'Số máy chưa đúng định dạng, ký tự chữ phải nằm ở vị trí thứ3',
    field('taxCode', { format: letters }),
    { taxCode: '1A2' },
  ],
  [
    'Số máy sai định dạng, yêu cầu : 1 Ký tự chữ cái vị trí đầu tiên và 2 ký tự số',
    field('taxCode', { format: letters }),
    { taxCode: '12A3' },
  ],
  [undefined, field('taxCode', { format: letters }), { taxCode: '12A' }],
  [
    'Số Seri chỉ chứa số và không chứa ký tự hoặc ký tự đặc biệt!',
    field('serial', { required: 2 }),
    { serial: '12', IMEI2: 'AB' },
    { settings: { isOnlyNumber: 1 } },
  ],
  ['2 số serial phải khác nhau!', field('IMEI2', { required: 2 }), { serial: 'new', IMEI2: 'new' }],
  [undefined, field('IMEI2', { required: 2 }), { serial: 'new', IMEI2: 'new' }, { settings: { isMismatched: 1 } }],
  ['Bạn chưa chụp hình ảnh hoá đơn, số lượng cần chụp là 2', field('photo', { required: 1, limit: 2 })],
  ['Số lượng hình ảnh hoá đơn cần chụp không đủ 1/2', field('photo', { required: 1, limit: 2 }), {}, { photos: 1 }],
  [undefined, field('photo', required), {}, { photos: 1 }],
])('%s', async (text, of, entry = {}, more = {}) => {
  expect(await told([of], entry, more)).toBe(text);
});

test('the fields are checked in their order', async () => {
  const fields = [field('address'), field('quantity'), field('price', required)];
  expect(await told(fields, {})).toBe('Số lượng không hợp lệ');
  expect(await stopOf(fields, { phone: '1' })).toMatchObject({
    text: 'Số điện thoại không đúng định dạng',
    at: { field: 'phone' },
  });
  expect(await told([], {})).toBeUndefined();
});

const pair: Settings = { isOtherCheck: 1, checkDuplicate: 1 };

test.each<[string, string | undefined, Entry, Settings?]>([
  ['serial', 'Số Seri này đã tồn tại abc', { serial: 'abc' }],
  ['serial', undefined, { serial: 'abc', sellId: 1 }],
  ['serial', undefined, { serial: 'abc' }, { isCheckIMEI: -1 }],
  ['serial', undefined, { serial: 'abc' }, pair],
  ['IMEI2', 'số Seri new,x1 đã tồn tại ', { serial: 'new', IMEI2: 'x1', productId: 5 }, pair],
  ['IMEI2', undefined, { serial: 'new', IMEI2: 'x1', productId: 5, sellId: 1 }, pair],
  ['serial', 'Đã bán new', { serial: 'new' }, { isCheckIMEISystem: 1 }],
  ['serial', 'Đã bán cả hai', { serial: 'new' }, { isCheckIMEISystem: 1, isDoubleImei: 1 }],
  ['serial', undefined, { serial: 'offline' }, { isCheckIMEISystem: 1 }],
])('the refusal of a sold %s: %s', async (key, text, entry, settings = {}) => {
  jest.spyOn(console, 'log').mockReturnValue();
  globalThis.fetch = async (_, options) => {
    const { WorkDate = 'cả hai' } = JSON.parse(String(options?.body));
    if (WorkDate === 'offline') throw new Error('offline');
    return Response.json([{ messager: `Đã bán ${WorkDate}` }]);
  };
  expect(await told([field(key, { required: 2 })], entry, { settings })).toBe(text);
});

test.each<[string, Partial<Field>, Entry, Settings, string]>([
  ['A1-2 3', { key: 'serial' }, {}, { isOnlyNumber: 1 }, '123'],
  ['A1 23', { key: 'IMEI2' }, {}, { isOnlyNumber: 1 }, 'A123'],
  ['A1 23', { key: 'taxCode', kind: 'template' }, {}, { isOnlyNumber: 1 }, '123'],
  ['090 123', { key: 'phone', kind: 'phone' }, { phone: '09' }, {}, '090123'],
  ['090123456789', { key: 'phone', kind: 'phone' }, { phone: '09' }, {}, '09'],
  ['090123456789', { key: 'phone', kind: 'phone' }, {}, {}, '090123456789'],
  ['a b', { key: 'customer' }, {}, {}, 'a b'],
])('"%s" typed into %j', (text, of, entry, settings, held) => {
  expect(typed(text, field('', of), entry, settings)).toBe(held);
});
