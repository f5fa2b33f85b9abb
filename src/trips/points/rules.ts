import { dayjs } from '@/core/format/dates';
import { isValid } from '@/core/format/numbers';
import { isOn, recordIn } from '@/core/format/read';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { checkDateExists, dayOf, isBeforeThisMonth, isInMonth, thisMonth } from '../model/days';
import { TYPE } from '../model/modes';
import type { TripPoint } from '../model/trip';
import { hasDistance } from '../parts/distance';
import { endsWhereItBegins, faultsOfStays, tooLong, tooManyMeals, tooManyNights } from '../parts/limits';
import { arrivedAs } from '../summary/sending';
import { advanceOf, DRIVING, vehicleCode } from './choices';
import type { Terms } from './costs';
import type { PointEdition } from './editions';

/** The settings of the menu item. */
interface MenuSettings {
  /** After this day of a month, no new trip of that month can begin on or before it. */
  dayLock: number;
  /** 1: the days of two trips must not collide. */
  isCheckDoubleDate: number;
  /** 0: a trip may end in another month. */
  isLockOutMonth: number;
  isAllowOldMonth: number;
}
export type Settings = Partial<MenuSettings>;
export const settingsIn = (reportItem: unknown): Settings => recordIn<MenuSettings>(reportItem) ?? {};

/** Whether the days of two trips must not collide. */
export const mustNotCollide = ({ mayNotCollide }: PointEdition, { isCheckDoubleDate }: Settings) =>
  !!mayNotCollide && isOn(isCheckDoubleDate);

interface Wish extends Terms {
  settings: Settings;
  /** JSON: the rules of all trips. */
  tripConfig: unknown;
  /** The server has the trip. */
  isChange: boolean;
  /** The employee's trips in the months of this one. */
  others: readonly BusinessTripRow[];
}

function refusalOfNew({ trip, edition, settings }: Wish): string | undefined {
  const { fromDate = 0 } = trip;
  const last = Number(settings.dayLock) || 0;
  const isLocked = last > 0 && dayjs().date() > last && isInMonth(fromDate, thisMonth());
  if (isLocked && dayOf(fromDate).date() <= last) {
    return `Bạn không được đăng kí ngày đi công tác nhỏ hơn ngày ${last} của tháng hiện tại!`;
  }
  const mayBeOld = edition.mayBeOld && isOn(settings.isAllowOldMonth);
  return !mayBeOld && isBeforeThisMonth(fromDate) ? 'Bạn không được đăng kí tháng cũ' : undefined;
}

/** Returns why the trip is not allowed. Missing entries are checked afterwards. */
export function refusalOf(wish: Wish): string | undefined {
  const { trip, edition, settings, tripConfig, isChange, others } = wish;
  const { fromDate = 0, toDate = 0, unanswered } = trip;
  // A trip doesn't collide with itself, even if it reached the server although no answer came.
  const arrived = unanswered && arrivedAs(unanswered.trip, others, unanswered.before);
  const idOfTrip = trip.idTrip || arrived?.idTrip;
  const trips = others.filter(({ idTrip }) => !idOfTrip || idTrip !== idOfTrip);
  if (mustNotCollide(edition, settings) && checkDateExists(fromDate, toDate, trips)) {
    return 'Bạn đăng kí ngày đi công tác bị trùng!';
  }
  const refusal = isChange ? undefined : refusalOfNew(wish);
  if (refusal || edition.costs !== 'priced') return refusal;
  return tooLong(trip, tripConfig) ?? endsWhereItBegins(trip, tripConfig);
}

const names: Partial<Record<keyof TripPoint, string>> = {
  locationPoint: 'vị trí điểm đến thứ',
  numberDay: 'số đêm lưu trú điểm',
  arrivedDay: 'ngày đến điểm thứ',
  eatDay: 'số ngày ăn điểm',
  nightRestValue: 'chi phí khách sạn điểm',
  distance: 'số km di chuyển điểm',
};

function lacks(point: TripPoint, need: keyof TripPoint): boolean {
  if (need === 'nightRestValue') return Number(point.numberDay) > 0 && !Number(point.nightRestValue);
  return need === 'distance' ? !hasDistance(point) : !isValid(point[need]);
}

/** Driving costs come only from the computed route, even if the user has typed the kilometres. */
const lacksWay = (point: TripPoint, { edition, quota }: Terms) =>
  !hasDistance(point) || (edition.needsWay === 'driven' && Number(quota.kmSup) > 0 && !isValid(point.vehicalValue));

/** The name of the advance type in messages. */
export const advanceName = ({ edition, quota }: Terms) =>
  (edition.needsAdvance === 'named' && quota.titleList) || 'loại tạm ứng';

function faultsOfPoints(terms: Terms): string {
  const { trip, edition, quota } = terms;
  const points = trip.provinceList ?? [];
  if (!points.length) return 'Chưa nhập số điểm đến của chuyến, ';
  const needsWay = {
    driven: vehicleCode(trip, quota) === DRIVING,
    set: isOn(quota.isUseGoogleKm),
    never: false,
  }[edition.needsWay ?? 'never'];
  const faults = [
    ...points.flatMap((point) =>
      edition.needs
        .filter((need) => lacks(point, need))
        .map((need) => `Chưa nhập ${names[need]} ${Number(point.id) + 1}, `),
    ),
    edition.costs !== 'ofTrip' && faultsOfStays(trip),
    needsWay && points.some((point) => lacksWay(point, terms)) && 'Chưa chọn xác nhận lưu các điểm đến, ',
    edition.needsAdvance && !advanceOf(trip) && `Chưa chọn ${advanceName(terms)}, `,
  ].filter(Boolean);
  return faults.length ? `${faults.join('')}của Thông tin chặng đường, ` : '';
}

/** If nights and meals are entered for the whole trip, they must fit into its days. */
function faultsOfCounts({ trip, edition }: Terms): string {
  if (edition.costs !== 'ofTrip') return '';
  const nights = dayOf(trip.toDate ?? '').diff(dayOf(trip.fromDate ?? ''), 'day');
  const meals = Number(trip.dayValue) > nights + 1 && tooManyMeals;
  return [meals, Number(trip.nightValue) > nights && tooManyNights].filter(Boolean).join('');
}

/** Returns what is missing or wrong as a text for the user, "" if nothing is, and the first field with a fault. */
export function checkInputData(terms: Terms): { text: string; field?: string } {
  const { provinceList, addressFrom, locationStart, note } = terms.trip;
  const faults = [
    { field: provinceList?.length ? 'provinceList' : TYPE.TYPE_NUM_POINTS, text: faultsOfPoints(terms) },
    { field: TYPE.TYPE_LUNCH, text: faultsOfCounts(terms) },
    { field: 'addressFrom', text: isValid(addressFrom) && isValid(locationStart) ? '' : 'Địa chỉ điểm đi, ' },
    { field: TYPE.TYPE_NOTE, text: isValid(note) ? '' : 'Vui lòng nhập ghi chú ' },
  ].filter(({ text }) => text);
  return { text: faults.map(({ text }) => text).join(''), field: faults[0]?.field };
}
