import { dayjs } from '@/core/format/dates';
import { listIn, recordIn } from '@/core/format/read';
import { checkNetwork, noNetwork } from '@/core/network/network';
import type { ApiReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

type Text = string | null;

interface ServedPhoto {
  AttendantPhoto: Text;
  AttendantType: Text;
  Distance: Text;
  AttendentTime: Text;
}

/** What an employee did at a store in a shift; the texts are shown as they come. */
export interface ServedRow {
  shopId: number;
  employeeId: number;
  shopName: Text;
  employeeName: Text;
  employeeCode: Text;
  shopCode: Text;
  address: Text;
  shiftName: Text;
  isShowOverView?: number | null;
  overViewPath?: Text;
  totalTime: Text;
  /** "0" when there was none. */
  overTime: Text;
  /** JSON text of the photos. */
  photoList?: Text;
}

export type HistoryPhoto = ServedPhoto & { photoPath: Text };
export type HistoryRow = ServedRow & { photos: HistoryPhoto[] };

/** An employee whose rows can be looked for. */
export interface HistoryEmployee {
  name: Text;
  employeeName: Text;
  employeeCode: Text;
}

export interface History {
  rows: HistoryRow[];
  employees: HistoryEmployee[];
}

const endpoint: Endpoint<ApiReply | null> = { address: 'attendants/history', failure: null };

/** Loads the attendance of a day ("YYYY-MM-DD") that the user may see. Undefined if the reply has no list. */
export async function GetHistoryAttendant(day: string): Promise<History | undefined> {
  if (!(await checkNetwork())) throw new Error(noNetwork);
  const reply = await request(endpoint, { headers: { AttendantDate: dayjs(day).format('YYYYMMDD') } });
  const { table, table1 } = recordIn(reply?.data) ?? {};
  const rows = listIn<ServedRow>(table)?.map((row) => ({ ...row, photos: photosIn(row) }));
  return rows && { rows, employees: listIn<HistoryEmployee>(table1) ?? [] };
}

const photosIn = ({ photoList }: ServedRow): HistoryPhoto[] =>
  (listIn<ServedPhoto>(photoList) ?? []).map((photo) => ({ ...photo, photoPath: photo.AttendantPhoto }));
