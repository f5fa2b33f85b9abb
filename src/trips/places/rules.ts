import { isValid } from '@/core/format/numbers';
import { isBeforeThisMonth } from '../model/days';
import type { Trip } from '../model/trip';
import { endsWhereItBegins, tooLong } from '../parts/limits';
import type { Place, PlacesEdition } from './editions';

interface Wish {
  trip: Trip;
  edition: PlacesEdition;
  /** The server has the trip. */
  isChange: boolean;
  /** JSON: the server's rules for all trips. */
  tripConfig: unknown;
}

const limits = { days: tooLong, provinces: endsWhereItBegins };

/** Why a trip cannot go on, whatever else is missing. */
export function refusalOf({ trip, edition, isChange, tripConfig }: Wish): string | undefined {
  if (!isChange && isBeforeThisMonth(trip.fromDate ?? '')) return 'Bạn không được đăng kí tháng cũ';
  return edition.limits?.map((limit) => limits[limit](trip, tripConfig)).find(Boolean);
}

const lacks = (trip: Trip, ...names: (keyof Trip)[]) => names.some((name) => !isValid(trip[name]));

/** In the order in which a refusal tells them. */
const faultsOf: [Place | 'note', (trip: Trip, edition: PlacesEdition) => string | false][] = [
  ['provinceFrom', (trip) => lacks(trip, 'provinceFrom') && 'Tỉnh đi, '],
  ['provinceTo', (trip) => lacks(trip, 'provinceTo') && 'Tỉnh đến, '],
  ['addressFrom', (trip) => lacks(trip, 'addressFrom', 'locationStart') && 'Địa chỉ điểm đi, '],
  ['addressTo', (trip) => lacks(trip, 'addressTo', 'locationEnd') && 'Địa chỉ điểm đến '],
  ['note', (trip) => lacks(trip, 'note') && 'Vui lòng nhập ghi chú '],
];

/** What is missing, part by part; a refusal leads to the first. */
export function checkInputData(trip: Trip, edition: PlacesEdition): { text: string; field?: string } {
  const { places, mayLack = [] } = edition;
  const asked: readonly string[] = [...places, 'note'].filter((name) => !mayLack.some((other) => other === name));
  const faults = faultsOf.flatMap(([name, faultOf]) => {
    const text = asked.includes(name) && faultOf(trip, edition);
    return text ? [{ field: name, text }] : [];
  });
  return { text: faults.map(({ text }) => text).join(''), field: faults[0]?.field };
}
