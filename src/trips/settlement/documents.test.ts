import { type BusinessTripRow, GetDataTripBills, GetDataTripBillsDetail } from '@/storage/trips/trips';
import { documentOf } from './documents';

jest.mock('@/storage/trips/trips');

const trip = { workingScheduleId: 7, fromDate: 20261231, toDate: 20270102 } as BusinessTripRow;

test.each([12, 1, undefined])('the bills of a trip over New Year are found in month %s', async (settledIn) => {
  jest.mocked(GetDataTripBills).mockImplementation(async (_, month) => ({
    dataDefault: undefined,
    dataDetail: month === settledIn ? [{ workingScheduleId: 7, detailId: 5 }] : [],
  }));
  jest.mocked(GetDataTripBillsDetail).mockResolvedValue({ detailId: 5 });
  const found = documentOf(trip);
  if (settledIn) expect((await found).month).toEqual({ year: settledIn === 12 ? 2026 : 2027, month: settledIn });
  else await expect(found).rejects.toThrow('Chuyến đi chưa có trong quyết toán tháng 1/2027');
});
