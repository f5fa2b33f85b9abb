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

const categories = ['Tivi', 'Loa'].map((categoryName, place) => ({ categoryId: place + 1, categoryName }));

test('a number whose answer was lost is looked for before it goes again, and a filled form asks before it closes', async () => {
  await UpGradeDB();
  const kept: ShareEntry[] = [];
  let isOnline = false;
  jest.spyOn(console, 'log').mockReturnValue();
  globalThis.fetch = async (address, options) => {
    const body = JSON.parse(JSON.parse(String(options?.body)));
    if (String(address).includes('getinstoreshare')) {
      const listByMonth = kept.map((entry) => ({ ...entry, quantity: entry.quantityValue }));
      return Response.json({ statusId: 200, data: [{ listByMonth }] });
    }
    kept.push(body);
    if (!isOnline && body.categoryId === 2) throw new Error('offline');
    return Response.json({ status: 200 });
  };
  const close = jest.fn();
  const { result } = await renderHook(() => useShareForm({ rows: [], brands: [], categories }, close), {
    wrapper: ({ children }) => <Provider store={configureStore()}>{children}</Provider>,
  });
  const [first, second] = categories as [(typeof categories)[0], (typeof categories)[0]];
  await act(async () => {
    result.current.change({
      brand: { competitorId: 1, competitorName: 'Jotha' },
      quantities: { 1: 4, 2: 5 },
      categories,
    });
  });
  jest.mocked(confirm).mockResolvedValue(false);
  await act(() => result.current.leave());
  expect([close.mock.calls.length, jest.mocked(confirm).mock.calls.length]).toEqual([0, 1]);

  await act(() => result.current.send());
  expect(result.current.form.categories).toEqual([second]);
  expect(ToastError).toHaveBeenCalledWith('Các sản phẩm : Loa,  gửi bị lỗi', 'Thông báo');
  isOnline = true;
  jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());
  await act(() => result.current.send());
  expect(kept.map(({ categoryName }) => categoryName)).toEqual([first.categoryName, second.categoryName]);
  expect([close.mock.calls.length, result.current.form.categories]).toEqual([1, []]);
});
