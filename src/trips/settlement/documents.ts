import { type BusinessTripRow, GetDataTripBills, GetDataTripBillsDetail } from '@/storage/trips/trips';
import { dayOf, type TripDay } from '../model/days';
import { type CostTab, costOf, type TripBillDetail, type TripBillRow, type TripBillSummary } from './bills';

export interface Month {
  year: number;
  month: number;
}

/** The bills of a trip, for the screen that shows them. */
export interface TripDocument {
  detail: TripBillDetail;
  /** The month in which the bills are settled. */
  month: Month;
  /** The index of the tab from which the bills were opened. */
  tab?: number;
}

export const monthOf = (day: TripDay): Month => ({ year: dayOf(day).year(), month: dayOf(day).month() + 1 });

/** The trips of a month with their costs. */
export const billsOfMonth = async (month: Month) => ({
  month,
  ...(await GetDataTripBills<TripBillSummary, TripBillRow>(month.year, month.month)),
});
export type MonthBills = Awaited<ReturnType<typeof billsOfMonth>>;

/** Loads the bills of a trip. Most of what the user may do with them comes from the trip's row in the month. */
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

/** Finds the bills of a listed trip. Throws an error with the text for the user if there are none. */
export async function documentOf({ workingScheduleId, fromDate, toDate }: BusinessTripRow): Promise<TripDocument> {
  const [first, last] = [monthOf(fromDate), monthOf(toDate)];
  // A trip over the end of a month may be settled in either month.
  for (const month of first.month === last.month ? [first] : [first, last]) {
    const { dataDetail } = await billsOfMonth(month);
    const row = dataDetail.find((trip) => Number(trip.workingScheduleId) === Number(workingScheduleId));
    if (row) return openBills(row, month);
  }
  throw new Error(`Chuyến đi chưa có trong quyết toán tháng ${last.month}/${last.year}`);
}
