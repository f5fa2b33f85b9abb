import { deliver } from '../request/ask';
import type { ApiReply } from '../request/reply';
import { type Endpoint, request } from '../request/request';

export interface InAppMessage {
  title: string | null;
  /** HTML. */
  content: string;
  createdDate: string;
  /** JSON text of a list of `InAppAction`. */
  config: string | null;
}

export interface InAppReadLog {
  inAppId: number;
  opentime: string;
  closetime: string;
  feedback: string | null;
}

const failure: ApiReply = { statusId: 404, messager: "can't conected api", data: [] };
// The user waits for most of these requests and can't leave the message meanwhile.
const patience = 30_000;
const inApp: Endpoint<ApiReply> = { address: 'notify/inapp', patience, failure };
const readLog: Endpoint<ApiReply> = { method: 'POST', address: 'notify/loginapp', twice: true, patience, failure };
const reportRequest: Endpoint<ApiReply> = { method: 'POST', address: 'notify/requestreport', patience, failure };
const usageLog: Endpoint<ApiReply | null> = {
  method: 'POST',
  address: 'log/logs',
  twice: true,
  patience,
  unnamed: 'any',
  failure: null,
};
const fresh = { 'Cache-Control': 'no-cache' };

export const NotificationAPI = {
  /** Gets a message if it is to be shown. With `isViewDetail` 1, also one that was already answered. */
  GetInApp: (inAppId: number, isViewDetail: 0 | 1 = 0) =>
    request(inApp, { headers: { ...fresh, inAppId, isViewDetail } }),
  PostLog: (logs: InAppReadLog[]) => request(readLog, { headers: fresh, body: logs }),
  /** Asks an employee for a report that is missing. */
  RequestReportNotify: async (notice: object, done: (reply: ApiReply) => unknown) => {
    await done(await request(reportRequest, { body: notice }));
  },
};

/** Notes what the user does, such as watching a training video. */
export const LogDataToServer = (logType: number, logValue: string, logMess: string) =>
  deliver(usageLog, { body: { logType, logValue, logMess } });
