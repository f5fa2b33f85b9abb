import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { confirm, optionConfirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { configureStore } from '@/core/state/store';
import { UpGradeDB } from '@/storage/database';
import type { ShareEntry } from './shareRequests';
import { useShareForm } from './useShareForm';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const brand = { competitorId: 1, competitorName: 'Jotha' };
const categories = ['Tivi', 'Loa', 'Tủ'].map((categoryName, index) => ({ categoryId: index + 1, categoryName }));

test('a number without an answer is not entered twice, and a filled form asks before it closes', async () => {
  await UpGradeDB();
  const kept: ShareEntry[] = [];
  let isOnline = false;
  jest.spyOn(console, 'log').mockReturnValue();
  globalThis.fetch = async (address, options) => {
    const body = JSON.parse(JSON.parse(String(options?.body)));
    if (String(address).includes('getinstoreshare')) {
      const listByMonth = kept.map((entry) => ({ ...entry, quantity: entry.quantityValue }));
      return Response.json({ data: [{ listByMonth, listCategory: categories, listCompetitor: [brand] }] });
    }
    if (isOnline || body.categoryId < 3) kept.push(body);
    if (!isOnline && body.categoryId > 1) throw new Error('offline');
    return Response.json({ status: 200 });
  };
  const close = jest.fn();
  const store = configureStore();
  const { result } = await renderHook(() => useShareForm({ rows: [], brands: [], categories }, close), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => result.current.change({ brand, quantities: { 1: 5, 2: 5, 3: 5 }, categories }));
  jest.mocked(confirm).mockResolvedValue(false);
  await act(() => result.current.leave());
  expect([close.mock.calls.length, jest.mocked(confirm).mock.calls.length]).toEqual([0, 1]);

  await act(() => result.current.send());
  expect(result.current.form.categories).toEqual(categories.slice(1));
  expect(ToastError).toHaveBeenCalledWith('Các sản phẩm : Loa, Tủ,  gửi bị lỗi', 'Thông báo');
  isOnline = true;
  // The next day.
  await act(async () => void store.dispatch({ type: 'SELECT_SHOP', shopinfo: { auditDate: 20270102 } }));
  jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());
  await act(() => result.current.send());
  expect(kept.map(({ categoryName }) => categoryName)).toEqual(['Tivi', 'Loa', 'Tủ']);
  expect([close.mock.calls.length, result.current.form.categories]).toEqual([1, []]);
});
