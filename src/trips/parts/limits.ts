import { isOn, recordIn } from '@/core/format/read';
import { provinceKey } from '../model/address';
import type { Trip } from '../model/trip';

// What a trip must not exceed, as the user is told. `tripConfig` is the JSON of the server's rules for all trips.

/** A trip ends in the month in which it begins, unless the menu's row lets it go on. */
export const staysInMonth = (reportItem: unknown) => Number(recordIn(reportItem)?.isLockOutMonth ?? 1) !== 0;

export function tooLong({ dayValue }: Trip, tripConfig: unknown): string | undefined {
  const maxDay = Number(recordIn(tripConfig)?.maxDay);
  return maxDay > 0 && Number(dayValue) > maxDay
    ? `Số ngày đi không được lớn hơn số ngày giới hạn: ${dayValue} / ${maxDay}`
    : undefined;
}

/** Some trips must not end in the province in which they begin. */
export function endsWhereItBegins(trip: Trip, tripConfig: unknown): string | undefined {
  const { provinceCodeFrom: from, provinceCodeTo: to } = trip;
  return from && to && provinceKey(from) === provinceKey(to) && isOn(recordIn(tripConfig)?.isDuplicateProvince)
    ? 'Nơi đi và nơi đến không được phép trùng nhau!'
    : undefined;
}

export const tooManyNights = 'Tổng đêm lưu trú lớn hơn số đêm đi công tác, ';
export const tooManyMeals = 'Tổng ngày ăn lớn hơn số ngày đi công tác, ';

/** The places of a trip have no more nights and days with meals than the trip itself. */
export function faultsOfStays({ provinceList = [], nightValue, dayValue }: Trip): string {
  const isAbove = (count: 'numberDay' | 'eatDay', most: number | null | undefined) =>
    provinceList.reduce((sum, place) => sum + (Number(place[count]) || 0), 0) > (most ?? Infinity);
  return (isAbove('numberDay', nightValue) ? tooManyNights : '') + (isAbove('eatDay', dayValue) ? tooManyMeals : '');
}
