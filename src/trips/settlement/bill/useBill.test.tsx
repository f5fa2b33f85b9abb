import { act, renderHook, waitFor } from '@testing-library/react-native';
import { confirm } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { GetDataTripBillsDetail, SaveNextBill } from '@/storage/trips/trips';
import type { TripBillDetail, TripCostRecord } from '../bills';
import { useBill } from './useBill';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/trips/trips');

const cost: TripCostRecord = { itemId: 1, costs: 500_000, nextCosts: 0, costVAT: 0, note: null };
const tab = { ref_Name: 'hotelCosts', nameVN: 'Khách sạn' } as const;
const detail = { detailId: 5, isCanEdit: 1 } as TripBillDetail;
const plan = { document: { detail, month: { year: 2027, month: 3 } }, tab, cost };

test.each([
  ['has carried them over', 100_000, 500_000, 1],
  ['has not', 0, 600_000, 0],
])('after a lost answer costs are claimed once, where the server %s', async (_, nextCosts, costs, calls) => {
  eraseDatabases();
  await UpGradeDB();
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(SaveNextBill).mockResolvedValue({ isAccepted: false, isLost: true, text: '' });
  const hotelCosts = JSON.stringify([{ ...cost, nextCosts }]);
  jest.mocked(GetDataTripBillsDetail).mockResolvedValue({ ...detail, hotelCosts });
  const run = async (task: () => Promise<unknown>) => void (await task());
  const { result } = await renderHook(() => useBill({ ...plan, run }));
  await waitFor(() => expect(result.current.entry).toBeDefined());

  await act(async () => result.current.writeCosts('600000'));
  const done = jest.fn();
  const parts = { costs: 500_000, nextCosts: 100_000 };
  await act(() => result.current.carryOver(parts, 'Chờ hoá đơn', () => undefined, done));
  expect(result.current.entry).toMatchObject({ costs, nextCosts });
  expect(done).toHaveBeenCalledTimes(calls);
});
