import type { ComponentType } from 'react';
import type { StepProps } from '../model/context';
import { type TripKind, useTripKind } from '../model/kinds';
import * as points from '../points/forms';
import * as forms from './forms';

const editions: Partial<Record<TripKind, ComponentType<StepProps>>> = {
  glnSR: forms.CreateTripsSR,
  glnSUP: forms.CreateTripMultiple,
  halbrin: forms.HBNCreateTripsSR,
  tovrin: forms.JWPCreateTripsSR,
  jorvek: points.JorvekCreateTripsSR,
  kembly: points.KemblyCreateTripsSR,
  myrro: forms.NRLCreateTripsSR,
  bellun: points.BellunCreateTripsSR,
  plx: points.GarvoCreateTripsSR,
  lumora: forms.LumoraCreateTrips,
  wendal: forms.WendalCreateTrips,
};

/** When and where a trip goes, as the edition asks for it. */
export function CreateNewTrip(props: StepProps) {
  const Form = editions[useTripKind()] ?? forms.CreateTrips;
  return <Form {...props} />;
}
