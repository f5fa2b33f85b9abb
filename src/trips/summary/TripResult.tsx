import type { StepProps } from '../model/context';

export function TripResult(_props: StepProps) {
  return null;
}
