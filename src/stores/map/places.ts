import type { Pin, Place } from '@/components/map';
import { removeDuplicate } from '@/core/format/lists';
import type { ShopInfo } from '@/core/state/types';
import type { Palette } from '@/Themes/palettes';

export type MapStore = Partial<ShopInfo>;

/** Where a map starts if there is no other position: the centre of Ho Chi Minh City. */
export const city: Place = { latitude: 10.7769, longitude: 106.7009 };

const isNumber = (value: unknown) => String(value ?? '').trim() !== '' && Number.isFinite(Number(value));

/** The position of a store as numbers, because some servers send texts. */
const placeOf = ({ latitude, longitude }: MapStore): Place => ({
  latitude: Number(latitude),
  longitude: Number(longitude),
});

const hasPlace = ({ latitude, longitude }: MapStore) => isNumber(latitude) && isNumber(longitude);

/** A pin for each store that has a position, in the colour that the store names. */
export const pinsOf = (stores: readonly MapStore[], colors: Palette): Pin[] =>
  stores.filter(hasPlace).map((store) => ({
    ...placeOf(store),
    id: store.shopCode ?? '',
    title: store.shopName ?? '',
    description: store.address ?? '',
    color: Object.hasOwn(colors, store.colorMarker ?? '') ? colors[store.colorMarker as keyof Palette] : 'tomato',
  }));

/** The provinces or districts of the stores, as chips. */
export const regionsOf = (stores: readonly MapStore[], field: 'province' | 'district') =>
  removeDuplicate(stores, field).flatMap(({ [field]: name }) => (name ? [{ id: name, name }] : []));

/** The centre of the stores, and how many degrees show them all. Stores with 0 as a coordinate have no position. */
export function regionAround(stores: readonly MapStore[]): { middle: Place; span: number } | undefined {
  const places = stores.map(placeOf).filter(({ latitude, longitude }) => latitude && longitude);
  if (!places.length) return undefined;
  const ends = (values: number[]) => [Math.min(...values), Math.max(...values)] as const;
  const [south, north] = ends(places.map(({ latitude }) => latitude));
  const [west, east] = ends(places.map(({ longitude }) => longitude));
  return {
    middle: { latitude: (south + north) / 2, longitude: (west + east) / 2 },
    span: Math.max(north - south, east - west, 0.01) * 1.2,
  };
}
