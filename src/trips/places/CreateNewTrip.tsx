import type { StepProps } from '../model/context';

export function CreateNewTrip(_props: StepProps) {
  return null;
}
