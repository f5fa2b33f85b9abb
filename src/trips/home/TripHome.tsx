import type { ScreenProps } from '@/core/navigation/navigation';
import { CostMenu } from '../costs/CostMenu';
import { MODE } from '../model/modes';
import { CreateNewTrip } from '../places/CreateNewTrip';
import { UploadDocument } from '../settlement/UploadDocument';
import { TripResult } from '../summary/TripResult';
import type { HomeEdition } from './rules';
import { TripLists } from './TripLists';
import { useTripHome } from './useTripHome';

const steps = {
  [MODE.CREATE]: CreateNewTrip,
  [MODE.UPDATE]: CreateNewTrip,
  [MODE.COST]: CostMenu,
  [MODE.RESULT]: TripResult,
};

/** The lists of trips, and in their place the steps in which one is planned, or its bills. */
export function TripHome({ navigation, edition }: ScreenProps & { edition: HomeEdition }) {
  const home = useTripHome(edition);
  const { running, next, back } = home.wizard;
  if (home.document) return <UploadDocument document={home.document} onClose={home.closeDocument} />;
  if (!running) return <TripLists home={home} navigation={navigation} />;
  const Step = steps[running.mode];
  return (
    <Step
      context={{ ...running.context, position: home.position }}
      onDays={home.changeDays}
      onNext={next}
      onBack={back}
    />
  );
}
