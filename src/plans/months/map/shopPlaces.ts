import type { Place } from '@/components/map';
import type { MonthPlanShop } from '@/storage/plans/WorkingPlanAPI';

/** The stores with a position on the map. Some servers send it as texts, or send 0 if there is none. */
export const placed = <Shop extends Pick<MonthPlanShop, 'latitude' | 'longitude'>>(shops: readonly Shop[]) =>
  shops
    .map((shop) => ({ ...shop, latitude: Number(shop.latitude), longitude: Number(shop.longitude) }))
    .filter(({ latitude, longitude }) => latitude && longitude);

/** A line through the places in their order and back to the first; undefined for fewer than two. */
export const outlineOf = (places: readonly Place[]): Place[] | undefined =>
  places[1] && [...places, ...places.slice(0, 1)];
