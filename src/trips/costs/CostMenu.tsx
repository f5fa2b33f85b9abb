import type { ComponentType } from 'react';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { GetDataMasterBusiness } from '@/storage/trips/trips';
import type { StepProps } from '../model/context';
import { type TripKind, useTripKind } from '../model/kinds';
import { CostStep } from './CostStep';
import type { CostEdition } from './edition';
import { bellun } from './editions/bellun';
import { lumora, myrro } from './editions/bounded';
import { halbrin, halbrinOthers } from './editions/halbrin';
import { nolwen } from './editions/nolwen';
import { jorvek, plx } from './editions/points';
import { glnSUP, standard } from './editions/standard';
import { tovrin } from './editions/tovrin';
import { wendal } from './editions/wendal';

const step = (edition: CostEdition) => (props: StepProps) => <CostStep {...props} edition={edition} />;

export const CostTrevik = step(standard);
export const CostTrevikMultiple = step(glnSUP);
export const CostHalbrin = step(halbrin);
export const CostHalbrinHBZ = step(halbrinOthers);
export const CostTovrin = step(tovrin);
export const CostJorvek = step(jorvek);
export const CostKembly = CostJorvek;
export const CostGarvo = step(plx);
export const CostNRL = step(myrro);
export const CostLumora = step(lumora);
export const CostBellun = step(bellun);
export const CostWendal = step(wendal);

export function CostNolwen(props: StepProps) {
  const { data: bands = [] } = useLoaded(() => GetDataMasterBusiness('WorkingScheduleKM'));
  const { data: rooms = [] } = useLoaded(() => GetDataMasterBusiness('PeopleInRoom'));
  return <CostStep {...props} edition={nolwen({ bands, rooms })} />;
}

const steps: Partial<Record<TripKind, ComponentType<StepProps>>> = {
  glnSUP: CostTrevikMultiple,
  nolwen: CostNolwen,
  halbrin: CostHalbrinHBZ,
  tovrin: CostTovrin,
  jorvek: CostJorvek,
  kembly: CostKembly,
  myrro: CostNRL,
  bellun: CostBellun,
  plx: CostGarvo,
  lumora: CostLumora,
  wendal: CostWendal,
};

/** The cost step of a trip, in the variant for this edition and role. */
export function CostMenu(props: StepProps) {
  const kind = useTripKind();
  const isLimited = useAppState((state) => state.userinfo.groupType === 'SR') && kind === 'halbrin';
  const Step = isLimited ? CostHalbrin : (steps[kind] ?? CostTrevik);
  return <Step {...props} />;
}
