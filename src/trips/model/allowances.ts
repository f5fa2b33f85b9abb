import type { Flag } from '@/core/format/read';
import type { TripKind } from './kinds';
import type { Trip } from './trip';

/** The costs of a trip as the user enters them. Amounts are whole VND. */
export interface CostValues {
  /** The distance in kilometres or metres, depending on the edition. */
  kmValue?: Flag;
  supportKM?: Flag;
  vehicalValue?: Flag;
  vehicalOtherValue?: Flag;
  nightRestValue?: Flag;
  lunchValue?: Flag;
  dinnerValue?: Flag;
  otherValue?: Flag;
  stayValue?: Flag;
  daysMove?: Flag;
  costNote?: string | null;
  typePeople?: string | null;
  typeKM?: string | null;
  workingKm?: string | null;
}

/** The names of the amounts in the trip's record, with those in `CostValues`. */
const amounts = {
  supportKM: 'supportKM',
  supportVehical: 'vehicalValue',
  supportVehicalOther: 'vehicalOtherValue',
  supportNight: 'nightRestValue',
  supportLunch: 'lunchValue',
  supportDinner: 'dinnerValue',
  supportOther: 'otherValue',
  supportStay: 'stayValue',
} as const;
type Amount = keyof typeof amounts;

/** Reads the costs from the record of a trip. */
export function costsOf(trip: Trip): CostValues {
  const { kmValue, daysMove, costNote, typePeople, typeKM, workingKm } = trip;
  const entered = Object.entries(amounts).map(([name, value]) => [value, trip[name as Amount]]);
  return { kmValue, daysMove, costNote, typePeople, typeKM, workingKm, ...Object.fromEntries(entered) };
}

interface Rule {
  /** The amounts that are stored in the trip's record. */
  gives: readonly Amount[];
  copies?: readonly ('kmValue' | 'costNote' | 'typePeople' | 'typeKM' | 'workingKm')[];
  /** The amounts that add up to `totalKM`. */
  moving?: readonly Amount[];
  /** The amounts that add up to `totalSupport`; by default those of `gives`. */
  total?: readonly Amount[];
  /** VND a kilometre. */
  perKm?: number;
  /** VND for each travel day. */
  perDay?: number;
}

/** VND for each kilometre. */
export const kilometre = 1_200;
/** VND for each travel day. */
export const dayOnWay = 250_000;

/** For editions without a rule of their own. */
const business_Trevik: Rule = {
  copies: ['kmValue'],
  perKm: kilometre,
  gives: [
    'supportKM',
    'supportVehical',
    'supportVehicalOther',
    'supportNight',
    'supportLunch',
    'supportDinner',
    'supportOther',
  ],
  moving: ['supportKM', 'supportVehical', 'supportVehicalOther'],
};
const business_Trevik_BySup: Rule = {
  perDay: dayOnWay,
  gives: ['supportVehical', 'supportLunch', 'supportDinner', 'supportOther', 'supportStay', 'supportVehicalOther'],
  moving: ['supportVehical'],
};
const business_Nolwen: Rule = {
  copies: ['kmValue', 'typePeople', 'workingKm', 'typeKM'],
  gives: ['supportKM', 'supportVehical', 'supportNight', 'supportLunch', 'supportVehicalOther'],
  moving: ['supportKM', 'supportVehical'],
};
const business_NRL: Rule = { gives: ['supportKM', 'supportVehical', 'supportNight', 'supportLunch'] };
const business_Halbrin: Rule = { ...business_NRL, copies: ['costNote'], moving: ['supportVehical'] };
const business_Tovrin: Rule = {
  gives: ['supportVehical', 'supportLunch', 'supportNight', 'supportOther'],
  moving: ['supportVehical'],
};
const business_Garvo: Rule = {
  copies: ['kmValue'],
  gives: ['supportLunch', 'supportNight', 'supportVehical'],
  moving: ['supportVehical'],
};
const business_Jorvek: Rule = {
  ...business_Garvo,
  gives: ['supportLunch', 'supportNight'],
  total: business_Garvo.gives,
};
const business_Bellun: Rule = {
  ...business_Garvo,
  gives: ['supportLunch', 'supportNight', 'supportVehicalOther'],
  total: [...business_Garvo.gives, 'supportVehicalOther'],
};
const business_Lumora: Rule = {
  gives: ['supportVehical', 'supportLunch', 'supportDinner', 'supportNight', 'supportOther'],
  moving: ['supportVehical'],
};
const business_Wendal: Rule = {
  copies: ['kmValue'],
  gives: ['supportKM', 'supportLunch', 'supportNight', 'supportVehicalOther', 'supportOther'],
  moving: ['supportKM', 'supportVehicalOther'],
};

const rules: Partial<Record<TripKind, Rule>> = {
  nolwen: business_Nolwen,
  glnSUP: business_Trevik_BySup,
  halbrin: business_Halbrin,
  tovrin: business_Tovrin,
  jorvek: business_Jorvek,
  kembly: business_Jorvek,
  myrro: business_NRL,
  bellun: business_Bellun,
  plx: business_Garvo,
  lumora: business_Lumora,
  wendal: business_Wendal,
};

const numberOf = (value: Flag | undefined) => Number(value) || 0;

/** Returns the costs with their totals for the trip's record. Amounts are neither rounded nor capped. */
export function getBusinesDataSupport(values: CostValues, kind: TripKind): Trip {
  if (kind === 'ravenel') return {};
  const rule = rules[kind] ?? business_Trevik;
  const known = rule.perKm ? { ...values, supportKM: numberOf(values.kmValue) * rule.perKm } : values;
  const amountOf = (name: Amount) => numberOf(known[amounts[name]]);
  const sum = (names: readonly Amount[]) => names.reduce((total, name) => total + amountOf(name), 0);
  const days = numberOf(values.daysMove);
  return {
    ...Object.fromEntries((rule.copies ?? []).map((name) => [name, values[name]])),
    ...(rule.copies?.includes('costNote') && { costNote: values.costNote || null }),
    ...Object.fromEntries(rule.gives.map((name) => [name, amountOf(name)])),
    ...(rule.perDay && { kmValue: 0, supportKM: 0, daysMove: days }),
    ...(rule.moving && { totalKM: sum(rule.moving) }),
    totalSupport: sum(rule.total ?? rule.gives) + days * (rule.perDay ?? 0),
  };
}
