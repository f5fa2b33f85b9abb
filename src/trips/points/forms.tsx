import type { StepProps } from '../model/context';
import { bellun, jorvek, kembly, plx } from './editions';
import { PointsStep } from './form/PointsStep';

// The first step where a trip leads over points, as each edition has it.

export const JorvekCreateTripsSR = (props: StepProps) => <PointsStep {...props} edition={jorvek} />;
export const KemblyCreateTripsSR = (props: StepProps) => <PointsStep {...props} edition={kembly} />;
export const BellunCreateTripsSR = (props: StepProps) => <PointsStep {...props} edition={bellun} />;
export const GarvoCreateTripsSR = (props: StepProps) => <PointsStep {...props} edition={plx} />;
