import { isValid } from '@/core/format/numbers';
import { isOn, recordIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { isBeforeThisMonth } from '../model/days';
import type { Trip } from '../model/trip';
import { endsWhereItBegins, faultsOfStays, tooLong } from '../parts/limits';
import { provinceOf } from '../parts/names';
import { isNeeded, type Place, type PlacesEdition } from './editions';

interface Wish {
  trip: Trip;
  edition: PlacesEdition;
  /** The server has the trip. */
  isChange: boolean;
  /** JSON: the server's rules for all trips. */
  tripConfig: unknown;
}

const limits = { days: tooLong, provinces: endsWhereItBegins };

/** Returns why the trip is not allowed. Missing entries are checked afterwards. */
export function refusalOf({ trip, edition, isChange, tripConfig }: Wish): string | undefined {
  if (!isChange && isBeforeThisMonth(trip.fromDate ?? '')) return 'Bạn không được đăng kí tháng cũ';
  return edition.limits?.map((limit) => limits[limit](trip, tripConfig)).find(Boolean);
}

const lacks = (trip: Trip, ...names: (keyof Trip)[]) => names.some((name) => !isValid(trip[name]));

/** A negative number of days counts as missing. */
const hasCount = (days: unknown) => isValid(days) && Number(days) >= 0;

function faultsOfProvinces(trip: Trip, { hasMeals }: PlacesEdition): string {
  const { provinceList = [] } = trip;
  if (!provinceList.length) return 'Danh sách tỉnh đi, ';
  const faults = provinceList.map((place) => {
    const nights = hasCount(place.numberDay) ? '' : phrase`Chưa nhập lưu trú ${provinceOf(place)}, `;
    return nights + (!hasMeals || hasCount(place.eatDay) ? '' : phrase`Chưa nhập ngày ăn ${provinceOf(place)}, `);
  });
  return faults.join('') + (hasMeals ? faultsOfStays(trip) : '');
}

const faultsOfWay = (trip: Trip) =>
  [
    lacks(trip, 'locationStart') && 'Vị trí điểm đi, ',
    lacks(trip, 'locationEnd') && 'Vị trí điểm đến ',
    lacks(trip, 'kmValue') && 'Tính quãng đường di chuyển',
  ]
    .filter(Boolean)
    .join('');

/** What can be missing, in the order of the message. */
const faultsOf: [Place | 'note', (trip: Trip, edition: PlacesEdition) => string | false][] = [
  ['provinceFrom', (trip) => lacks(trip, 'provinceFrom') && 'Tỉnh đi, '],
  ['provinceTo', (trip) => lacks(trip, 'provinceTo') && 'Tỉnh đến, '],
  ['provinceList', faultsOfProvinces],
  ['addressFrom', (trip) => lacks(trip, 'addressFrom', 'locationStart') && 'Địa chỉ điểm đi, '],
  [
    'addressTo',
    (trip, { places }) =>
      lacks(trip, 'addressTo', 'locationEnd') &&
      (places.includes('provinceList') ? 'Địa chỉ điểm đến, ' : 'Địa chỉ điểm đến '),
  ],
  ['way', faultsOfWay],
  ['note', (trip) => lacks(trip, 'note') && 'Vui lòng nhập ghi chú '],
];

/** Whether a trip can replace another one. The first row of the list may have no trip, only the rules for all trips. */
export const mayReplace = ({ replaces }: PlacesEdition, tripConfig: unknown, [first]: readonly BusinessTripRow[]) =>
  !!replaces && isOn(recordIn(tripConfig)?.isUseReplaceTrip) && (replaces === 'new' || Number(first?.idTrip) > 0);

/** Returns what is missing as a text for the user, "" if nothing is, and the first field with a fault. */
export function checkInputData(trip: Trip, edition: PlacesEdition): { text: string; field?: string } {
  const faults = faultsOf.flatMap(([field, faultOf]) => {
    const isAsked = field === 'note' || edition.places.includes(field);
    const text = isAsked && isNeeded(edition, field) && faultOf(trip, edition);
    return text ? [{ field, text }] : [];
  });
  return { text: faults.map(({ text }) => text).join(''), field: faults[0]?.field };
}
