import { act, renderHook, waitFor } from '@testing-library/react-native';
import { confirm, MessageInfo } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { GetDataTripBillsDetail, SaveNextBill, SendInvoice } from '@/storage/trips/trips';
import type { TripBillDetail, TripCostRecord } from '../bills';
import { useBill } from './useBill';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/trips/trips');

const cost: TripCostRecord = { itemId: 1, costs: 500_000, nextCosts: 0, costVAT: 0, note: null };
const tab = { ref_Name: 'hotelCosts', nameVN: 'Khách sạn' } as const;
const detail = { detailId: 5, isCanEdit: 1 } as TripBillDetail;
const plan = { document: { detail, month: { year: 2027, month: 3 } }, tab, cost };
const lost = { isAccepted: false, isLost: true, text: 'no answer' };

/** The costs as they are open, with another amount typed, where every answer is lost. */
async function openBill() {
  eraseDatabases();
  await UpGradeDB();
  jest.mocked(MessageInfo).mockClear();
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(SaveNextBill).mockReset().mockResolvedValue(lost);
  jest.mocked(SendInvoice).mockReset().mockResolvedValue(lost);
  const run = async (task: () => Promise<unknown>) => void (await task().catch(() => undefined));
  const { result } = await renderHook(() => useBill({ ...plan, run }));
  await waitFor(() => expect(result.current.entry).toBeDefined());
  await act(async () => result.current.writeCosts('600000'));
  return result;
}
/** What the server has of them by now; nothing when it does not tell. */
const answerLook = (now?: Partial<TripCostRecord>) => {
  const look = jest.mocked(GetDataTripBillsDetail).mockReset();
  if (now) look.mockResolvedValue({ ...detail, hotelCosts: JSON.stringify([{ ...cost, ...now }]) });
  else look.mockRejectedValue(new Error('no list'));
};
const done = 'Cập nhật thông tin Khách sạn thành công';

const parts = { costs: 500_000, nextCosts: 100_000 };
test.each<[string, Partial<TripCostRecord> | undefined, string, object]>([
  ['has carried them over', { nextCosts: '100000' }, done, parts],
  ['has, and keeps their sum', { costs: 600_000, nextCosts: 100_000 }, done, parts],
  ['has not', {}, 'Xảy ra lỗi khi chuyển kỳ sau Khách sạn\nno answer', { costs: 600_000, nextCosts: 0 }],
  ['has something else', { note: 'Chờ' }, 'no answer', { costs: 600_000, nextCosts: 0 }],
  ['does not tell', undefined, 'no answer', { costs: 600_000, nextCosts: 0 }],
])('after a lost answer costs are claimed once, where the server %s', async (_, now, told, shown) => {
  const bill = await openBill();
  answerLook(now);
  const onDone = jest.fn();
  const carryOver = () => act(() => bill.current.carryOver(parts, 'Chờ hoá đơn', () => undefined, onDone));
  await carryOver();
  expect(MessageInfo).toHaveBeenLastCalledWith(told);
  expect(bill.current.entry).toMatchObject(shown);
  expect(onDone).toHaveBeenCalledTimes(told === done ? 1 : 0);
  if (told !== 'no answer') return;

  // As long as nobody knows, nothing goes again.
  await carryOver();
  answerLook(parts);
  await carryOver();
  expect(MessageInfo).toHaveBeenLastCalledWith(done);
  expect(SaveNextBill).toHaveBeenCalledTimes(1);
});

test.each([
  ['as it was sent', { costs: '600000', note: '' }, done, false],
  ['not at all', {}, 'Xảy ra lỗi khi cập nhật thông tin Khách sạn\nno answer', true],
  ['in its own way', { costs: 599_000 }, 'no answer', true],
])('after a lost answer the server has an entry %s', async (_, now, told, isUnsent) => {
  const bill = await openBill();
  answerLook(now);
  await act(() => bill.current.save());
  expect(MessageInfo).toHaveBeenLastCalledWith(told);
  expect(bill.current.isUnsent).toBe(isUnsent);
});
