import { useEffect, useRef } from 'react';
import { dayjs } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import { alertError, alertWarning } from '@/core/overlay/dialogs';
import { useBusy } from '@/core/view/useBusy';
import { type BusinessTripRow, GetBusinesTrips } from '@/storage/trips/trips';
import { advanceName, checkInputData, refusalOf, type Settings } from '../rules';
import type { TripPoints } from '../useTripPoints';

/** The trips of this month, asked for as the form opens. When they don't come, none collides. */
function useMonthTrips(isWanted: boolean) {
  const asked = useRef<Promise<BusinessTripRow[]>>(undefined);
  useEffect(() => {
    if (!isWanted) return;
    const dayOfMonth = (end: 'startOf' | 'endOf') => dayjs()[end]('month').format('YYYYMMDD');
    asked.current = GetBusinesTrips(dayOfMonth('startOf'), dayOfMonth('endOf')).catch((error: Error) => {
      alertError(error.message);
      return [];
    });
  }, [isWanted]);
  return async () => (await asked.current) ?? [];
}

/** Goes on to the costs once the trip is complete, or leads to what it lacks. */
export function useForward(
  { termsNow, isChange, showFault, goOn }: TripPoints,
  settings: Settings,
  tripConfig: unknown,
) {
  const monthTrips = useMonthTrips(isOn(settings.isCheckDoubleDate));
  const [busy, run] = useBusy();
  const check = () =>
    run(async () => {
      const others = await monthTrips();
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
  return [busy, check] as const;
}
