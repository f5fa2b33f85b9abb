import { alertWarning } from '@/core/overlay/dialogs';
import { useLoaded } from '@/core/view/useLoaded';
import { GetBusinesTrips } from '@/storage/trips/trips';
import { dayOf, monthsOf } from '../../model/days';
import type { Trip } from '../../model/trip';
import { advanceName, checkInputData, mustNotCollide, refusalOf, type Settings } from '../rules';
import type { TripPoints } from '../useTripPoints';

/** Returns a function that finds the user's trips in the months of this one, and loads them if necessary. */
function useOtherTrips({ fromDate = '', toDate = '' }: Trip, isWanted: boolean) {
  const months = monthsOf(dayOf(fromDate), dayOf(toDate));
  const load = async () => (isWanted ? GetBusinesTrips(months.fromDate, months.toDate) : []);
  const { data } = useLoaded(load, `${months.fromDate} ${months.toDate}`);
  return async () => data ?? load();
}

/** Goes on to the costs if the trip is allowed and complete. Otherwise, the user is told what is wrong. */
export function useForward(
  { trip, terms: { edition }, termsNow, isChange, showFault, run, goOn }: TripPoints,
  settings: Settings,
  tripConfig: unknown,
) {
  const otherTrips = useOtherTrips(trip, mustNotCollide(edition, settings));
  return () =>
    run(async () => {
      const others = await otherTrips();
      const terms = termsNow();
      const refusal = refusalOf({ ...terms, settings, tripConfig, isChange, others });
      if (refusal) return alertWarning(refusal);
      const { text, field } = checkInputData(terms);
      if (text) {
        alertWarning(`Nhập đầy đủ thông tin: ${text}`);
        return showFault({ field });
      }
      if (terms.edition.costs === 'priced' && terms.trip.isUpdateAdvance) {
        alertWarning(`${advanceName(terms)} có thay đổi, kiểm tra lại các chi phí của thông tin chặng đường!`);
        return showFault({ field: 'provinceList' });
      }
      await goOn();
    });
}
