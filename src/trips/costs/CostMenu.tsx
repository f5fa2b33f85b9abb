import type { StepProps } from '../model/context';

export function CostMenu(_props: StepProps) {
  return null;
}
