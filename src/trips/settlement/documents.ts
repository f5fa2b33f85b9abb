import { phrase } from '@/core/format/text';
import { type BusinessTripRow, GetDataTripBills, GetDataTripBillsDetail } from '@/storage/trips/trips';
import { dayOf, type TripDay } from '../model/days';
import type { TripBillDetail, TripBillRow, TripBillSummary } from './bills';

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
  const { detailId, billInfoId, workingScheduleId, isCanEdit, isCanNext, isCanCancel, isUsePoint, provinceFrom } = row;
  const detail = await GetDataTripBillsDetail<TripBillDetail>(detailId);
  const { isCancelInView = detail.isCancelInView, isCanNextInView = detail.isCanNextInView } = row;
  const rights = { isCanEdit, isCanNext, isCanCancel, isCancelInView, isCanNextInView };
  const ids = { detailId, billInfoId, workingScheduleId };
  return { detail: { ...detail, ...ids, ...rights, isUsePoint, provinceFrom }, month, tab };
}

/** The bills of a trip of the list, which its month's settlement has; throws what the user is told when there are none. */
export async function documentOf({ workingScheduleId, fromDate }: BusinessTripRow): Promise<TripDocument> {
  const month = monthOf(fromDate);
  const { dataDetail } = await billsOfMonth(month);
  const row = dataDetail.find((trip) => Number(trip.workingScheduleId) === Number(workingScheduleId));
  if (!row) throw new Error(phrase`Chuyến đi chưa có trong quyết toán tháng ${month.month}/${month.year}`);
  return openBills(row, month);
}
