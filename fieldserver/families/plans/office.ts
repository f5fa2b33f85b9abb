/*
 * Handles the requests of office staff for overtime, leave, coming late and leaving early, from
 * asking to the leader's decision. A request is identified by employee, day and type, so there is
 * at most one of a type per day. It starts with the status 3 and can be replaced or cancelled only
 * while it stays so. The fields of a request's details differ by type, and the table of kinds
 * tells which of them hold the shown value, the decision and the leader's note.
 */
import type {
  OfficeConfirmEmployee,
  OfficeConfirmItem,
  OfficeDayCell,
  OfficeItemDetail,
  OfficeRequestType,
} from '../../../src/storage/plans/WorkingPlanAPI.ts';
import { dayText } from '../../clock.ts';
import { leaveOf } from '../../data/leave.ts';
import {
  type Asked,
  allAsked,
  cellOf,
  dateView,
  detailOf,
  keyOf,
  kinds,
  lookOf,
  partsOf,
  records,
  types,
} from '../../data/office.ts';
import { leads } from '../../data/people.ts';
import { type Call, type FieldRequest, found, get, post, Refusal, reply } from '../../request.ts';
import { visitsOf } from '../visits.ts';

const ownOf = ({ state, employee }: Pick<Call, 'state' | 'employee'>) =>
  allAsked(state).filter(({ employeeId }) => employeeId === employee.employeeId);

/** The days of the month in the headers, YYYYMMDD. */
function monthOf({ header }: Pick<Call, 'header'>): number[] {
  const [year, month] = [Number(header('year')), Number(header('month'))];
  // Day 0 of the following month is the last day of this one. As the month in the header counts
  // from 1 and Date counts from 0, it can be passed unchanged: 2024 and 2 give 29 days.
  const count = new Date(Date.UTC(year, month, 0)).getUTCDate();
  return Array.from({ length: count }, (_, index) => year * 10_000 + month * 100 + index + 1);
}

const month = get('workingplan/office/data', (call) => {
  const own = ownOf(call);
  const cells = monthOf(call).map((day) =>
    cellOf(
      day,
      own.filter((asked) => asked.day === day),
    ),
  );
  const weeks: OfficeDayCell[][] = [];
  for (const cell of cells) {
    // A new week begins at the day numbered 1 and at the start of the month, so the first and the
    // last week can be shorter.
    if (!weeks.length || cell.DayOfWeek === 1) weeks.push([]);
    weeks.at(-1)?.push(cell);
  }
  // A user's requests cover any month, so those outside the shown one must be left out of the
  // counts.
  const isShown = (asked: Asked) => monthOf(call).includes(asked.day);
  const count = (type: OfficeRequestType) =>
    own.filter((one) => one.type === type && one.status === 1 && isShown(one)).length;
  // A day counts as worked if it has at least one visit.
  const visitsOn = visitsOf(call, call.employee.employeeId);
  const worked = monthOf(call).filter((day) => visitsOn(day).length);
  const summary = [
    { valueItem: worked.length, titleItem: 'Ngày công', colorItem: 'info' },
    { valueItem: count('OT'), titleItem: 'Tăng ca', colorItem: 'success' },
    { valueItem: count('OFF'), titleItem: 'Nghỉ phép', colorItem: 'danger' },
    { valueItem: leaveOf(call, call.employee.employeeId).left, titleItem: 'Phép còn lại', colorItem: 'helper' },
  ];
  // The summary is for the whole month and is sent only with the first week.
  return found(
    weeks.map((week, index) => ({
      dataWeek: JSON.stringify(week),
      dataSummary: index ? null : JSON.stringify(summary),
    })),
  );
});

const day = post<{ Date: string }>('workingplan/office/details', 'twice', (call) => {
  const date = Number(call.body.Date.replaceAll('-', ''));
  const own = ownOf(call).filter((asked) => asked.day === date);
  // Passes a lookup by type, so that a part can also be made for a type without a request.
  return found(partsOf(date, (type) => own.find((one) => one.type === type)));
});

interface Request {
  planId: number;
  typeOT: string;
  typeOTCode: string;
  timeOTFrom: string;
  timeOTTo: string;
  otNote: string;
  shiftCode: string;
  isTimeWorking: number;
  timeFrom: string;
  timeTo: string;
  changeNote: string;
  lateNote: string;
  lateTime: string;
  lateTitle: string;
  earlierNote: string;
  earlierTime: string;
  earlierTitle: string;
}

/** Converts a request into the details of the day. */
const told: Record<OfficeRequestType, (request: Request) => OfficeItemDetail> = {
  // The planId holds the day as a number, so dayText makes the date part. The times come without
  // seconds, which are added: 18:00 becomes "T18:00:00".
  OT: (request) => ({
    OTCode: request.typeOTCode,
    OTTypeName: request.typeOT,
    OTFrom: request.timeOTFrom,
    OTTo: request.timeOTTo,
    TimeFrom: `${dayText(request.planId)}T${request.timeOTFrom}:00`,
    TimeTo: `${dayText(request.planId)}T${request.timeOTTo}:00`,
    TotalTimeOT: `${request.timeOTFrom} - ${request.timeOTTo}`,
    OTNote: request.otNote,
  }),
  // The name of the shift is looked up by its code, and is undefined for an unknown one. The times
  // are included only if isTimeWorking isn't 0.
  OFF: (request) => ({
    WPChangeShift: request.shiftCode,
    WPChangeShiftName: kinds.OFF.choices.DataShift?.find(({ ShiftCode }) => ShiftCode === request.shiftCode)?.ShiftName,
    ...(request.isTimeWorking && { WPChangeTimeFrom: request.timeFrom, WPChangeTimeTo: request.timeTo }),
    WPChangeNote: request.changeNote,
  }),
  // The time is taken as sent, without adding seconds as for overtime.
  LATE: (request) => ({
    WPLate: request.lateTitle,
    LateTime: `${dayText(request.planId)}T${request.lateTime}`,
    WPLateNote: request.lateNote,
  }),
  EARLIER: (request) => ({
    WPEarlier: request.earlierTitle,
    EarlierTime: `${dayText(request.planId)}T${request.earlierTime}`,
    WPEarlierNote: request.earlierNote,
  }),
};

const register = post<Request>('workingplan/office/register', 'twice', (call) => {
  const { header, body, employee, state } = call;
  // "CANCEL_OT" gives the prefix and the type "OT", while "OT" alone leaves the prefix undefined.
  // If nothing matches, the type is undefined and refused below.
  const [, cancel, type] = /^(CANCEL_)?(\w+)$/.exec(header('typeAction')) ?? [];
  // This must come before the type is used as a key, as the table of converters has only the known
  // types.
  if (!types.includes(type as OfficeRequestType)) throw new Refusal(400, 'The header "typeAction" is unknown.');
  const { employeeId, employeeCode, employeeName } = employee;
  const key = { employeeId, day: body.planId, type: type as OfficeRequestType };
  const known = ownOf(call).find((one) => keyOf(one) === keyOf(key));
  // A decided request can be neither replaced nor cancelled. One that is still waiting passes and
  // is overwritten or removed below.
  if (known && known.status !== 3) return reply(409, 'Yêu cầu này đã được quản lí xử lý');
  if (cancel) {
    records(state).remove(keyOf(key));
    return reply(200, 'Đã huỷ yêu cầu');
  }
  const asked = { ...key, employeeCode, employeeName, status: 3, managerNote: null, detail: told[key.type](body) };
  records(state).put(keyOf(key), asked);
  return reply(200, 'Đã gửi yêu cầu đến quản lí');
});

/** What a manager sees of an employee's day. */
function rowOf(asked: Asked[]): OfficeConfirmEmployee & { EmployeeId?: number } {
  return {
    EmployeeId: asked[0]?.employeeId,
    EmployeeCode: asked[0]?.employeeCode ?? null,
    EmployeeName: asked[0]?.employeeName ?? null,
    DataConfirm: asked.map((one) => {
      const [ColorStatus, IconStatus] = lookOf(one);
      // Here "value" is the name of the detail field to show, which differs by type. A missing
      // field is shown as an empty text.
      const { title, value } = kinds[one.type];
      return { IconStatus, ColorStatus, TitleTypeChange: title, ChangeValue: String(one.detail[value] ?? '') };
    }),
  };
}

function onlyLeaders({ employee }: Pick<Call, 'employee'>) {
  if (!leads(employee.groupType ?? '')) throw new Refusal(403, 'Bạn không có quyền duyệt yêu cầu');
}

const waiting = get('workingplan/office/dataconfirm', (call) => {
  onlyLeaders(call);
  const asked = allAsked(call.state);
  const rows = monthOf(call).map((date) => {
    // Grouping makes one row per employee, however many requests that person has on the day.
    // Decided requests are included, too.
    const people = Map.groupBy(
      asked.filter((one) => one.day === date),
      ({ employeeId }) => employeeId,
    );
    const dataEmployee = people.size ? JSON.stringify([...people.values()].map(rowOf)) : null;
    return { date: dayText(date), dateView: dateView(date), dataEmployee };
  });
  // Days without requests have null here and are left out.
  return found(rows.filter(({ dataEmployee }) => dataEmployee));
});

/**
 * Gives one page for each request of the employee on that day. The details are a list with a
 * single item, the form in which the decision is read back below.
 */
const details = post<{ EmployeeId: number; Date: string }>('workingplan/office/detailsconfirm', 'twice', (call) => {
  onlyLeaders(call);
  const date = Number(call.body.Date.replaceAll('-', ''));
  const asked = allAsked(call.state).filter((one) => one.day === date && one.employeeId === call.body.EmployeeId);
  return found(
    asked.map((one) => ({
      employeeId: one.employeeId,
      planId: date,
      typePage: one.type,
      titlePage: kinds[one.type].title,
      dataDetail: JSON.stringify([detailOf(one.type, date, one)]),
    })),
  );
});

const confirm = post<(OfficeConfirmItem & { planId: number })[]>('workingplan/office/confirm', 'twice', (call) => {
  onlyLeaders(call);
  const all = allAsked(call.state);
  for (const { employeeId, planId, typePage, dataDetail } of call.body) {
    // The ID is converted to a number so that the key is the same as the one used when the request
    // was saved.
    const key = keyOf({ employeeId: Number(employeeId), day: planId, type: typePage });
    const asked = all.find((one) => keyOf(one) === key);
    const [detail] = JSON.parse(dataDetail ?? '[]') as OfficeItemDetail[];
    // Skips requests that are unknown or already decided, so sending a decision twice doesn't
    // change the first one. The others in the list are still handled.
    if (asked?.status !== 3) continue;
    // These are names of fields, not values: they tell where the details of this type hold the
    // decision and the note.
    const { status, managerNote } = kinds[typePage];
    records(call.state).put(key, {
      ...asked,
      status: Number(detail?.[status]),
      managerNote: detail?.[managerNote] ?? null,
    });
  }
  return reply(200, 'Đã xác nhận các yêu cầu');
});

export const officeRequests: FieldRequest[] = [month, day, register, waiting, details, confirm];
