import { FaultPlace } from '@/components/form/fault';
import { formatNumber } from '@/core/format/numbers';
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
  const { rows, costs, caps, left, fault, enter, change, leave, goOn } = useCosts(edition, props);
  return (
    <FaultPlace value={fault}>
      <StepPage
        step="costs"
        title={left === undefined ? undefined : `Hạn mức ${formatNumber(left, ',') || 0} VNĐ`}
        isHighLight={Number(left) < 0}
        onBack={leave}
        onForward={goOn}
      >
        {rows.map((row) => (
          <CostInput
            key={row.type}
            row={row}
            costs={costs}
            cap={row.column && row.column !== 'costNote' ? caps?.[row.column] : undefined}
            aboveCap={edition.aboveCap}
            onEnter={enter}
            onChange={change}
          />
        ))}
      </StepPage>
    </FaultPlace>
  );
}
