import { renderHook } from '@testing-library/react-native';
import { confirm } from '@/core/overlay/dialogs';
import type { POPOrder } from '@/storage/materials/materials';
import { useOrderOnce } from './useOrderOnce';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

test('an order goes again after a lost answer only when it has not arrived', async () => {
  jest.mocked(confirm).mockResolvedValue(false);
  const lines = [
    { popId: 2, popName: 'Kệ', UserInput: '3' },
    { popId: 1, popName: 'Cờ', UserInput: '' },
  ];
  const orders: Partial<POPOrder>[] = [{ content: '[{"POPId":2,"UserInput":4}]' }];
  const { result } = await renderHook(() => useOrderOnce(async () => orders as POPOrder[]));
  const send = jest.fn().mockResolvedValueOnce(false).mockResolvedValueOnce(undefined).mockResolvedValueOnce(undefined);
  const press = () => result.current(lines, send);
  expect([await press(), await press(), await press(), send.mock.calls.length]).toEqual([false, false, false, 3]);
  orders.push({ content: '[{"POPId":2,"UserInput":3}]' });
  expect([await press(), send.mock.calls.length]).toEqual([true, 3]);
  expect(confirm).toHaveBeenCalledTimes(1);
});
