import { type BusinessTripRow, GetDataTripBills, GetDataTripBillsDetail } from '@/storage/trips/trips';
import { dayOf, type TripDay } from '../model/days';
import { type CostTab, costOf, type TripBillDetail, type TripBillRow, type TripBillSummary } from './bills';

export interface Month {
  year: number;
  month: number;
}

/** The bills of a trip, as they are open. */
export interface TripDocument {
  detail: TripBillDetail;
  /** That settles them. */
  month: Month;
  /** Where they were opened: the place of their status among those of the month. */
  tab?: number;
}

export const monthOf = (day: TripDay): Month => ({ year: dayOf(day).year(), month: dayOf(day).month() + 1 });

/** What the trips of a month have cost. */
export const billsOfMonth = async (month: Month) => ({
  month,
  ...(await GetDataTripBills<TripBillSummary, TripBillRow>(month.year, month.month)),
});
export type MonthBills = Awaited<ReturnType<typeof billsOfMonth>>;

/** What may be done with a trip is told among those of its month. */
export async function openBills(row: TripBillRow, month: Month, tab?: number): Promise<TripDocument> {
  const { isCanEdit, isCanNext, isCanCancel, isUsePoint, provinceFrom } = row;
  const detail = await GetDataTripBillsDetail<TripBillDetail>(row.detailId);
  const { isCancelInView = detail.isCancelInView, isCanNextInView = detail.isCanNextInView } = row;
  const rights = { isCanEdit, isCanNext, isCanCancel, isCancelInView, isCanNextInView };
  return { detail: { ...detail, ...rights, isUsePoint, provinceFrom }, month, tab };
}

/** The costs of one kind as the server has them by now. */
export const costNowOf = async ({ detailId }: Pick<TripBillDetail, 'detailId'>, { ref_Name }: CostTab) =>
  costOf(await GetDataTripBillsDetail<TripBillDetail>(detailId), ref_Name);

/** The bills of a trip of the list, which its month's settlement has; throws what the user is told when there are none. */
export async function documentOf({ workingScheduleId, fromDate, toDate }: BusinessTripRow): Promise<TripDocument> {
  const [first, last] = [monthOf(fromDate), monthOf(toDate)];
  // Over the end of a month it may be settled in either.
  for (const month of first.month === last.month ? [first] : [first, last]) {
    const { dataDetail } = await billsOfMonth(month);
    const row = dataDetail.find((trip) => Number(trip.workingScheduleId) === Number(workingScheduleId));
    if (row) return openBills(row, month);
  }
  throw new Error(`Chuyến đi chưa có trong quyết toán tháng ${last.month}/${last.year}`);
}
