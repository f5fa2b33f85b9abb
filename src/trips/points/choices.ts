import { isOn, isRecord, listIn } from '@/core/format/read';
import type { AdvanceType, Trip } from '../model/trip';
import type { Quota, Vehicle } from './editions';

/** The vehicle for which the distance is computed and paid. */
export const DRIVING = 'DRIVING';

export const vehiclesOf = (quota: Quota) => listIn<Vehicle>(quota.listVehicle) ?? [];
export const advanceTypesOf = (quota: Quota) => listIn<Vehicle>(quota.listType) ?? [];
export const takesSeveral = (quota: Quota) => isOn(quota.typeVehicleChose);

/** The chosen vehicles. If a trip takes only one, a vehicle that is no longer offered doesn't count. */
export function chosenVehicles({ typeVehicle }: Trip, quota: Quota): Vehicle[] {
  if (takesSeveral(quota)) return listIn<Vehicle>(typeVehicle) ?? [];
  return vehiclesOf(quota).filter(({ code }) => code === typeVehicle);
}

/** The code of the vehicle; undefined if none is chosen, or if a trip can take several. */
export const vehicleCode = (trip: Trip, quota: Quota) =>
  takesSeveral(quota) ? undefined : chosenVehicles(trip, quota)[0]?.code;

export function withVehicle(trip: Trip, vehicle: Vehicle, quota: Quota): Trip {
  if (!takesSeveral(quota)) return { typeVehicle: vehicle.code };
  const chosen = chosenVehicles(trip, quota);
  const others = chosen.filter(({ code }) => code !== vehicle.code);
  const next = others.length < chosen.length ? others : [...chosen, vehicle];
  return { typeVehicle: next.length > (Number(quota.maxMultiVehicle) || 2) ? [vehicle] : next };
}

export const advanceOf = ({ typeAdvance }: Trip): Partial<AdvanceType> | undefined =>
  isRecord(typeAdvance) && Object.keys(typeAdvance).length ? typeAdvance : undefined;

/** Sets the advance type. If the trip had a different one, its costs are marked for a check. */
export function withAdvance(trip: Trip, typeAdvance: AdvanceType): Trip {
  const before = advanceOf(trip);
  return { typeAdvance, ...(before && before.code !== typeAdvance.code && { isUpdateAdvance: 1 }) };
}

/** The default vehicle and advance type, if the trip has none yet. */
export function firstChoices(trip: Trip, quota: Quota): Trip {
  const [first] = vehiclesOf(quota);
  const isChosen = takesSeveral(quota)
    ? !!listIn(trip.typeVehicle)
    : typeof trip.typeVehicle === 'string' && !!trip.typeVehicle;
  return {
    typeAdvance: advanceOf(trip) ?? advanceTypesOf(quota)[0] ?? null,
    ...(!isChosen && first && withVehicle({}, first, quota)),
  };
}
