/*
 * Builds timesheets from store visits and approved leave, and handles the confirmation and
 * correction of single days. Monthly rows and single days both go through entriesOf, which lays a
 * supervisor's confirmation over the computed day. Corrections are a separate record set with
 * their own steps: a day starts in a state computed from its age, may get a proposal, and is then
 * approved or rejected. Dates come in two forms, YYYYMMDD for computing and YYYY-MM-DD for record
 * keys, and plain and dayText convert between them.
 */
import type { Employee } from '../../src/core/session/record.ts';
import type { DayChange, IssueDay, Status } from '../../src/timesheets/corrections/days.ts';
import type { DayEntry } from '../../src/timesheets/month/monthRows.ts';
import type { DayConfirmation } from '../../src/timesheets/TimeSheetAPI.ts';
import { dayNumber, dayText, hoursText, minuteOf, timeText } from '../clock.ts';
import { approvedLeave } from '../data/leave.ts';
import { leads } from '../data/people.ts';
import { dayEntry, daysOf, decided, type Member, reasons, sheetRow, shifts, team } from '../data/timesheets.ts';
import { type Call, found, get, post, reply } from '../request.ts';
import type { State } from '../state.ts';
import { spanOf, type Visit, visitsOf } from './visits.ts';

/** Returns the employees whose days a user sees. */
export const membersOf = (employee: Employee): Member[] =>
  leads(employee.groupType) ? team : team.filter(({ employeeId }) => employeeId === employee.employeeId);

type Source = Pick<Call, 'state' | 'world'>;

/** What supervisors have confirmed, by employee and day. */
const confirmed = (state: State) => state.records<Pick<DayEntry, 'shift' | 'ot' | 'color'>>('timesheetDay');
/**
 * The date must have dashes, as dayText writes it. A key made from the plain form would miss the
 * saved record.
 */
const keyOf = (employeeId: number, workDate: string) => `${employeeId}/${workDate}`;
const plain = (day: string) => day.replaceAll('-', '');

/** Returns a function that returns an employee's day ("YYYYMMDD") as it was worked, or as a supervisor confirmed it. */
function entriesOf(from: Source, employeeId: number) {
  // Visits and leave are prepared once for the employee, and the returned function is then called
  // for each day of a month.
  const visitsOn = visitsOf(from, employeeId);
  const leave = approvedLeave(from, employeeId);
  // The confirmation is spread last, so its shift, overtime and color replace the computed ones,
  // while the other values still follow the visits.
  return (day: string): DayEntry => ({
    ...dayEntry(employeeId, day, visitsOn(Number(day)), leave.get(dayText(Number(day))) === 1),
    ...confirmed(from.state).get(keyOf(employeeId, dayText(Number(day)))),
  });
}

const rowOf = (from: Source, member: Member, month: string) =>
  sheetRow(member, month, daysOf(month).map(entriesOf(from, member.employeeId)));

const months = post<{ fromDate: string }>('timesheet/pgtimesheet', 'twice', (call) =>
  found({ table: membersOf(call.employee).map((member) => rowOf(call, member, call.body.fromDate)) }),
);

/** The employee's own month in words. */
const report = get('attendants/reporttimesheet', (call) => {
  // The header has dashes, and rowOf needs the plain form. The month request above passes its date
  // on unchanged, so it has to arrive plain.
  const row = rowOf(call, call.employee, plain(call.header('reportDate')));
  const lines: [string, number | string | null | undefined][] = [
    ['Ngày công chuẩn', row.comWork],
    ['Ngày công thực tế', row.pcWork],
    ['Ngày nghỉ phép', row.al],
    ['Ngày đi trễ, về sớm', row.pcLate],
    ['Giờ tăng ca', row.weekOT],
    ['Ngày tính công', row.pcPaid],
  ];
  return found(lines.map(([nameVN, colValue]) => ({ nameVN, colValue })));
});

const masterList = get('timesheet/getmasterlist', () => found({ shifts, reasons }));

const day = get('timesheet/getconfirmday', (call) => {
  // The date is plain here, unlike in confirmDay, whose body has dashes.
  const [employeeId, workDate] = [Number(call.header('employeeId')), call.header('workDate')];
  const visitsOn = visitsOf(call, employeeId);
  const photos = visitsOn(Number(workDate)).flatMap(({ marks }) =>
    marks.map(({ type, photoPath, time }) => ({ photoPath, attendantType: type, photoTime: time })),
  );
  return found([{ ...entriesOf(call, employeeId)(workDate), photoList: JSON.stringify(photos) }]);
});

/**
 * Only later days are refused; today may be confirmed. This request stores nothing.
 */
const checkDay = post<DayConfirmation>('timesheet/checktimesheet', 'twice', ({ body }) =>
  Number(plain(body.workDate)) > dayNumber() ? reply(500, 'Ngày này chưa đến, không thể xác nhận') : reply(200, ''),
);

const confirmDay = post<DayConfirmation>('timesheet/confirmday', 'twice', (call) => {
  const { employeeId, workDate, shift, timeOT } = call.body;
  // The confirmation is saved before the day is built for the reply, so the returned entry already
  // shows it.
  confirmed(call.state).put(keyOf(employeeId, workDate), { shift, ot: timeOT, color: decided });
  return { ...reply(200, 'Đã xác nhận ngày công'), data: [entriesOf(call, employeeId)(plain(workDate))] };
});

/** What was proposed or decided, by employee and day. */
type Correction = Pick<IssueDay, 'subNote' | 'submitNote' | 'shiftCode' | 'evidence' | 'tabId'> &
  Partial<Pick<IssueDay, 'confirmNote' | 'confirmTime' | 'confirmBy'>>;
const corrections = (state: State) => state.records<Correction>('correction');

/**
 * Returns the state of a day before any change. It is open for a week. One colleague's open days have a proposal
 * already.
 */
function firstState(member: Member, workDate: string): Correction {
  // The comparison is strict, so a day exactly seven days back is closed. On the 10th, the 4th is
  // the oldest open day.
  const isOpen = Number(plain(workDate)) > dayNumber(-7);
  // The objects themselves are compared, so member must come from team and not be a copy.
  // membersOf and changeIssue both take it from there.
  const isProposed = isOpen && member === team[1];
  // An open day starts at 1, a proposed one at 2 and a day that is too old at 5.
  return {
    tabId: isProposed ? 2 : isOpen ? 1 : 5,
    subNote: isProposed ? 'Đi họp tại văn phòng' : null,
    submitNote: isProposed ? 'Họp trước khi đến cửa hàng' : null,
    shiftCode: isProposed ? 'HC' : null,
    evidence: null,
  };
}

/**
 * The first state is computed on each read and not saved, so an untouched day closes by itself as
 * time passes. A saved correction keeps its state.
 */
const correctionOf = (state: State, member: Member, workDate: string) =>
  corrections(state).get(keyOf(member.employeeId, workDate)) ?? firstState(member, workDate);

/** A day that may be corrected, with what the employee did in the stores. */
function issueDay(state: State, member: Member, workDate: string, visits: Visit[]): IssueDay {
  const { employeeId, employeeName } = member;
  const stores = visits.map((visit) => {
    const { begin, end } = spanOf([visit]);
    return {
      ShopName: visit.store.shopName,
      TimeCI: begin?.time ?? '',
      TimeCO: end?.time ?? '',
      TotalTime: hoursText(visit.minutes),
    };
  });
  // This span covers the whole day, including the time between stores. With marks from 08:00 to
  // 17:30 and visits of 120 and 180 minutes, totalActual stands for 570 minutes and timeInStore
  // for 300. Without a begin or an end, the total is 0.
  const { begin, end } = spanOf(visits);
  // endTime is the end of the sixth day after the work date, which agrees with firstState: a day
  // from the 4th ends on the 10th. attendantId joins the employee id and the date without its
  // century, so employee 102 on 2030-01-07 gets 102300107. The correction is spread last, so that
  // its confirmation values replace the nulls above.
  return {
    employeeId,
    employeeName,
    workDate,
    endTime: `${timeText(Date.parse(`${workDate}T00:00:00+07:00`) + 6 * 86_400_000).slice(0, 10)} 23:59:59`,
    totalActual: hoursText(begin && end ? minuteOf(end.time) - minuteOf(begin.time) : 0),
    timeInStore: hoursText(visits.reduce((sum, { minutes }) => sum + minutes, 0)),
    timeCI: begin?.time ?? '',
    timeCO: end?.time ?? '',
    totalShopActual: stores.length,
    shopDetail: JSON.stringify(stores),
    confirmNote: null,
    confirmTime: null,
    confirmBy: null,
    attendantId: Number(`${employeeId}${plain(workDate).slice(2)}`),
    ...correctionOf(state, member, workDate),
  };
}

interface Filter {
  fromDate: string;
  toDate: string;
  statusId: Status;
}

const issues = post<Filter>('timesheet/attendantissue', 'twice', (call) => {
  const { body, employee, state } = call;
  // Both ends often lie in the same month, and the Set removes the days that then come twice.
  // Plain dates have a fixed width, so comparing them as text gives the order of the calendar.
  // Days to come are left out.
  const days = [...new Set([body.fromDate, body.toDate].flatMap(daysOf))].filter(
    (date) => date >= body.fromDate && date <= body.toDate && Number(date) <= dayNumber(),
  );
  const all = membersOf(employee).flatMap((member) => {
    const visitsOn = visitsOf(call, member.employeeId);
    // A day without a visit gives no row, so it cannot be picked for a correction in this list.
    const worked = days.filter((date) => visitsOn(Number(date)).length);
    return worked.map((date) => issueDay(state, member, dayText(Number(date)), visitsOn(Number(date))));
  });
  // The filter comes last because the state of a day is known only after issueDay has added its
  // correction.
  return found(all.filter(({ tabId }) => tabId === body.statusId));
});

const changeIssue = post<DayChange>('timesheet/confirmattendantissue', 'twice', ({ body, employee, state }) => {
  const member = team.find(({ employeeId }) => employeeId === body.employeeId);
  if (!member) return reply(404, 'Không tìm thấy nhân viên');
  const known = correctionOf(state, member, body.workDate);
  const next = body.statusId;
  // The client sends the state it has seen. If somebody has changed the day since, the states
  // differ and the request stops before it overwrites the newer one.
  if (known.tabId !== body.tabId) return reply(409, 'Ngày này đã được xử lý, vui lòng tải lại');
  const { subNote, submitNote, shiftCode, evidence } = known;
  // Takes over the proposal but no earlier confirmation, so a day that goes back to 1 or 2 loses
  // the old decision.
  const kept = { subNote, submitNote, shiftCode, evidence, tabId: next };
  const key = keyOf(member.employeeId, body.workDate);
  // State 2 sends a proposal and 1 withdraws it. Both replace the notes, shift and evidence with
  // those of the body, and a missing value becomes null.
  if (next <= 2) {
    const proposed = {
      subNote: body.subNote ?? null,
      submitNote: body.note ?? null,
      shiftCode: body.shiftCode ?? null,
    };
    corrections(state).put(key, { ...kept, ...proposed, evidence: body.evidence ?? null });
    return reply(200, next === 2 ? 'Đã gửi đề xuất' : 'Đã hủy đề xuất');
  }
  // Only decisions get this far, and they need a user whose group leads others. The proposal stays
  // in the record next to the note, time and name of the decision.
  if (!leads(employee.groupType)) return reply(403, 'Bạn không có quyền duyệt đề xuất');
  corrections(state).put(key, {
    ...kept,
    confirmNote: body.note,
    confirmTime: timeText(),
    confirmBy: employee.employeeName,
  });
  return reply(200, next === 3 ? 'Đã duyệt đề xuất' : 'Đã từ chối đề xuất');
});

export const timesheetRequests = [months, report, masterList, day, checkDay, confirmDay, issues, changeIssue];
