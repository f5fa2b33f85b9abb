import { act, renderHook, waitFor } from '@testing-library/react-native';
import { confirm } from '@/core/overlay/dialogs';
import { UpGradeDB } from '@/storage/database';
import type { SellInOrder } from '@/storage/sellIn/orders';
import { useOrders } from './useOrders';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

test.each([
  ['an acceptance', async () => Response.json({ statusId: 200 }), 2],
  ['a refusal', async () => Response.json({ statusId: 400 }), 1],
  ['a lost answer', () => Promise.reject(new Error('offline')), 2],
])('after %s the orders are as the server has them', async (_, answer, loads) => {
  await UpGradeDB();
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(confirm).mockResolvedValue(true);
  globalThis.fetch = answer;
  const load = jest.fn(async (): Promise<SellInOrder[]> => []);
  const { result } = await renderHook(() => useOrders({ load }));
  await waitFor(() => expect(result.current.data).toBeDefined());
  await act(async () => result.current.remove([1]));
  await waitFor(() => expect(result.current.busy).toBe(false));
  expect(load).toHaveBeenCalledTimes(loads);
});
