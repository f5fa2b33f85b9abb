import { isValid } from '@/core/format/numbers';
import { jsonIn, listIn } from '@/core/format/read';
import type { RouteLeg } from '@/storage/attendance/places';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { positionIn } from './address';
import { costsOf, getBusinesDataSupport } from './allowances';
import { daysOf } from './days';
import type { TripKind } from './kinds';
import type { Trip, TripPoint } from './trip';

const numberOf = (value: unknown) => Number(value) || 0;

const amountsOf = (row: BusinessTripRow): Trip => ({
  supportKM: row.supportKM,
  supportVehical: row.supportCar,
  supportVehicalOther: row.supportVehicalOther,
  supportNight: row.supportNight,
  supportLunch: row.supportLunch,
  supportDinner: row.supportDinner,
  supportOther: row.supportOther,
});

const way = ({ typeVehicle, movingSteps, kmValue }: BusinessTripRow): Trip => ({
  typeVehicle: typeVehicle || null,
  movingSteps: listIn<RouteLeg>(movingSteps) ?? [],
  kmValue,
});
const advance =
  (none: Trip['typeAdvance']) =>
  (row: BusinessTripRow): Trip => ({
    ...way(row),
    typeAdvance: jsonIn(row.typeAdvance) ?? none,
  });
const replacing = ({ kilometer, tripReplace }: BusinessTripRow): Trip => ({ kmValue: kilometer || null, tripReplace });

/** Computes an amount that the server's row does not have: what the other costs leave of the total. */
function restOf(row: BusinessTripRow, kind: TripKind): number {
  const costs = costsOf({ ...amountsOf(row), daysMove: row.days });
  const { totalSupport } = getBusinesDataSupport(costs, kind);
  return Math.max(0, numberOf(row.totalSupport) - numberOf(totalSupport));
}

/** What some editions add to the record. All others add only the distance. */
const additions: Partial<Record<TripKind, (row: BusinessTripRow) => Trip>> = {
  gln: replacing,
  glnSR: replacing,
  glnSUP: (row) => ({ ...replacing(row), supportStay: restOf(row, 'glnSUP') }),
  myrro: replacing,
  wendal: (row) => ({ ...replacing(row), movingSteps: listIn<RouteLeg>(row.movingSteps) ?? [] }),
  halbrin: ({ costNote }) => ({ costNote: costNote || null }),
  jorvek: way,
  kembly: advance(null),
  plx: advance(null),
  lumora: advance([]),
  bellun: (row) => ({
    ...advance({})(row),
    typeVehicle: listIn(row.typeVehicle) ?? (row.typeVehicle || []),
    // What was paid for moving.
    totalKM: restOf({ ...row, supportCar: null }, 'bellun'),
    ...(isValid(row.days) && { dayValue: numberOf(row.days) }),
    ...(isValid(row.nights) && { nightValue: numberOf(row.nights) }),
  }),
  tovrin: () => ({}),
};

/** Makes the record of a listed trip. `remaining` is from the first row, because others may not have it. */
export function tripOfRow(row: BusinessTripRow, kind: TripKind, remaining: unknown): Trip {
  const provinceList = listIn<TripPoint>(row.provinceList) ?? [];
  const added = additions[kind];
  return {
    idTrip: row.idTrip,
    loadCalendar: false,
    moneyLimit: numberOf(row.remaining ?? remaining) + numberOf(row.totalSupport),
    provinceFrom: row.provinceFromVN || null,
    provinceTo: row.provinceToVN || null,
    provinceCodeFrom: row.provinceFromCode || null,
    provinceCodeTo: row.provinceToCode || null,
    provinceList,
    totalNumberDay: provinceList.reduce((sum, { numberDay }) => sum + numberOf(numberDay), 0),
    addressFrom: row.addressStart || null,
    addressTo: row.addressEnd || null,
    locationStart: positionIn(row.locationStart) ? row.locationStart : null,
    locationEnd: positionIn(row.locationEnd) ? row.locationEnd : null,
    ...daysOf(row),
    note: row.note || null,
    ...amountsOf(row),
    typePeople: row.typePeople || null,
    typeKM: row.typeKM || null,
    ...(added ? { daysMove: row.days || null, ...added(row) } : { kmValue: row.kilometer || null }),
  };
}
