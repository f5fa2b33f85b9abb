import type { StepProps } from '../model/context';
import { halbrin, lumora, standard } from './editions';
import { PlacesStep } from './PlacesStep';

// The first step of a trip between provinces, as each edition has it.

export const CreateTrips = (props: StepProps) => <PlacesStep {...props} edition={standard} />;
export const HBNCreateTripsSR = (props: StepProps) => <PlacesStep {...props} edition={halbrin} />;
export const LumoraCreateTrips = (props: StepProps) => <PlacesStep {...props} edition={lumora} />;
