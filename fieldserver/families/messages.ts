import { dayNumber, timeText } from '../clock.ts';
import { oldMessages } from '../data/messages.ts';
import { found, get, paths, post, reply } from '../request.ts';
import type { State } from '../state.ts';

interface InAppAction {
  name: 'FeedBack' | 'SkipButton' | 'ReadButton' | (string & {});
  label: string;
  noteLength?: number;
  timer?: number;
}

export interface NewMessage {
  title: string;
  body: string;
  /** "InApp", "Payslip" or a kind of notice; by default "Notice". */
  typeReport?: string;
  /** A route, a whole address, or the path of a web page on this server. */
  hyperLinks?: string;
  /** The page and the buttons of an in-app message. */
  content?: string;
  config?: InAppAction[];
  /** For one employee only. */
  employeeId?: number;
}

type Message = NewMessage & { id: number; createdDate: string };

const messages = (state: State) => state.records<Message>('message');
/** The in-app messages that an employee has answered. */
const answered = (state: State) => state.records<object>('answered');
const everybody = 0;

export const addMessage = (state: State, message: NewMessage) =>
  messages(state).add((id) => ({
    typeReport: 'Notice',
    ...message,
    id,
    createdDate: timeText().replace(' ', 'T'),
  }));

/** Adds the first messages. They count as answered, so that none of them opens by itself. */
export function seedMessages(state: State) {
  if (messages(state).all().length) return;
  for (const message of oldMessages) answered(state).put(`${everybody}/${addMessage(state, message)}`, {});
}

const downloadMessages = get(paths.URL_DOWNLOAD_MESSENGER, ({ header, employee, base, state }) =>
  messages(state)
    .all()
    .filter(
      ({ id, employeeId }) => id > Number(header('LastId')) && [undefined, employee.employeeId].includes(employeeId),
    )
    .map(({ content, config, employeeId, ...row }) => ({
      ...row,
      hyperLinks: row.hyperLinks?.replace(/^web\//, `${base}web/`),
    })),
);

/** Returns an in-app message. One that was already answered is returned only if the user opens it. */
const inApp = get('notify/inapp', ({ header, employee, state }) => {
  const message = messages(state).get(header('inAppId'));
  const done = [everybody, employee.employeeId].some((who) => answered(state).get(`${who}/${message?.id}`));
  if (message?.typeReport !== 'InApp' || (done && header('isViewDetail') !== '1')) return found([]);
  const { title, content = '', createdDate, config = [] } = message;
  return found([{ title, content, createdDate, config: JSON.stringify(config) }]);
});

const readInApp = post<{ inAppId: number }[]>('notify/loginapp', 'twice', ({ body, employee, state }) => {
  for (const log of body) answered(state).put(`${employee.employeeId}/${log.inAppId}`, log);
  return reply(200, 'Đã ghi nhận');
});

interface ReportRequest {
  title: string;
  body: string;
  employeeId: number;
  shopId: number;
  reportId: number;
}

/** The managers' requests for a store's report, by day, store and employee. */
export const asked = (state: State) => state.records<object>('reportRequest');
export const askedKey = ({ employeeId, shopId }: Pick<ReportRequest, 'employeeId' | 'shopId'>) =>
  `${dayNumber()}/${shopId}/${employeeId}`;

const requestReport = post<ReportRequest>('notify/requestreport', 'once', ({ body: request, state, push }) => {
  const { title, body, employeeId, shopId, reportId } = request;
  asked(state).put(askedKey(request), {});
  addMessage(state, { title, body, employeeId, typeReport: 'Display' });
  const data = { type: 'REQUEST', shopId: String(shopId), reportId: String(reportId) };
  push({ notification: { title, body }, data }, employeeId);
  return reply(200, 'Đã gửi thông báo');
});

interface UsageLog {
  logType: number;
  logValue: string;
  logMess: string;
}

/** What the employees did, such as watching a training video. */
export const usageLogs = (state: State) => state.records<UsageLog & { employeeId: number }>('usageLog');

const usageLog = post<UsageLog>('log/logs', 'twice', ({ body, employee, state }) => {
  usageLogs(state).add(() => ({ ...body, employeeId: employee.employeeId }));
  return reply(200, 'Đã ghi nhận');
});

export const messageRequests = [downloadMessages, inApp, readInApp, requestReport, usageLog];
