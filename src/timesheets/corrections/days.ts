import { dayjs, today } from '@/core/format/dates';
import { type Delivery, deliver } from '@/core/request/ask';
import type { ApiReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo } from '@/core/state/types';
import { markRecordsSent, markRecordsUnsent } from '@/storage/photos/photoWrites';

type Text = string | null;

/** Where a day stands. The server alone locks days. */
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
  /** "YYYY-MM-DD HH:mm:ss": until then something can be done about it. */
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
  /** What the other side reads in its message. */
  notify: string;
  shiftCode?: string;
  /** JSON text of the photos. */
  evidence?: string;
  /** The phone's own ones among them. */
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

/** The days of a status; whose they are, the server decides. */
export const getDataSuggestTimeSheet = (range: Range, statusId: Status) =>
  request(list, { body: { ...range, statusId } });

/**
 * Sends, withdraws, approves or rejects. Its photos count as sent from the beginning until it is refused: whatever becomes
 * of the answer, those that the server names are not deleted before their files have arrived.
 */
export async function UpdateSuggestTimeSheet({ photos = [], ...change }: DayChange): Promise<Delivery<ApiReply>> {
  const waiting = photos.filter(({ dataUpload }) => dataUpload !== 1);
  await markRecordsSent(waiting);
  const answer = await deliver(update, { body: change });
  if (!answer.isAccepted && !answer.isLost) await markRecordsUnsent(waiting);
  return answer;
}

/** A day in one of its statuses: what is entered or photographed for it is found by this. */
export const keyOf = ({ tabId, attendantId }: Pick<IssueDay, 'tabId' | 'attendantId'>) => `${tabId}_${attendantId}`;
