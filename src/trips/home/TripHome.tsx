import type { ScreenProps } from '@/core/navigation/navigation';
import { useBusy } from '@/core/view/useBusy';
import { CostMenu } from '../costs/CostMenu';
import { MODE } from '../model/modes';
import { CreateNewTrip } from '../places/CreateNewTrip';
import { UploadDocument } from '../settlement/UploadDocument';
import { useDocuments } from '../settlement/useDocuments';
import { TripResult } from '../summary/TripResult';
import type { HomeEdition } from './rules';
import { TripLists } from './TripLists';
import { useDecisions } from './useDecisions';
import { usePlanning } from './usePlanning';
import { useTripLists } from './useTripLists';

const steps = {
  [MODE.CREATE]: CreateNewTrip,
  [MODE.UPDATE]: CreateNewTrip,
  [MODE.COST]: CostMenu,
  [MODE.RESULT]: TripResult,
};

/** Shows the lists of trips, the wizard in which a trip is planned, or the bills of a trip. */
export function TripHome({ navigation, edition }: ScreenProps & { edition: HomeEdition }) {
  const lists = useTripLists();
  const [busy, run] = useBusy();
  const planning = usePlanning({ edition, lists, run });
  const decisions = useDecisions({ edition, lists, run });
  const documents = useDocuments(run);
  const { step } = planning;
  if (documents.document) {
    const close = () => {
      documents.close();
      // The user may have changed the trip there. The bills of a month reload by themselves.
      if (lists.view !== 'bills') void lists.reload();
    };
    return <UploadDocument document={documents.document} onClose={close} />;
  }
  if (step) {
    const Step = steps[step.mode];
    return <Step {...step.props} />;
  }
  return (
    <TripLists
      navigation={navigation}
      lists={lists}
      planning={planning}
      decisions={decisions}
      documents={documents}
      hasResults={!!edition.refusalOfPlus}
      busy={busy}
    />
  );
}
