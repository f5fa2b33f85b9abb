import type { ScreenProps } from '@/core/navigation/navigation';
import { CostMenu } from '../costs/CostMenu';
import { MODE } from '../model/modes';
import { CreateNewTrip } from '../places/CreateNewTrip';
import { UploadDocument } from '../settlement/UploadDocument';
import { TripResult } from '../summary/TripResult';
import { TripHome } from './TripHome';
import { useTripHome } from './useTripHome';

const steps = {
  [MODE.CREATE]: CreateNewTrip,
  [MODE.UPDATE]: CreateNewTrip,
  [MODE.COST]: CostMenu,
  [MODE.RESULT]: TripResult,
};

/** Business trips: their lists, and in their place the steps in which one is planned, or its bills. */
export function HomeBusinessMenu({ navigation }: ScreenProps) {
  const home = useTripHome();
  const { running, next, back } = home.wizard;
  if (home.document) return <UploadDocument document={home.document} onClose={home.closeDocument} />;
  if (!running) return <TripHome home={home} navigation={navigation} />;
  const Step = steps[running.mode];
  return <Step context={running.context} trips={home.lists.trips} onNext={next} onBack={back} />;
}
