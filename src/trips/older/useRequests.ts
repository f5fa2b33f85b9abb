import { useRef, useState } from 'react';
import { runChecks } from '@/core/checks/checks';
import { mayDrop } from '@/core/navigation/leaving';
import { closeScreen, type Navigation } from '@/core/navigation/navigation';
import { alertError, MessageInfo } from '@/core/overlay/dialogs';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { sendNewForm } from '@/storage/send/sendNew';
import { GetListWorkingSchedule, UploadBussinessTrip } from '@/storage/trips/trips';
import type { TripDays } from '../model/days';
import { sendChecks } from './checks';
import { findRequests, nameOfRequest } from './listed';
import { newRequest, remainingIn, type SentRequest, type TripRequest, type TripRequestRow } from './request';

/**
 * Changed values, or a function that returns them for the current request. Use a function for results that come later.
 */
export type Change = Partial<TripRequest> | ((now: TripRequest) => Partial<TripRequest>);

/** The state of the screen: which view is open, and the request in it. */
export function useRequests(navigation: Navigation) {
  const [row, setRow] = useState<TripRequestRow>();
  const [request, setRequest] = useState<TripRequest>();
  /** The money that is left for the employee; undefined until a request has it. */
  const [remaining, setRemaining] = useState<number>();
  const [isSending, run] = useBusy();
  const hasEntries = !!request?.isChanged;
  useUnsaved(hasEntries);

  const edit = (change: Change) =>
    setRequest((now) => now && { ...now, ...(change instanceof Function ? change(now) : change), isChanged: true });
  const mayLeave = async () => !isSending && (!hasEntries || (await mayDrop()));

  const asked = useRef<TripDays>(undefined);
  /** Returns the requests of a period. Only the period that was chosen last sets the money that is left. */
  const list = async (days: TripDays) => {
    asked.current = days;
    const rows = await GetListWorkingSchedule<TripRequestRow>(String(days.fromDate), String(days.toDate));
    if (asked.current === days) setRemaining((known) => remainingIn(rows) ?? known);
    return rows;
  };

  const send = async (sent: SentRequest) => {
    if (!(await runChecks(sendChecks, { sent, remaining }))) return;
    const answer = await sendNewForm({
      name: 'TRIP REQUEST',
      item: sent,
      nameOf: nameOfRequest,
      find: findRequests,
      send: () => UploadBussinessTrip(sent),
    });
    if (!answer) return;
    if (!answer.isAccepted) return alertError(answer.text);
    setRequest(undefined);
    MessageInfo(answer.text || 'Đã gửi đề xuất công tác');
  };

  const view: 'history' | 'input' | 'details' = row || request?.workingplan ? 'details' : request ? 'input' : 'history';
  return {
    view,
    row,
    request,
    remaining,
    isSending,
    list,
    edit,
    open: setRow,
    begin: () => setRequest(newRequest()),
    send: (sent: SentRequest) => run(() => send(sent)),
    async back() {
      if (row) setRow(undefined);
      else if (request?.workingplan) isSending || edit({ workingplan: undefined });
      else if (await mayLeave()) setRequest(undefined);
    },
    async close() {
      if (await mayLeave()) closeScreen(navigation);
    },
  };
}

type Requests = ReturnType<typeof useRequests>;

export interface ViewProps {
  requests: Requests;
  /** Shows a place "latitude,longitude" on the map. */
  onMap: (position: string) => void;
}
