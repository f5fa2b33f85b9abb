import { isOn, recordIn } from '@/core/format/read';
import { provinceKey } from '../model/address';
import type { Trip } from '../model/trip';

// The limits of a trip. Refusals are texts for the user. `tripConfig` is the JSON of the server's rules for all trips.

/** Whether a trip must end in the month in which it begins. The menu item can allow other months. */
export const staysInMonth = (reportItem: unknown) => Number(recordIn(reportItem)?.isLockOutMonth ?? 1) !== 0;

export function tooLong({ dayValue }: Trip, tripConfig: unknown): string | undefined {
  const maxDay = Number(recordIn(tripConfig)?.maxDay);
  return maxDay > 0 && Number(dayValue) > maxDay
    ? `Số ngày đi không được lớn hơn số ngày giới hạn: ${dayValue} / ${maxDay}`
    : undefined;
}

/** Refuses a trip that ends in the province in which it begins, if the server's rules forbid that. */
export function endsWhereItBegins(trip: Trip, tripConfig: unknown): string | undefined {
  const { provinceCodeFrom: from, provinceCodeTo: to } = trip;
  return from && to && provinceKey(from) === provinceKey(to) && isOn(recordIn(tripConfig)?.isDuplicateProvince)
    ? 'Nơi đi và nơi đến không được phép trùng nhau!'
    : undefined;
}

export const tooManyNights = 'Tổng đêm lưu trú lớn hơn số đêm đi công tác, ';
export const tooManyMeals = 'Tổng ngày ăn lớn hơn số ngày đi công tác, ';

/** Refuses places that together have more nights, or more days with meals, than the trip. "" if all is well. */
export function faultsOfStays({ provinceList = [], nightValue, dayValue }: Trip): string {
  const isAbove = (count: 'numberDay' | 'eatDay', most: number | null | undefined) =>
    provinceList.reduce((sum, place) => sum + (Number(place[count]) || 0), 0) > (most ?? Infinity);
  return (isAbove('numberDay', nightValue) ? tooManyNights : '') + (isAbove('eatDay', dayValue) ? tooManyMeals : '');
}
