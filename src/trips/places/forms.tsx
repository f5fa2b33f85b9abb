/*
 * Binds the shared first step to one entry of `editions` per component, so the components differ
 * in data only and pass their own props on unchanged.
 */
import type { StepProps } from '../model/context';
import { editions } from './editions';
import { PlacesStep } from './PlacesStep';

// The first step of a trip between provinces, as each edition has it.

export const CreateTrips = (props: StepProps) => <PlacesStep {...props} edition={editions.default} />;
export const CreateTripsSR = (props: StepProps) => <PlacesStep {...props} edition={editions.glnSR} />;
/**
 * The names here don't follow the keys of `editions`, so the `edition` prop is what tells which
 * rules apply: this one asks for a list of provinces between two addresses.
 */
export const CreateTripMultiple = (props: StepProps) => <PlacesStep {...props} edition={editions.glnSUP} />;
export const HBNCreateTripsSR = (props: StepProps) => <PlacesStep {...props} edition={editions.halbrin} />;
export const JWPCreateTripsSR = (props: StepProps) => <PlacesStep {...props} edition={editions.tovrin} />;
export const NRLCreateTripsSR = (props: StepProps) => <PlacesStep {...props} edition={editions.myrro} />;
export const LumoraCreateTrips = (props: StepProps) => <PlacesStep {...props} edition={editions.lumora} />;
export const WendalCreateTrips = (props: StepProps) => <PlacesStep {...props} edition={editions.wendal} />;
