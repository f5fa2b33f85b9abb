import { dayjs } from '@/core/format/dates';
import { type Flag, listIn, recordIn } from '@/core/format/read';
import { ask, get, post, postTwice, rowsOf, tell, tellByText } from '@/core/request/ask';
import { statusOf } from '@/core/request/reply';
import {
  URL_GET_LISTWEEK,
  URL_GET_SHIFTTYPE,
  URL_REGISTERPLAN_SAVE,
  URL_WORKINGPLAN_CHANGE,
  URL_WORKINGPLAN_CHANGESHIFT,
  URL_WORKINGPLAN_GETLIST,
  URL_WORKINGPLAN_UPLOAD_IMAGE,
} from '@/editions/config';
import type { Id } from '../rawReports/rawReports';
import { loadNear } from './near';

type Text = string | null;

/** A week that can be planned. Its dates are sent back to the server unchanged. */
export interface PlanWeek {
  /** The number of the week, which begins on Monday. */
  value: number;
  label: Text;
  fromDate: Text;
  toDate: Text;
  isWeekNow?: Flag;
  disableCopyButton?: Flag;
  /** 1: the week can be saved even if `disableCopyButton` is 1. */
  checkSaveWeek?: Flag;
}

export interface ShiftType {
  /** "AL" is a whole day of yearly leave. */
  Code: string;
  Name: Text;
  /** "ON" at work, "OFF" on leave. */
  ShiftGroup?: Text;
  From?: Text;
  To?: Text;
  Ref_Code?: Text;
}

/** 1 approved, below 0 refused, 3 waits; 0 was never asked. */
type Decision = Flag;

/** A store on a day of somebody's week. */
export interface PgPlanRow {
  /** The index in the list. */
  stt: number;
  planId: Id;
  /** "YYYY-MM-DD" */
  workDate: string;
  /** `workDate` as the server writes it. Sent back unchanged. */
  dateSave: Text;
  /** `workDate` as YYYYMMDD. */
  auditDate: number;
  reportId: Id;
  shopId: Id;
  shopCode: Text;
  shopName: Text;
  shiftType: Text;
  shiftTypeName: Text;
  shiftChange: Text;
  shiftChangeName: Text;
  shiftGroup: Text;
  /** JSON: the `ShiftType`s to choose from. */
  shiftList: Text;
  notes: Text;
  /** 1: a day off needs its reason. */
  isNoteCopy?: Flag;
  timeLate: Flag;
  noteLate: Text;
  timeEarlier: Flag;
  noteEarlier: Text;
  confirmShift: Decision;
  confirmLate: Decision;
  confirmEarlier: Decision;
  /** 1 on the first row: the week is closed. */
  isLockSavePlan?: Flag;
  fullName?: Text;
  /** The managers who decide. */
  listEmployees?: Text;
  monthValue?: Flag;
  /** On the first row. JSON: the stores to choose from. */
  shopList?: Text;
  /** What the manager says of the shift, of coming late and of leaving early. */
  supNote?: Text;
  supNoteLate?: Text;
  supNoteEarlier?: Text;
  /** When the employee came and went, and the photos of that. */
  timeIn?: Text;
  photoIn?: Text;
  timeOut?: Text;
  photoOut?: Text;
}

/** What can be done with a week. Some screens go by this instead of the flags in `PlanWeek`. */
export interface PlanConfig {
  isCopy: Flag;
  inWeek: Flag;
  weekChoose: Flag;
  inWeekValue: Flag;
}

/** A part of a change that sales staff ask for: first the day, then each changed store. */
export interface SrPlanActionItem {
  PlanId: Id;
  ShopId: Id;
  PlanDate: Text;
  Status: Flag;
  LastStatus: Text;
  ShiftType: Text;
  ShiftChange?: Text;
  ReasonId?: Id;
  Notes?: Text;
  /** Only on the item of the day. */
  SupConfirm?: Flag;
  /** On the items of stores. Some kinds of plans also send it for the day. */
  ConfirmPlan?: Flag;
}

/** A decision on a day of a member of the sales staff. */
export interface SrConfirmItem {
  EmployeeId: Id;
  ShopId: Id;
  BShopId: Id;
  PlanDate: Text;
  ShiftType: Text;
  Confirm: Flag;
  LastChanged: Text;
  ReasonId: Id;
  SupNote: Text;
  /** JSON: the `SrConfirmShopItem`s. */
  ShopList: string;
}

export interface SrConfirmShopItem {
  EmployeeId: Id;
  ShopId: Id;
  WorkingDay: Text;
  Status: Flag;
  LastStatus: Text;
  Confirm: Flag;
  SupNoteShop: string;
}

/** A decision on what a promoter asks for. */
export interface PgConfirmItem {
  PlanId: Id;
  EmployeeId: Id;
  ShopId: Id;
  PlanDate: Text;
  ShiftType: Text;
  Confirm: Flag;
  LastChanged: Text;
  ReasonId: Id;
  SupNote: Text;
  ConfirmLate: Flag;
  ConfirmEarlier: Flag;
  SupNoteLate: Text;
  SupNoteEarlier: Text;
}

/** Three lists at the top of a reply or in its `data`: in most of them `table1` has the rows, `table` the marked days. */
export interface PlanTables<Row, Mark = object, More = object> {
  table1: Row[];
  table: Mark[];
  table2: More[];
}

/**
 * An accepted reply may leave out empty tables. Some replies have no status, and count as accepted if they have any
 * table.
 */
const tablesIn = <Row, Mark, More>(reply: unknown): PlanTables<Row, Mark, More> | undefined => {
  const { table, table1, table2 } = recordIn(reply) ?? {};
  const isAnswer = statusOf(reply) === 200 || [table, table1, table2].some((one) => one === null || listIn(one));
  if (!isAnswer) return;
  return { table1: listIn<Row>(table1) ?? [], table: listIn<Mark>(table) ?? [], table2: listIn<More>(table2) ?? [] };
};

/** Like `tablesIn`, for tables in the `data` of a reply. */
export const dataTablesIn = <Row, Mark, More>(reply: { data?: unknown }) =>
  tablesIn<Row, Mark, More>({ ...recordIn(reply.data), statusId: statusOf(reply) });

/** The rows of a reply that is a bare list, or else those in its `data`. */
export const listOf = <Row>(reply: object) => listIn<Row>(reply) ?? rowsOf<Row>(reply);

const week = (FromDate: Text, ToDate: Text) => ({ headers: { FromDate, ToDate } });
export const byNumber = (WeekByYear: number) => ({ headers: { WeekByYear } });

// Functions that load data. They throw an error with the text for the user.

/** Some servers use other names for the first and the last day of a week. */
type ListedWeek = PlanWeek & { firstDateWeek?: Text; lastDateWeek?: Text };

export const GET_ListWeek = async (): Promise<PlanWeek[]> => {
  const weeks = await ask(get(URL_GET_LISTWEEK), {}, listOf<ListedWeek>);
  return weeks.map(({ firstDateWeek = null, lastDateWeek = null, ...week }) => ({
    ...week,
    fromDate: week.fromDate ?? firstDateWeek,
    toDate: week.toDate ?? lastDateWeek,
  }));
};
export const V2_REGISTERPLAN_GetByWeek = (fromDate: Text, toDate: Text) =>
  ask(get('workingplan/planbyweek/v2'), week(fromDate, toDate), listOf<PgPlanRow>);
/** The last registered week, with the dates of this one. The server does not save this copy. */
export const V2_REGISTERPLAN_GetCopyPlan = (fromDate: Text, toDate: Text) =>
  ask(get('workingplan/list/copyplanv2'), week(fromDate, toDate), listOf<PgPlanRow>);
export const GetConfigPlan = (fromDate: Text, toDate: Text) =>
  ask(get('workingplan/configplan'), week(fromDate, toDate), rowsOf<PlanConfig>);

export const GetListShift = <Shift>() => ask(get(URL_GET_SHIFTTYPE), {}, listOf<Shift>);
/** The stores of a day; the first says whether they can be changed. */
export const WORKINGPLAN_GetList = <Row>(PlanDate: string) =>
  ask(get(URL_WORKINGPLAN_GETLIST), { headers: { PlanDate } }, listOf<Row>);

export const SR_PLAN_GETLIST = <Row, Mark, More = object>(filter: { PlanDate: Id; Week: number; Year: number }) =>
  ask(get('workingplan/plansr'), { headers: filter }, tablesIn<Row, Mark, More>);

/** Two years in December and January, because requests may wait beyond the end of their year. */
const yearsNow = () => [...new Set([-1, 0, 1].map((months) => dayjs().add(months, 'month').year()))];

/** Joins the rows of both years. A server may return the same rows for both, which are listed once. */
const merged = <Row>(lists: Row[][]): Row[] =>
  lists.reduce((known, list) => {
    const texts = new Set(known.map((row) => JSON.stringify(row)));
    return known.concat(list.filter((row) => !texts.has(JSON.stringify(row))));
  });

export interface YearTables<Row, Mark, More> extends PlanTables<Row, Mark, More> {
  /** The years that have loaded. The rows can't tell, because a year may include days of the week around New Year. */
  years: number[];
}

const confirmed = (path: string) => {
  const endpoint = post(`workingplan/${path}`);
  return async <Row, Mark, More>(isKnown: (year: number) => boolean): Promise<YearTables<Row, Mark, More>> => {
    const load = async (Year: number) => ({
      Year,
      ...(await ask(endpoint, { body: { Week: 0, Year } }, tablesIn<Row, Mark, More>)),
    });
    const found = await loadNear(yearsNow(), dayjs().year(), load, isKnown);
    return {
      years: found.map(({ Year }) => Year),
      table1: merged(found.map(({ table1 }) => table1)),
      table: merged(found.map(({ table }) => table)),
      table2: merged(found.map(({ table2 }) => table2)),
    };
  };
};
/** The requests that wait for a decision, the days to mark, and the employees concerned. `isKnown` as in `loadNear`. */
export const GetDataConfirmBySR = confirmed('confirmsr');
export const GetDataConfirmByPG = confirmed('confirmpg');

interface HistoryFilter {
  TypeConfirm: string;
  /** "" is everybody. */
  ChildEmployee: Id | '';
  Month: number;
  Year: number;
}
/** The decisions of a month, in tabs, and the employees concerned. */
export const GetHistoryConfirm = <Part, Person>(filter: HistoryFilter) =>
  ask(get('history/confirmplan'), { headers: { ...filter } }, (reply) => {
    const found = dataTablesIn<Person, Part, object>(reply);
    return found && { tabs: found.table, employees: found.table1 };
  });

// What is sent.

/** Registers a week: all of its rows, in their order. */
export const REGISTERPLAN_SavePlan = (WeekByYear: number, rows: readonly PgPlanRow[]) =>
  tellByText(postTwice(URL_REGISTERPLAN_SAVE), {
    ...byNumber(WeekByYear),
    body: rows.map((row) => ({
      PlanId: row.planId,
      ShopId: row.shopId,
      WorkDate: row.dateSave,
      ShiftType: row.shiftChange || row.shiftType,
      Note: row.notes,
    })),
  });

/** The text of the notice to the employee's managers. */
interface Notice {
  contentMessage: string;
}

const change = (path: string) => {
  const endpoint = post(`workingplan/pg/${path}`);
  return ({ listEmployees }: Pick<PgPlanRow, 'listEmployees'>, item: object, { contentMessage }: Notice) =>
    tell(endpoint, {
      headers: { listEmployees },
      body: { isSendNotify: 1, dataPlan: JSON.stringify([item]), contentMessage },
    });
};
const changeShift = change('changeshift');
const changeTimes = change('workinglate');

/** Asks for another shift on a day. */
export const PLAN_ChangeShift = (row: PgPlanRow, notice: Notice) =>
  changeShift(
    row,
    {
      ShopId: row.shopId,
      PlanDate: row.dateSave,
      ShiftChange: row.shiftChange || null,
      NoteChangeShift: row.notes || null,
    },
    notice,
  );

type Times = Pick<PgPlanRow, 'shopId' | 'dateSave' | 'listEmployees'> &
  Partial<Pick<PgPlanRow, 'timeLate' | 'noteLate' | 'timeEarlier' | 'noteEarlier'>>;

/** Asks to come late if `isLate`, otherwise to leave early. */
export const PLAN_WorkingLate = (row: Times, isLate: boolean, notice: Notice) =>
  changeTimes(
    row,
    {
      ShopId: row.shopId,
      PlanDate: row.dateSave,
      IsUpdateLate: isLate ? 1 : 0,
      ...(isLate
        ? { TimeLate: row.timeLate || null, NoteLate: row.noteLate || null }
        : { TimeEarlier: row.timeEarlier || null, NoteEarlier: row.noteEarlier || null }),
    },
    notice,
  );

/** Sends a photo that proves a reason. */
export const PLAN_UploadImage = (row: PgPlanRow, photo: { fileName: string; imageBase64: string }) =>
  tell(post(URL_WORKINGPLAN_UPLOAD_IMAGE), {
    body: {
      ShopId: row.shopId,
      PhotoDate: row.dateSave,
      PhotoName: photo.fileName,
      PhotoData: photo.imageBase64,
      PhotoTime: dayjs().format('YYYY-MM-DD HH:mm:ss'),
    },
  });

/**
 * Sends a change by sales staff: the day and its changed stores. `listEmployees` are the managers whom the day's row
 * names.
 */
export const PLANSR_ACTION = (items: readonly SrPlanActionItem[], { contentMessage }: Notice, listEmployees: Text) =>
  tell(post('workingplan/sraction'), {
    headers: { listEmployees },
    body: { dataPlan: JSON.stringify(items), contentMessage },
  });

interface EarlyRow {
  shopId: Id;
  planDate: Text;
}
export const PLAN_uploadData = (rows: readonly (EarlyRow & { isWorking: Flag })[]) =>
  tellByText(postTwice(URL_WORKINGPLAN_CHANGE), {
    body: rows.map((row) => ({ ShopId: row.shopId, PlanDate: row.planDate, StatusPlan: row.isWorking })),
  });
export const SR_PLAN_ChangeShift = (rows: readonly (EarlyRow & { shiftChange: Text; notes: Text })[]) =>
  tellByText(postTwice(URL_WORKINGPLAN_CHANGESHIFT), {
    body: rows.map((row) => ({
      ShopId: row.shopId,
      PlanDate: row.planDate,
      ShiftChange: row.shiftChange,
      NoteChangeShift: row.notes,
    })),
  });

const decide = (path: string) => {
  const endpoint = postTwice(`workingplan/${path}/supconfirm`);
  return <Item>(items: readonly Item[], ListEmployees: string) =>
    tellByText(endpoint, { headers: { ListEmployees }, body: items });
};
/** Send decisions. `ListEmployees` has the employees concerned, joined by ",". */
export const ACTION_CONFIRM_SR = decide('sr');
export const ACTION_CONFIRM_PG = decide('pg');
