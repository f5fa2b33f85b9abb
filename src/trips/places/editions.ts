import type { TripKind } from '../model/kinds';

/** What the first step asks for between the days and the note. */
export type Place = 'provinceFrom' | 'provinceTo' | 'provinceList' | 'addressFrom' | 'addressTo' | 'way';

/** How an edition asks where a trip goes. */
export interface PlacesEdition {
  /** In the order of the page. */
  places: readonly Place[];
  /** What the user may leave out. */
  mayLack?: readonly (Place | 'note')[];
  /** The server's limits that apply in this edition. */
  limits?: readonly ('days' | 'provinces')[];
  /** The days can't be changed in this step. */
  hasFixedDays?: true;
  /** The settings of the menu item can allow a trip to end in another month. */
  mayLeaveMonth?: true;
  /** Each province has days with meals besides its nights. The sums of both must fit into the trip. */
  hasMeals?: true;
  /** Which trips can replace another one; by default none. */
  replaces?: 'new' | 'any';
  /** A trip that is changed has the same money left as a new one. */
  isLimitedAsNew?: true;
}

export const isNeeded = ({ mayLack }: PlacesEdition, name: Place | 'note') => !mayLack?.includes(name);

const twoPlaces = ['provinceFrom', 'addressFrom', 'provinceTo', 'addressTo'] as const;
const onTheWay = ['addressFrom', 'provinceList', 'addressTo'] as const;

export const editions = {
  default: { places: twoPlaces, mayLack: ['note'], hasFixedDays: true },
  glnSR: { places: twoPlaces, mayLack: ['addressFrom', 'addressTo'], limits: ['days'], replaces: 'any' },
  glnSUP: { places: onTheWay, replaces: 'any', isLimitedAsNew: true },
  halbrin: { places: twoPlaces },
  tovrin: { places: onTheWay, hasMeals: true, mayLeaveMonth: true },
  myrro: { places: ['provinceFrom', 'provinceTo'], limits: ['days', 'provinces'], replaces: 'new' },
  lumora: { places: twoPlaces, mayLack: ['note'], limits: ['days', 'provinces'], mayLeaveMonth: true },
  wendal: { places: ['provinceFrom', 'provinceTo', 'way'], limits: ['days'], replaces: 'any' },
} satisfies Partial<Record<TripKind, PlacesEdition>>;
