import type { ComponentType } from 'react';
import { useAppState } from '@/core/state/store';
import type { StepProps } from '../model/context';
import { type TripKind, useTripKind } from '../model/kinds';
import * as steps from './steps';

const editions: Partial<Record<TripKind, ComponentType<StepProps>>> = {
  glnSUP: steps.CostTrevikMultiple,
  nolwen: steps.CostNolwen,
  halbrin: steps.CostHalbrinHBZ,
  tovrin: steps.CostTovrin,
  jorvek: steps.CostJorvek,
  kembly: steps.CostKembly,
  myrro: steps.CostNRL,
  bellun: steps.CostBellun,
  plx: steps.CostGarvo,
  lumora: steps.CostLumora,
  wendal: steps.CostWendal,
};

/** The costs of a trip, as the edition asks for them. */
export function CostMenu(props: StepProps) {
  const kind = useTripKind();
  const isLimited = useAppState((state) => state.userinfo.groupType === 'SR') && kind === 'halbrin';
  const Step = isLimited ? steps.CostHalbrin : (editions[kind] ?? steps.CostTrevik);
  return <Step {...props} />;
}
