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

/** What the server sets for trips over points. Amounts are whole VND, limits kilometres. */
export interface PointQuota {
  listType: Option[];
  /** What the choice of an advance type is called. */
  titleList: string;
  listVehicle: Vehicle[];
  /** 1: a trip can take several vehicles, at most `maxMultiVehicle`. */
  typeVehicleChose: Flag;
  maxMultiVehicle: Flag;
  /** 1: a trip needs no vehicle. */
  isVehicleEmpty: Flag;
  /** 1: the way is computed whatever the vehicle. */
  isUseGoogleKm: Flag;
  /** Of a driven kilometre. */
  kmSup: Flag;
  /** Kilometres that each store of a point adds. */
  kmDefault: Flag;
  /** 1: the stores planned for the trip's days are offered. */
  isUsePlanSystem: Flag;
  /** 1: kilometres are typed. */
  isNeedKm: Flag;
  /** Of a night, and of a day with meals. */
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
  /** Points from which hotels outside the province are paid whatever the distance. */
  limitPointSupHotel: Flag;
}
export type Quota = Partial<PointQuota>;

/** How an edition asks for the points of a trip, and what it pays for them. */
export interface PointEdition {
  kind: TripKind;
  /** What each point must have, as a refusal names it. */
  needs: readonly (keyof TripPoint)[];
  /**
   * What a point costs: hotels up to a cap and meals as they are paid, all as typed, all from the kilometres, or nothing,
   * since that edition asks for the nights and the meals of the whole trip.
   */
  costs: 'capped' | 'typed' | 'priced' | 'ofTrip';
  /** The way must be computed: where it is driven, or where the server says so. */
  needsWay?: 'driven' | 'set';
  /** An advance type must be chosen; "named": it is called as the server says. */
  needsAdvance?: 'plain' | 'named';
  /** The menu may let a trip begin in a month that is over. */
  mayBeOld?: true;
  /** The menu may forbid that the days of two trips collide. */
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
