import type { Place } from '@/components/map';
import type { MonthPlanShop } from '@/storage/plans/WorkingPlanAPI';

/** The stores that have a place on the map; some servers send texts, or 0 for none. */
export const placed = <Shop extends Pick<MonthPlanShop, 'latitude' | 'longitude'>>(shops: readonly Shop[]) =>
  shops
    .map((shop) => ({ ...shop, latitude: Number(shop.latitude), longitude: Number(shop.longitude) }))
    .filter(({ latitude, longitude }) => latitude && longitude);

/** Around the places in their order, back to the first; nothing around a single one. */
export const outlineOf = (places: readonly Place[]): Place[] | undefined =>
  places[1] && [...places, ...places.slice(0, 1)];
