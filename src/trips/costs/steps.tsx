import { useLoaded } from '@/core/view/useLoaded';
import { GetDataMasterBusiness } from '@/storage/trips/trips';
import type { StepProps } from '../model/context';
import { CostStep } from './CostStep';
import { bellun } from './editions/bellun';
import { lumora, nrl } from './editions/bounded';
import { halbrin, halbrinOthers } from './editions/halbrin';
import { nolwen } from './editions/nolwen';
import { garvo, jorvek } from './editions/points';
import { tovrin } from './editions/tovrin';
import { trevik, trevikMultiple } from './editions/trevik';
import { wendal } from './editions/wendal';

// The step as each edition has it.

export const CostTrevik = (props: StepProps) => <CostStep {...props} edition={trevik} />;
export const CostTrevikMultiple = (props: StepProps) => <CostStep {...props} edition={trevikMultiple} />;
export const CostHalbrin = (props: StepProps) => <CostStep {...props} edition={halbrin} />;
export const CostHalbrinHBZ = (props: StepProps) => <CostStep {...props} edition={halbrinOthers} />;
export const CostTovrin = (props: StepProps) => <CostStep {...props} edition={tovrin} />;
export const CostJorvek = (props: StepProps) => <CostStep {...props} edition={jorvek} />;
export const CostKembly = CostJorvek;
export const CostGarvo = (props: StepProps) => <CostStep {...props} edition={garvo} />;
export const CostNRL = (props: StepProps) => <CostStep {...props} edition={nrl} />;
export const CostLumora = (props: StepProps) => <CostStep {...props} edition={lumora} />;
export const CostBellun = (props: StepProps) => <CostStep {...props} edition={bellun} />;
export const CostWendal = (props: StepProps) => <CostStep {...props} edition={wendal} />;

export function CostNolwen(props: StepProps) {
  const { data: bands = [] } = useLoaded(() => GetDataMasterBusiness('WorkingScheduleKM'));
  const { data: rooms = [] } = useLoaded(() => GetDataMasterBusiness('PeopleInRoom'));
  return <CostStep {...props} edition={nolwen({ bands, rooms })} />;
}
