import { act, renderHook, waitFor } from '@testing-library/react-native';
import { alertError, alertWarning, MessageInfo, optionConfirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { hasUnsaved } from '@/core/view/unsaved';
import { fakeNetwork } from '@/platform/network/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { dealer } from '@/storage/tables';
import { newOrderNo } from '../orders/entry';
import { useOrder } from './useOrder';

jest.mock('@/core/overlay/toasts');
jest.mock('@/core/overlay/dialogs');

/** The products whose lines arrived. */
let arrived: number[] = [];
/** The products that the server refuses, and those whose answer is lost. */
let refused: number[] = [];
let lost: number[] = [];

beforeEach(async () => {
  jest.clearAllMocks();
  eraseDatabases();
  await UpGradeDB();
  await Insert(dealer, [{ dealerId: 7, dealerName: 'Miền Nam' }]);
  arrived = [];
  lost = [];
  globalThis.fetch = async (address, options) => {
    if (String(address).includes('sellin/list')) {
      const order = (id: number) => ({ orderNo: newOrderNo(), productName: `TIVI-${id}`, quantityValue: id });
      return Response.json({ statusId: 200, data: arrived.map(order) });
    }
    const [{ ProductId, DealerId }] = JSON.parse(JSON.parse(String(options?.body)).Details);
    arrived.push(ProductId);
    if (lost.includes(ProductId)) throw new Error('offline');
    const status = refused.includes(ProductId) || DealerId !== 7 ? 400 : 200;
    return Response.json({ status, messeger: `${status}` });
  };
});

const lines = [1, 2, 3].map((id) => ({ id, name: `Tivi ${id}`, quantityValue: id }));

async function entered(isMultiProduct = 1) {
  const { result } = await renderHook(() => useOrder({ isMultiProduct }, jest.fn()));
  await waitFor(() => expect(result.current.order.dealer?.id).toBe(7));
  const order = { store: { id: 5, name: 'Sorami' }, dealer: { id: 1, name: 'Sài Gòn' }, lines, notes: 'gấp' };
  await act(async () => result.current.held.edit(order));
  return result;
}

test('a refused line stays in the order, and the next time only that one is sent', async () => {
  refused = [2];
  const result = await entered();
  await act(async () => {
    await Promise.all([result.current.send(), result.current.send()]);
  });
  expect(arrived).toEqual([1, 2, 3]);
  expect(result.current.order).toMatchObject({ lines: [lines[1]], notes: 'gấp' });
  expect(ToastError).toHaveBeenCalledWith('Các sản phẩm : Tivi 2,  gửi bị lỗi', 'Thông báo', 'top');

  refused = [];
  await act(() => result.current.send());
  expect(arrived).toEqual([1, 2, 3, 2]);
  expect(result.current.order).toMatchObject({ store: { id: 5 }, lines: [], notes: '' });
  expect(ToastSuccess).toHaveBeenCalledWith('Đã gửi các sản phẩm', 'Đã gửi', 'top');
  expect(hasUnsaved()).toBe(false);
});

test('without a network the order stays as it is, and the user is told once', async () => {
  const result = await entered();
  fakeNetwork.set({ connected: false });
  await act(() => result.current.send());
  fakeNetwork.set({ connected: true });
  expect([arrived, result.current.order.lines]).toEqual([[], lines]);
  expect(MessageInfo).toHaveBeenCalledTimes(1);
  expect(alertError).not.toHaveBeenCalled();
  expect(hasUnsaved()).toBe(true);
});

test.each([false, true])('a line that got no answer is not sent twice; the order entered anew: %s', async (isAnew) => {
  refused = [1];
  lost = [2];
  jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());
  jest.spyOn(console, 'log').mockReturnValue();
  const first = await entered();
  await act(() => first.current.send());
  expect(first.current.order.lines).toEqual([lines[0], lines[1]]);
  // The refused line did not become an order.
  arrived = [2, 3];
  refused = [];
  const result = isAnew ? await entered() : first;
  await act(() => result.current.send());
  // If the user enters a line again that was reported as sent, it is a new one.
  expect([arrived, result.current.order.lines]).toEqual([[2, 3, 1, ...(isAnew ? [3] : [])], []]);
  expect(optionConfirm).toHaveBeenCalledTimes(1);
});

test.each([0, 1])(
  'a line that was corrected after it arrived stays, and is reported neither as sent nor as failed; several: %i',
  async (isMultiProduct) => {
    [refused, lost] = [[], [2]];
    jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());
    jest.spyOn(console, 'log').mockReturnValue();
    const result = await entered(isMultiProduct);
    const line = { ...lines[1], categoryId: 3, priceValue: 20_000 };
    const corrected = { ...line, quantityValue: 9 };
    await act(async () => result.current.held.edit({ lines: [line] }));
    await act(() => result.current.send());
    await act(async () => result.current.held.edit({ lines: [corrected] }));
    jest.clearAllMocks();
    await act(() => result.current.send());
    expect([arrived, result.current.order.lines]).toEqual([[2], [corrected]]);
    expect(alertWarning).toHaveBeenCalledTimes(1);
    expect([ToastError, ToastSuccess].map((told) => jest.mocked(told).mock.calls)).toEqual([[], []]);
  },
);
