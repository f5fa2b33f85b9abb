import { deliver } from '@/core/request/ask';
import type { ApiReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

const failure: ApiReply = { statusId: 404, messager: 'Lỗi truy cập API', data: [] };
const get = (address: string): Endpoint<ApiReply> => ({ address, failure });
const post = (address: string): Endpoint<ApiReply> => ({ method: 'POST', address, twice: true, failure });

const report = get('attendants/reporttimesheet');
const months = post('timesheet/pgtimesheet');
const day = get('timesheet/getconfirmday');
/** The user waits for these lists, so the timeout is short. */
const masterList = { ...get('timesheet/getmasterlist'), patience: 10_000 };
const confirmDay = post('timesheet/confirmday');
const checkDay = post('timesheet/checktimesheet');

/** What a supervisor decides about a day. */
export interface DayConfirmation {
  workDate: string;
  employeeId: number;
  shift: string;
  timeOT: number;
  note: string | null;
  /** JSON text of the photos. */
  photos: string;
}

/** Requests for timesheets, which the server calculates. */
export const TimeSheetAPI = {
  /** The employee's own timesheet of a month. `reportDate` is the first day of the month, "YYYY-MM-DD". */
  ReportTimeSheet: (reportDate: string) => request(report, { headers: { reportDate } }),

  /** The timesheets of the employees that the user may see. `fromDate` is the first day of the month, "YYYYMMDD". */
  GetPGTimeSheet: (fromDate: string) => request(months, { body: { fromDate, supId: null, employeeId: null } }),

  /** A day with the data for its confirmation. `workDate` is "YYYYMMDD". */
  GetConfirmDay: (of: { employeeId: number; workDate: string }) => request(day, { headers: of }),

  GetMasterListData: () => request(masterList),
  PostConfirmDay: (body: DayConfirmation) => deliver(confirmDay, { body }),
  /** Status 500 refuses the confirmation. */
  PostCheckTimeSheet: (body: DayConfirmation) => request(checkDay, { body }),
};
