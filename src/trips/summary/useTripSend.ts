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

/** What is left of the trip's record after it was sent. */
const daysAlone = ({ fromDate, toDate, dateFilterFrom, dateFilterTo }: Trip): Trip => ({
  loadCalendar: false,
  fromDate,
  toDate,
  dateFilterFrom,
  dateFilterTo,
});

/** Sends the trip once: if no answer came, the next send first looks for the trip in the server's list. */
export function useTripSend({ context, onNext }: StepProps) {
  const kind = useTripKind();
  const { trip, setTrip } = useTrip();
  const [, ask] = useBusy();
  const [busy, run] = useBusy();
  const [isSent, setSent] = useState(false);

  /** The trip, with its id if an earlier send has arrived although no answer came. */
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
      // From here on, the user must not leave the page and change what is being sent.
      await run(async () => (await runChecks([online('toast')], undefined)) && upload());
    });
  return { trip, busy, isSent, send };
}
