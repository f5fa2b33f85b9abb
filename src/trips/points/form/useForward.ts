import { useEffect, useRef } from 'react';
import { isOn } from '@/core/format/read';
import { alertError, alertWarning } from '@/core/overlay/dialogs';
import { type BusinessTripRow, GetBusinesTrips } from '@/storage/trips/trips';
import { dayOf, monthsOf } from '../../model/days';
import type { Trip } from '../../model/trip';
import { advanceName, checkInputData, refusalOf, type Settings } from '../rules';
import type { TripPoints } from '../useTripPoints';

/** The trips of the months in which this one lies. What does not come is asked for once more before the trip goes on. */
function useOtherTrips({ fromDate = '', toDate = '' }: Trip, isWanted: boolean) {
  const months = monthsOf(dayOf(fromDate), dayOf(toDate));
  const asked = useRef<Promise<BusinessTripRow[]>>(undefined);
  useEffect(() => {
    if (!isWanted) return;
    asked.current = GetBusinesTrips(months.fromDate, months.toDate);
    asked.current.catch((error: Error) => alertError(error.message));
  }, [isWanted, months.fromDate, months.toDate]);
  return async () => (await asked.current?.catch(() => GetBusinesTrips(months.fromDate, months.toDate))) ?? [];
}

/** Goes on to the costs once the trip is complete, or leads to what it lacks. */
export function useForward(
  { trip, termsNow, isChange, showFault, run, goOn }: TripPoints,
  settings: Settings,
  tripConfig: unknown,
) {
  const otherTrips = useOtherTrips(trip, isOn(settings.isCheckDoubleDate));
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
