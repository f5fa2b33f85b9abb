import { FaultPlace } from '@/components/form/fault';
import { shownNumber } from '@/components/number/rules';
import type { StepProps } from '../model/context';
import { StepPage } from '../parts/StepPage';
import { CostInput } from './CostInput';
import type { CostEdition } from './edition';
import { useCosts } from './useCosts';

interface Props extends StepProps {
  edition: CostEdition;
}

/** The second step of a trip: what it costs. */
export function CostStep({ edition, ...props }: Props) {
  const form = useCosts(edition, props);
  const { left } = form;
  return (
    <FaultPlace value={form.fault}>
      <StepPage
        step="costs"
        title={left === undefined ? undefined : `Hạn mức ${shownNumber(left)} VNĐ`}
        isHighLight={Number(left) < 0}
        onBack={form.leave}
        onForward={form.goOn}
      >
        {form.rows.map((row) => (
          <CostInput key={row.type} row={row} form={form} />
        ))}
      </StepPage>
    </FaultPlace>
  );
}
