import type { StepProps } from '../model/context';
import { StepPage } from '../parts/StepPage';

export function TripResult({ onBack, onNext }: StepProps) {
  return (
    <StepPage step="result" onBack={onBack} onForward={onNext}>
      {null}
    </StepPage>
  );
}
