import type { Place } from '@/components/map';
import { removeDuplicate } from '@/core/format/lists';
import { type Flag, listIn } from '@/core/format/read';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { DataLocationFromAddress, type Place as FoundPlace } from '@/storage/attendance/places';
import type { ProvinceItem, ProvinceShopRow } from '@/storage/trips/trips';
import { positionIn } from '../../model/address';
import type { Trip } from '../../model/trip';

/** A store, or a bare position of an older trip. */
export type Stop = Partial<ProvinceShopRow>;

/** The title of each stop, and its members in the trip's record. */
export const ends = {
  start: { title: 'Điểm đi', location: 'locationStart', address: 'addressFrom' },
  end: { title: 'Điểm đến', location: 'locationEnd', address: 'addressTo' },
} as const;
export type End = keyof typeof ends;

export const storesOf = (province: ProvinceItem | undefined) => listIn<ProvinceShopRow>(province?.dataByProvince) ?? [];

export const placeOf = ({ latitude, longitude }: Stop | ProvinceItem): Place | undefined =>
  positionIn(`${latitude},${longitude}`);

const isAt = (place: Place | undefined, other: Place | undefined) =>
  !!place && place.latitude === other?.latitude && place.longitude === other?.longitude;

/** A distance in metres, as a text with whole kilometres. */
export const shownWay = (metres: Flag | undefined) => `Khoảng cách : ${Math.round(Number(metres) / 1000)}km`;

/** The store at the start or end of a trip, with the position from the trip's record. */
export function stopOf(trip: Trip, end: End, provinces: readonly ProvinceItem[]): Stop | undefined {
  const { location, address } = ends[end];
  const place = positionIn(trip[location]);
  const store = provinces
    .flatMap(storesOf)
    .find((one) => isAt(placeOf(one), place) || (!!trip[address] && one.address === trip[address]));
  return store || place ? { ...store, ...place } : undefined;
}

/** The first store of each district. */
export const districtsOf = (stores: readonly ProvinceShopRow[]) => removeDuplicate(stores, 'districtCode');

/** The store that is chosen with a province: the one at the province's position, otherwise the first. */
export const storeOfProvince = (province: ProvinceItem): ProvinceShopRow | undefined => {
  const stores = storesOf(province);
  return stores.find((store) => isAt(placeOf(store), placeOf(province))) ?? stores[0];
};

/**
 * Returns the position of a store. If the server doesn't have it, looks it up by the address; undefined if nothing is
 * found. Throws an error with the text for the user if the map service doesn't answer.
 */
export async function findPlace(store: Stop): Promise<Place | undefined> {
  const known = placeOf(store);
  const text = store.address || [store.district, store.province].filter(Boolean).join();
  if (known || text.length <= 5) return known;
  let places: FoundPlace[] | undefined;
  await DataLocationFromAddress(text, (found) => {
    places = found;
  });
  if (!places) throw new Error(WARNING_CONNECT_SERVER);
  const { lat, lng } = places[0]?.geometry?.location ?? {};
  return positionIn(`${lat},${lng}`);
}

/** Sets the start or the end of a trip to a store. If the position changes, the computed route is removed. */
export function withStop(trip: Trip, end: End, store: Stop, place: Place | undefined): Trip {
  const { location, address } = ends[end];
  const stop = { [location]: place ? `${place.latitude},${place.longitude} ` : null, [address]: store.address ?? '' };
  return isAt(place, positionIn(trip[location])) ? stop : { ...stop, kmValue: null, movingSteps: [] };
}
