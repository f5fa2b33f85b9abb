import { dayjs, today } from '@/core/format/dates';
import { type Delivery, deliver } from '@/core/request/ask';
import type { ApiReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo } from '@/core/state/types';
import { markRecordsSent, markRecordsUnsent } from '@/storage/photos/photoWrites';

type Text = string | null;

/** The statuses of a day. Only the server locks days. */
export const statuses = [
  { id: 1, name: 'Đề xuất' },
  { id: 2, name: 'Chờ xác nhận' },
  { id: 3, name: 'Xác nhận' },
  { id: 4, name: 'Từ chối' },
  { id: 5, name: 'Khóa' },
] as const;
export type Status = (typeof statuses)[number]['id'];

/** A day of the timesheet that is or may be corrected; the texts are shown as they come. */
export interface IssueDay {
  employeeId: number;
  employeeName: Text;
  workDate: string;
  /** The deadline for proposals and decisions, "YYYY-MM-DD HH:mm:ss". */
  endTime: Text;
  totalActual: Text;
  timeInStore: Text;
  timeCI: Text;
  timeCO: Text;
  totalShopActual: number | Text;
  /** JSON text of the stores visited. */
  shopDetail?: Text;
  shiftCode: Text;
  /** The reason, the employee's note and the manager's. */
  subNote: Text;
  submitNote: Text;
  confirmNote: Text;
  /** JSON text of the photos. */
  evidence?: Text;
  confirmTime: Text;
  confirmBy: Text;
  tabId: Status;
  attendantId: number | string;
}

/** Both members hold the path at the server. */
export interface EvidenceEntry {
  photo: string;
  photoPath: string;
}

/** A new status of a day. */
export interface DayChange extends Pick<IssueDay, 'employeeId' | 'workDate' | 'tabId'> {
  statusId: Status;
  subNote?: string;
  note?: string;
  /** The text of the notification to the manager or the employee. */
  notify: string;
  shiftCode?: string;
  /** JSON text of the photos. */
  evidence?: string;
  /** The photos of `evidence` as rows of the database. */
  photos?: PhotoInfo[];
}

/** First and last day, "YYYYMMDD". */
export interface Range {
  fromDate: string;
  toDate: string;
}

/** A month back, since the days before the first of a month are open to corrections, too. */
export const latestDays = (): Range => ({
  fromDate: dayjs().subtract(1, 'month').format('YYYYMMDD'),
  toDate: String(today()),
});

const list: Endpoint<ApiReply> = {
  method: 'POST',
  address: 'timesheet/attendantissue',
  twice: true,
  failure: { statusId: 0, messager: 'Lỗi kết nối đến hệ thống. Vui lòng thử lại sau!' },
};
const update: Endpoint<ApiReply> = {
  method: 'POST',
  address: 'timesheet/confirmattendantissue',
  twice: true,
  failure: {
    statusId: 0,
    messager: 'Lỗi kết nối đến hệ thống. Chưa gửi được báo cáo. Vui lòng thử lại sau!',
  },
};

/** Loads the days with a status. The server decides whose days the user gets. */
export const getDataSuggestTimeSheet = (range: Range, statusId: Status) =>
  request(list, { body: { ...range, statusId } });

/**
 * Sends, withdraws, approves or rejects a proposal. Its photos count as sent from the beginning, unless the server
 * refuses it. Otherwise photos that the server names might be deleted before their files are sent.
 */
export async function UpdateSuggestTimeSheet({ photos = [], ...change }: DayChange): Promise<Delivery<ApiReply>> {
  const waiting = photos.filter(({ dataUpload }) => dataUpload !== 1);
  await markRecordsSent(waiting);
  const answer = await deliver(update, { body: change });
  if (!answer.isAccepted && !answer.isLost) await markRecordsUnsent(waiting);
  return answer;
}

/** The key of a day in one of its statuses, for its entries and photos. */
export const keyOf = ({ tabId, attendantId }: Pick<IssueDay, 'tabId' | 'attendantId'>) => `${tabId}_${attendantId}`;
