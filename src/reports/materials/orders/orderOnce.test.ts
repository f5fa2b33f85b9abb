import { confirm } from '@/core/overlay/dialogs';
import { UpGradeDB } from '@/storage/database';
import type { POPOrder } from '@/storage/materials/materials';
import { orderOnce } from './orderOnce';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

test('an order without an answer goes again only when it has not arrived, also after the application has ended', async () => {
  await UpGradeDB();
  jest.mocked(confirm).mockResolvedValue(false);
  const lines = [
    { popId: 2, popName: 'Kệ', UserInput: '3' },
    { popId: 1, popName: 'Cờ', UserInput: '' },
  ];
  const orders: Partial<POPOrder>[] = [{ content: '[{"POPId":2,"UserInput":3}]' }];
  const load = async () => orders as POPOrder[];
  const send = jest.fn();
  const press = () => orderOnce(lines, load, send);
  // What was ordered before is no reason to ask after a refusal.
  send.mockResolvedValue(false);
  expect([await press(), await press(), send.mock.calls.length]).toEqual([false, false, 2]);

  orders.pop();
  send.mockResolvedValue(undefined);
  expect([await press(), await press(), send.mock.calls.length]).toEqual([false, false, 4]);
  await new Promise((leaves) => {
    send.mockImplementation(() => new Promise(leaves));
    void press();
  });
  orders.push({ content: '[{"POPId":2,"UserInput":3}]' });
  expect([await press(), send.mock.calls.length]).toEqual([true, 5]);
  expect(confirm).toHaveBeenCalledTimes(1);
});
