import type { Flag } from '@/core/format/read';
import type { TripKind } from '../model/kinds';
import type { TripPoint } from '../model/trip';

interface Option {
  code: string;
  itemName: string;
}

export interface Vehicle extends Option {
  /** VND. */
  maxCostSupport?: Flag;
}

/** The server's settings for trips with points. Amounts are whole VND, and distance limits are kilometres. */
export interface PointQuota {
  listType: Option[];
  /** The title of the field for the advance type. */
  titleList: string;
  listVehicle: Vehicle[];
  /** 1: a trip can take several vehicles, at most `maxMultiVehicle`. */
  typeVehicleChose: Flag;
  maxMultiVehicle: Flag;
  /** 1: a trip needs no vehicle. */
  isVehicleEmpty: Flag;
  /** 1: the distance is computed for every vehicle. */
  isUseGoogleKm: Flag;
  /** The rate for a driven kilometre. */
  kmSup: Flag;
  /** Kilometres that each store of a point adds. */
  kmDefault: Flag;
  /** 1: the stores planned for the trip's days are offered. */
  isUsePlanSystem: Flag;
  /** 1: kilometres are typed. */
  isNeedKm: Flag;
  /** The rates for a night, and below for a day with meals. */
  hotelSup: Flag;
  foodSup: Flag;
  kmFoodLimit1: Flag;
  kmFoodLimit2: Flag;
  costFoodInside1: Flag;
  costFoodInside2: Flag;
  costFoodOutside: Flag;
  kmMoveLimit: Flag;
  costMoveInside: Flag;
  costMoveOutside: Flag;
  kmHotelLimit: Flag;
  costHotelSup: Flag;
  /** With this number of points or more, hotels outside the province are paid at any distance. */
  limitPointSupHotel: Flag;
}
export type Quota = Partial<PointQuota>;

/** How an edition asks for the points of a trip, and what it pays for them. */
export interface PointEdition {
  kind: TripKind;
  /** What each point must have, in the order of the message. */
  needs: readonly (keyof TripPoint)[];
  /**
   * Where the costs of a point come from:
   * - capped: hotels are typed, up to a cap, and meals are computed.
   * - typed: the user types hotels and meals.
   * - priced: all costs are computed from the kilometres, and the user can change them.
   * - ofTrip: points have no costs, because nights and meals are entered for the whole trip.
   */
  costs: 'capped' | 'typed' | 'priced' | 'ofTrip';
  /** The route must be computed: for a driven trip, or if the server requires it. */
  needsWay?: 'driven' | 'set';
  /** An advance type must be chosen. "named": messages call it by the server's title. */
  needsAdvance?: 'plain' | 'named';
  /** The settings of the menu item can allow trips in past months. */
  mayBeOld?: true;
  /** The settings of the menu item can forbid trips whose days collide. */
  mayNotCollide?: true;
}

const lodging = ['locationPoint', 'numberDay', 'arrivedDay', 'eatDay'] as const;

export const jorvek: PointEdition = {
  kind: 'jorvek',
  needs: [...lodging, 'nightRestValue'],
  costs: 'capped',
  needsWay: 'driven',
  mayNotCollide: true,
};
export const kembly: PointEdition = {
  kind: 'kembly',
  needs: jorvek.needs,
  costs: 'typed',
  needsWay: 'driven',
  needsAdvance: 'plain',
};
export const bellun: PointEdition = {
  kind: 'bellun',
  needs: ['locationPoint'],
  costs: 'ofTrip',
  needsWay: 'set',
  mayBeOld: true,
};
export const plx: PointEdition = {
  kind: 'plx',
  needs: [...lodging, 'distance'],
  costs: 'priced',
  needsAdvance: 'named',
  mayBeOld: true,
};
