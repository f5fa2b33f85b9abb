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

const run = async (task: () => Promise<unknown>) => void (await task().catch(() => undefined));
async function openBill(more: Partial<TripCostRecord> = {}) {
  const bill = await renderHook(() => useBill({ ...plan, cost: { ...cost, ...more }, run }));
  await waitFor(() => expect(bill.result.current.entry).toBeDefined());
  return bill;
}
/** The server returns the costs with these values. Without values, the request fails. */
const answerLook = (now?: Partial<TripCostRecord>) => {
  const look = jest.mocked(GetDataTripBillsDetail).mockReset();
  if (now) look.mockResolvedValue({ ...detail, hotelCosts: JSON.stringify([{ ...cost, ...now }]) });
  else look.mockRejectedValue(new Error('no list'));
};
const typed = '600000';

// No send gets an answer.
beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
  jest.mocked(MessageInfo).mockClear();
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(SaveNextBill).mockReset().mockResolvedValue(lost);
  jest.mocked(SendInvoice).mockReset().mockResolvedValue(lost);
});

const parts = { costs: 500_000, nextCosts: 100_000 };
const has = 'Hệ thống đã có: Khách sạn chuyển kỳ sau (100,000)';
const carry = async ({ result }: Awaited<ReturnType<typeof openBill>>, wanted = parts) => {
  const done = jest.fn();
  await act(() => result.current.carryOver(wanted, 'Chờ hoá đơn', () => undefined, done));
  return done.mock.calls.length;
};

test.each<[string, Partial<TripCostRecord>, object, number]>([
  ['has them', { costs: '500000', nextCosts: '100000' }, parts, 1],
  ['does not have them', {}, { costs: 600_000, nextCosts: 0 }, 0],
])('costs are carried over, no answer comes, and the server %s', async (_, now, shown, done) => {
  const bill = await openBill();
  await act(async () => bill.result.current.writeCosts(typed));
  answerLook(now);
  expect(await carry(bill)).toBe(done);
  expect(MessageInfo).toHaveBeenLastCalledWith(done ? has : 'Xảy ra lỗi khi chuyển kỳ sau Khách sạn\nno answer');
  const { costs, nextCosts } = bill.result.current.entry ?? {};
  expect({ costs: Number(costs), nextCosts: Number(nextCosts) }).toEqual(shown);
});

test('costs that were carried over without an answer count once, even if the bill is opened again', async () => {
  const before = await openBill();
  await act(async () => before.result.current.writeCosts(typed));
  answerLook();
  await carry(before);
  await before.unmount();

  const bill = await openBill(parts);
  expect(bill.result.current.entry).toMatchObject(parts);
  expect(bill.result.current.isUnsent).toBe(false);
  answerLook(parts);
  // The user now carries over another part. They are told what the server has, and can still send the new part.
  expect(await carry(bill, { costs: 400_000, nextCosts: 200_000 })).toBe(0);
  expect(MessageInfo).toHaveBeenLastCalledWith(has);
  expect(SaveNextBill).toHaveBeenCalledTimes(1);
});

test.each([
  ['as it was sent', { costs: typed, note: '' }, 'Cập nhật thông tin Khách sạn thành công', false],
  ['in another way', { costs: 599_000 }, 'Xảy ra lỗi khi cập nhật thông tin Khách sạn\nno answer', true],
  ['or not, which nobody knows', undefined, 'Xảy ra lỗi khi cập nhật thông tin Khách sạn\nno answer', true],
])('after a send without an answer, the server has the entry %s', async (_, now, told, isUnsent) => {
  const { result } = await openBill();
  await act(async () => result.current.writeCosts(typed));
  answerLook(now);
  await act(() => result.current.save());
  expect(MessageInfo).toHaveBeenLastCalledWith(told);
  expect(result.current.isUnsent).toBe(isUnsent);
});

test('a correction after a save without an answer is kept, even if the bill is opened again', async () => {
  const bill = await openBill();
  await act(async () => bill.result.current.writeCosts('700000'));
  answerLook();
  await act(() => bill.result.current.save());
  await act(async () => bill.result.current.writeCosts(typed));
  // The correction does not arrive either.
  await act(() => bill.result.current.save());
  await bill.unmount();
  const again = await openBill({ costs: 700_000 });
  expect([again.result.current.entry?.costs, again.result.current.isUnsent]).toEqual([600_000, true]);
});

test('costs that the user decided not to send give way to those of the server', async () => {
  const bill = await openBill();
  await act(async () => bill.result.current.writeCosts(typed));
  jest.mocked(confirm).mockResolvedValueOnce(false);
  await act(() => bill.result.current.save());
  await act(async () => bill.result.current.writeCosts('700000'));
  await bill.unmount();
  const again = await openBill({ costs: 600_000 });
  expect([again.result.current.entry?.costs, again.result.current.isUnsent]).toEqual([600_000, false]);
});
