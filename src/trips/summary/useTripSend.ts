import { useState } from 'react';
import { agrees, online, runChecks } from '@/core/checks/checks';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { useBusy } from '@/core/view/useBusy';
import { GetBusinesTrips, UploadBusiness } from '@/storage/trips/trips';
import type { StepProps } from '../model/context';
import { useTripKind } from '../model/kinds';
import { tripToSend } from '../model/sendTrip';
import { type Trip, useTrip } from '../model/trip';
import { actionOf, arrivedAs } from './sending';

const question =
  'Bạn có đồng ý với chi phí công tác và thời gian của chuyến đi như trên, nếu có vui lòng xác nhận để gửi yêu cầu';

/** What a trip leaves behind once it is sent. */
const daysAlone = ({ fromDate, toDate, dateFilterFrom, dateFilterTo }: Trip): Trip => ({
  loadCalendar: false,
  fromDate,
  toDate,
  dateFilterFrom,
  dateFilterTo,
});

/** Sends the trip that is planned, once: after a lost answer the list tells first whether it arrived. */
export function useTripSend({ context, onNext }: StepProps) {
  const kind = useTripKind();
  const { trip, setTrip } = useTrip();
  const [, ask] = useBusy();
  const [busy, run] = useBusy();
  const [isSent, setSent] = useState(false);

  /** The trip with its id, where it had arrived without our knowing. */
  const known = async (): Promise<Trip> => {
    const { unanswered, idTrip } = trip;
    if (!unanswered || idTrip) return trip;
    const { trip: sent, before } = unanswered;
    const listed = await GetBusinesTrips(String(sent.fromDate), String(sent.toDate));
    return { ...trip, idTrip: arrivedAs(sent, listed, before)?.idTrip };
  };

  const upload = async () => {
    const leaving = await known();
    const { isAccepted, isLost, text } = await UploadBusiness(
      actionOf(leaving, context.entry, kind),
      tripToSend(leaving, context.position),
    );
    if (!isAccepted) {
      // A reply without a reason may come from a server that has failed after it took the trip.
      setTrip(isLost || !text ? { ...leaving, unanswered: { trip: leaving, before: context.trips } } : leaving);
      return alertError(text);
    }
    setSent(true);
    setTrip(daysAlone(trip));
    await onNext();
    alertNotify(text || 'Đã gửi chuyến công tác');
  };
  const send = () =>
    ask(async () => {
      if (!(await runChecks([agrees('Xác nhận', question, 'Xác nhận')], undefined))) return;
      // From here on nobody leaves the page and changes what is sent.
      await run(async () => (await runChecks([online('toast')], undefined)) && upload());
    });
  return { trip, busy, isSent, send };
}
