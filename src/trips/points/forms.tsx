import type { StepProps } from '../model/context';

// The first step where a trip leads over points, as each edition has it.

export const JorvekCreateTripsSR = (_props: StepProps) => null;
export const KemblyCreateTripsSR = (_props: StepProps) => null;
export const BellunCreateTripsSR = (_props: StepProps) => null;
export const GarvoCreateTripsSR = (_props: StepProps) => null;
