/*
 * Picks the form for the first step by the kind that `useTripKind` returns. Two factories bind an
 * edition to a shared step, so the variants differ only in the edition that `PlacesStep` or
 * `PointsStep` receives. The step's props pass through unchanged.
 */
import type { ComponentType } from 'react';
import type { StepProps } from '../model/context';
import { type TripKind, useTripKind } from '../model/kinds';
import { bellun, jorvek, kembly, type PointEdition, plx } from '../points/editions';
import { PointsStep } from '../points/form/PointsStep';
import { editions, type PlacesEdition } from './editions';
import { PlacesStep } from './PlacesStep';

/**
 * Call this at module level, as below, and not while rendering: each call makes a new component
 * type, and React would remount the form and lose its entries.
 */
const betweenPlaces = (edition: PlacesEdition) => (props: StepProps) => <PlacesStep {...props} edition={edition} />;
const overPoints = (edition: PointEdition) => (props: StepProps) => <PointsStep {...props} edition={edition} />;

export const CreateTrips = betweenPlaces(editions.default);
export const CreateTripsSR = betweenPlaces(editions.glnSR);
export const CreateTripMultiple = betweenPlaces(editions.glnSUP);
export const HBNCreateTripsSR = betweenPlaces(editions.halbrin);
export const JWPCreateTripsSR = betweenPlaces(editions.tovrin);
export const NRLCreateTripsSR = betweenPlaces(editions.myrro);
export const LumoraCreateTrips = betweenPlaces(editions.lumora);
export const WendalCreateTrips = betweenPlaces(editions.wendal);
export const JorvekCreateTripsSR = overPoints(jorvek);
export const KemblyCreateTripsSR = overPoints(kembly);
export const BellunCreateTripsSR = overPoints(bellun);
export const GarvoCreateTripsSR = overPoints(plx);

const forms: Partial<Record<TripKind, ComponentType<StepProps>>> = {
  glnSR: CreateTripsSR,
  glnSUP: CreateTripMultiple,
  halbrin: HBNCreateTripsSR,
  tovrin: JWPCreateTripsSR,
  jorvek: JorvekCreateTripsSR,
  kembly: KemblyCreateTripsSR,
  myrro: NRLCreateTripsSR,
  bellun: BellunCreateTripsSR,
  plx: GarvoCreateTripsSR,
  lumora: LumoraCreateTrips,
  wendal: WendalCreateTrips,
};

/** The first step of a trip, in the variant for this edition and role. */
export function CreateNewTrip(props: StepProps) {
  // A kind without an entry falls back to `CreateTrips`. Since `forms` is partial, the compiler
  // doesn't report a kind that is left out.
  const Form = forms[useTripKind()] ?? CreateTrips;
  return <Form {...props} />;
}
