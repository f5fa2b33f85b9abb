import { act, renderHook, waitFor } from '@testing-library/react-native';
import { optionConfirm } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { type SaleData, useOnlineSale } from './useOnlineSale';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const product = { id: 5, productId: 5, name: 'Tivi 5', productCode: 'T5' };
const data = { products: { category: [], segment: [], subSegment: [], product: [product] }, questions: [] };
const corrected = { id: 7, productId: 5, contactName: 'Trần Thị Bình' };

async function open(base?: SaleData['base']) {
  const { result, unmount } = await renderHook(() =>
    useOnlineSale({ ...data, base, isRemembered: false } as object as SaleData, 5, jest.fn()),
  );
  return {
    unmount,
    customer: (name: string) => waitFor(() => expect(result.current.entry.contactName).toBe(name)),
    type: (contactName: string, imeI1 = '') => act(async () => result.current.edit({ contactName, imeI1 })),
    send: () => act(() => result.current.send()),
  };
}

test('after a correction the form starts a new sale, which is still there if it is left unsent', async () => {
  eraseDatabases();
  await UpGradeDB();
  globalThis.fetch = async () => Response.json({ status: 200, messeger: 'Đã lưu' });
  const first = await open(corrected);
  await first.send();
  await first.customer('');
  await first.type('Nguyễn Văn An');
  await first.unmount();

  const again = await open(corrected);
  await again.customer('Trần Thị Bình');
  await again.unmount();
  await (await open()).customer('Nguyễn Văn An');
});

test('a sale whose answer was lost is looked for on the day on which it was sent', async () => {
  eraseDatabases();
  await UpGradeDB();
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(optionConfirm).mockImplementation((_, __, buttons) => buttons.at(-1)?.action?.());
  const asked: (string | null)[] = [];
  globalThis.fetch = async (_, options) => {
    asked.push(new Headers(options?.headers).get('soDate'));
    throw new TypeError('Failed to fetch');
  };
  const sale = await open({ productId: 5 });
  jest.useFakeTimers({ now: new Date(2027, 0, 1, 23, 59), doNotFake: ['setTimeout', 'setImmediate', 'nextTick'] });
  await sale.send();
  jest.setSystemTime(new Date(2027, 0, 2, 8));
  await sale.send();
  jest.useRealTimers();
  expect(asked).toEqual([null, '20270101']);
});

test('a sale that arrived without an answer is reported as sent, although its serial is known', async () => {
  eraseDatabases();
  await UpGradeDB();
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());
  const sales: object[] = [];
  globalThis.fetch = async (address) => {
    if (String(address).includes('sellouts/byshop')) return Response.json({ statusId: 200, data: sales });
    if (!String(address).includes('sellouts/upload')) return Response.json(sales.map(() => ({ messager: 'Đã bán' })));
    sales.push({ productId: '5', quantity: '1', price: 0 });
    throw new TypeError('Failed to fetch');
  };
  const sale = await open({ productId: 5 });
  await sale.type('Nguyễn Văn An', '1234567890');
  await sale.send();
  await sale.send();
  await sale.customer('');
  expect(sales).toHaveLength(1);
});
