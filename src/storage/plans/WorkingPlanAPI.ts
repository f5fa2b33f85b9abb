import type { Flag } from '@/core/format/read';
import { ask, get, post, postTwice, rowsOf, tell } from '@/core/request/ask';
import type { Id } from '../rawReports/rawReports';
import { dataTablesIn } from './shiftPlans';

type Text = string | null;

/** A day of the month that is planned. */
export interface MonthPlanDay {
  /** YYYYMMDD */
  dayInt: number;
  date: string;
  /** Days with the same value form a week. */
  weekly: Flag;
  /** JSON: its `MonthPlanEntry`s. */
  planData: Text;
  /** 1: it counts in the month's figures. */
  enableSum?: Flag;
  /** 1: it can be planned. */
  enableDay?: Flag;
  lockCalendar?: Flag;
  /** On the first day: a text that is sent back with the month. */
  notifyMessager?: Text;
}

export interface MonthPlanEntry {
  /** The store, or the employee's own id if the entry needs no store. */
  ShopId: Id;
  ShiftType: 'ON' | 'OFF';
  ShiftCode: Text;
  /** 3 on a new entry, until a manager decides. */
  Status: Flag;
  Note: Text;
  /** On the first entry of a day: the days of leave that remain. */
  phepTon?: Flag;
}

export interface MonthPlanShop {
  shopId: Id;
  shopCode: Text;
  shopName: Text;
  shopAddress: Text;
  address: Text;
  province: Text;
  latitude: Flag;
  longitude: Flag;
  /** The visits that a month needs, and those planned. */
  monthlyFrequency: Flag;
  actualFrequency: Flag;
  frequencyView?: Text;
  totalMonth?: Flag;
  highlightFrequency?: Flag;
  lockRegister?: Flag;
  levelName?: Text;
  shopFormat?: Text;
  dealerName?: Text;
}

export interface MonthPlanShift {
  shiftGroup: Text;
  shiftCode: string;
  shiftName: Text;
  shiftNameVN: Text;
  /** 1: work without a store. */
  noneShop?: Flag;
}

export interface MonthPlan {
  days: MonthPlanDay[];
  shops: MonthPlanShop[];
  shifts: MonthPlanShift[];
}

/** A week of the month. */
export interface ScheduleWeek {
  weekNum: Flag;
  /** On the first row: the index of the week that is shown first, and the first and last day of all weeks. */
  isWeekNum?: Flag;
  fromDate?: Text;
  toDate?: Text;
  fromDateWeek: string;
  toDateWeek: string;
  /** JSON: its `ScheduleDay`s. */
  weekData: Text;
}

export interface ScheduleDay {
  Date: string;
  /** "CN" is Sunday. */
  ShortDate: Text;
  /** Anything but "ON" is leave. */
  shiftMode?: Text;
}

/** A planned visit of a store, or a day's leave. */
export interface StorePlanRow {
  /** The employee's own id for leave. */
  shopId: Id;
  shopName: Text;
  address: Text;
  workDate: string;
  shiftMode: 'ON' | 'OFF';
  timeIn: Text;
  timeOut: Text;
  totalMinute: Flag;
  /** The times that a pending change asks for. */
  timeInUpdate: Text;
  timeOutUpdate: Text;
  isUpdate: Flag;
  note: Text;
  /** 3 waits, 1 approved, -1 refused. */
  confirmPlan: Flag;
  confirmStatus: Text;
  supNote: Text;
  /** 1: a change needs its reason. */
  isCheckNote?: Flag;
  /** The times can only be changed if this is 0. */
  isLockDay?: Flag;
  shiftType?: Text;
  shiftName?: Text;
  shiftChange?: Text;
  shiftChangeName?: Text;
  /** On the first row, in the server's spelling. JSON: the `ScheduleLeaveType`s. */
  shitList?: Text;
  /** On the first row of a day. JSON: its `ScheduleDayPhoto`s. */
  photoList?: Text;
}

export interface ScheduleLeaveType {
  ShiftCode: string;
  ShiftName: Text;
  ShiftNameVN: Text;
  Selected?: Flag;
}

export interface ScheduleDayPhoto {
  ShopName: Text;
  ShiftType: Text;
  /** Contains "CHECKOUT" for a check-out. */
  AttendantType: Text;
  AttendentTime: Text;
  TotalTime: Text;
  Photo: Text;
}

/** A change of the week, its members in this order. */
export interface ScheduleChangeItem {
  shiftMode: 'ON' | 'OFF';
  shopId: Id;
  workDate: string;
  shiftType: Text;
  /** "HH:mm:00" */
  timeIn: Text;
  timeOut: Text;
  note: Text;
}

/** Somebody's week that waits for a decision. */
export interface WeeklyConfirmRow {
  weekByYear: Flag;
  employeeId: Id;
  employeeName: Text;
  /** 1: its days are in view. */
  isShowView?: Flag;
  /** JSON: its `WeeklyConfirmDay`s. */
  planList: Text;
}

export interface WeeklyConfirmWeek {
  weekNum: Flag;
  weekByYear: Text;
  fromDate: Text;
  toDate: Text;
}

export interface WeeklyConfirmDay {
  Date: string;
  ShortDate: Text;
  DateView: Text;
  ShopId: Id;
  ShopName: Text;
  Address: Text;
  ShiftType: Text;
  ShiftTypeUpdate: Text;
  Notes: Text;
  ConfirmPlan: Flag;
  SupNote: Text;
  EmployeeId: Id;
  EmployeeName: Text;
  WeekByYear: Flag;
}

/** A week of the office calendar. */
export interface OfficeWeekRow {
  /** JSON: its `OfficeDayCell`s. */
  dataWeek: Text;
  /** On the first row. JSON: the `OfficeSummaryItem`s of the month. */
  dataSummary?: Text;
}

export interface OfficeDayCell {
  /** 0 is Sunday. */
  DayOfWeek: number;
  /** 0: an empty cell. */
  DayValue?: Flag;
  ShiftType: Text;
  OTValue?: Text;
  ShiftHighLight?: Text;
  statusOFF?: Text;
  labelOFF?: Text;
  statusOT?: Text;
  labelOT?: Text;
  statusLate?: Text;
  labelLate?: Text;
  statusEarlier?: Text;
  labelEarlier?: Text;
  /** 1: something can be asked for on this day. */
  isRegisterByDay?: Flag;
}

export interface OfficeSummaryItem {
  valueItem: Flag;
  titleItem: Text;
  colorItem?: Text;
}

export type OfficeRequestType = 'OT' | 'OFF' | 'LATE' | 'EARLIER';

/** The attendance of a day, or something that the employee can ask for. */
export interface OfficeDayItem {
  typePage: 'ATTENDANT' | OfficeRequestType;
  titlePage: Text;
  dateView?: Text;
  planId: Id;
  isChange?: Flag;
  /** JSON: a list. Its first `OfficeItemDetail` has the details. */
  dataDetail: Text;
}

/** The limits for the start and the end of overtime, in minutes after midnight and as texts. */
export interface OfficeTimeRange {
  fromMinValue: number;
  fromMaxValue: number;
  toMinValue: number;
  toMaxValue: number;
  sliderFromMin: string;
  sliderFromMax: string;
  sliderToMin: string;
  sliderToMax: string;
}

export interface OfficeOTType {
  ItemName: Text;
  Code: string;
  /** JSON: its `OfficeTimeRange`, if it has one of its own. */
  DataTimeSlider?: Text;
}

export interface OfficeShiftOption {
  ShiftCode: string;
  ShiftName: Text;
  /** 1: leave for some hours. */
  isTimeWorking?: Flag;
}

/** The details of an `OfficeDayItem`. Each kind has its own members. Times are "HH:mm", some with a date. */
export interface OfficeItemDetail {
  TimeCI?: Text;
  TimeCO?: Text;
  TotalTime?: Text;
  HighlightCI?: Text;
  HighlightCO?: Text;
  HighlightTotalTime?: Text;

  OTCode?: Text;
  OTTypeName?: Text;
  OTFrom?: Text;
  OTTo?: Text;
  TimeFrom?: Text;
  TimeTo?: Text;
  TotalTimeOT?: Text;
  OTNote?: Text;
  OTConfirm?: Flag;
  OTConfirmNote?: Text;
  DataOTType?: OfficeOTType[];

  WPShift?: Text;
  WPShiftName?: Text;
  WPChangeShift?: Text;
  WPChangeShiftName?: Text;
  WPChangeTimeFrom?: Text;
  WPChangeTimeTo?: Text;
  ChangeTimeFrom?: Text;
  ChangeTimeTo?: Text;
  WPChangeNote?: Text;
  WPConfirm?: Flag;
  WPConfirmNote?: Text;
  DataShift?: OfficeShiftOption[];

  WPLate?: Text;
  LateTime?: Text;
  WPLateNote?: Text;
  WPLateConfirm?: Flag;
  WPLateConfirmNote?: Text;

  WPEarlier?: Text;
  EarlierTime?: Text;
  WPEarlierNote?: Text;
  WPEarlierConfirm?: Flag;
  WPEarlierConfirmNote?: Text;

  /** The most minutes that somebody may come late or leave early. */
  MaxTime?: Flag;
  colorStatusName?: Text;
  iconStatusName?: Text;
  /** Anything but 0: nothing can be sent. */
  isLockSend?: Flag;
  /** 1: the manager may decide now. */
  isConfirm?: Flag;
}

/** A day with what waits for a decision. */
export interface OfficeConfirmDayRow {
  date: string;
  dateView: Text;
  /** JSON: its `OfficeConfirmEmployee`s. */
  dataEmployee: Text;
}

export interface OfficeConfirmEmployee {
  EmployeeCode: Text;
  EmployeeName: Text;
  DataConfirm: { IconStatus: Text; ColorStatus: Text; TitleTypeChange: Text; ChangeValue: Text }[];
}

export interface OfficeConfirmItem {
  typePage: OfficeRequestType;
  titlePage: Text;
  employeeId: Id;
  /** JSON: as in `OfficeDayItem`. A decision is written to each record. */
  dataDetail: Text;
  /** True while a refusal lacks its note. */
  isValidData?: boolean;
}

/** A store that is planned for a trip's days. */
export interface PlannedStoreRow {
  shopName: Text;
  address: Text;
  district: Text;
  province: Text;
  /** Null or 0: the position is unknown. */
  latitude: Flag;
  longitude: Flag;
}

/** The working schedule. Functions that load data throw an error with the text for the user. */
export const WorkingPlanAPI = {
  GetPlanByMonth: (month: number, year: number) =>
    ask(get('workingplan/planbymonth'), { headers: { month, year } }, (reply): MonthPlan | undefined => {
      const found = dataTablesIn<MonthPlanShop, MonthPlanDay, MonthPlanShift>(reply);
      return found && { days: found.table, shops: found.table1, shifts: found.table2 };
    }),
  uploadPlanbyMonth: (items: readonly (MonthPlanEntry & { PlanDate: string })[], notifyMessager: Text) =>
    tell(postTwice('workingplan/createPlanmonthly'), { headers: { notifyMessager }, body: items }),

  /** The stores and the leave of some days, "YYYY-MM-DD". */
  GetStorePlan: (fromDate: string, toDate: string) =>
    ask(get('workingschedule/storeplan'), { headers: { fromDate, toDate } }, rowsOf<StorePlanRow>),
  GetCalendar: (year: number, month: number) =>
    ask(get('workingschedule/calendar'), { headers: { month, year } }, rowsOf<ScheduleWeek>),
  uploadPlanbyWeek: (items: readonly ScheduleChangeItem[], contentMessage: string) =>
    tell(post('workingplan/createPlanweekly'), {
      body: { isSendNotify: 1, dataPlan: JSON.stringify(items), contentMessage },
    }),
  GetPlanByWeek: (fromDate: string, toDate: string) =>
    ask(get('workingplan/planbyweekly'), { headers: { fromDate, toDate } }, rowsOf),
  GetConfirmPlanWeekly: (FromDate: string, ToDate: string) =>
    ask(get('workingplan/confirmweekly'), { headers: { FromDate, ToDate } }, (reply) => {
      const found = dataTablesIn<WeeklyConfirmWeek, WeeklyConfirmRow, object>(reply);
      return found && { people: found.table, weeks: found.table1 };
    }),

  /** The month of the signed-in employee with `viewBy` 0, of the team with 1. */
  PlanOfficeByMonth: (year: number, month: number, viewBy: number) =>
    ask(get('workingplan/office/data'), { headers: { month, year, viewBy } }, rowsOf<OfficeWeekRow>),
  PlanOfficeDetailByDay: (cell: OfficeDayCell) =>
    ask(postTwice('workingplan/office/details'), { body: cell }, rowsOf<OfficeDayItem>),
  /** Sends a request of this type. "CANCEL_" before the type withdraws it. */
  PlanOfficeRegister: (typeAction: OfficeRequestType | `CANCEL_${OfficeRequestType}`, body: object) =>
    tell(postTwice('workingplan/office/register'), { headers: { typeAction }, body }),
  GetPlanOfficeConfirm: (year: number, month: number) =>
    ask(get('workingplan/office/dataconfirm'), { headers: { month, year } }, rowsOf<OfficeConfirmDayRow>),
  OfficeDetailByConfirm: (employee: OfficeConfirmEmployee & { Date: string }) =>
    ask(postTwice('workingplan/office/detailsconfirm'), { body: employee }, rowsOf<OfficeConfirmItem>),
  ConfirmPlanOffice: (listEmployees: Id, items: readonly OfficeConfirmItem[]) =>
    tell(postTwice('workingplan/office/confirm'), { headers: { listEmployees }, body: items }),

  /** The days are "YYYYMMDD". */
  getStoreByDate: (range: { fromDate: string; toDate: string }) =>
    ask(postTwice('WorkingSchedule/storeplanbydate'), { body: range }, rowsOf<PlannedStoreRow>),
};
