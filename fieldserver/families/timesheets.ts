import type { Employee } from '../../src/core/session/record.ts';
import type { DayChange, IssueDay, Status } from '../../src/timesheets/corrections/days.ts';
import type { DayEntry } from '../../src/timesheets/month/monthRows.ts';
import type { DayConfirmation } from '../../src/timesheets/TimeSheetAPI.ts';
import { dayNumber, dayText, timeText } from '../clock.ts';
import { dayEntry, daysOf, decided, type Member, reasons, sheetRow, shifts, team } from '../data/timesheets.ts';
import { found, get, post, reply } from '../request.ts';
import type { State } from '../state.ts';

const leads = ({ groupType }: Employee) => groupType === 'SUP' || groupType === 'leader';

/** Whose days an employee sees. */
export const membersOf = (employee: Employee): Member[] =>
  leads(employee) ? team : team.filter(({ employeeId }) => employeeId === employee.employeeId);

const confirmed = (state: State) => state.records<DayEntry>('timesheetDay');
const plain = (day: string) => day.replaceAll('-', '');

const rowOf = (state: State, member: Member, month: string) => {
  const own = confirmed(state)
    .all()
    .filter(({ employeeId }) => employeeId === member.employeeId);
  return sheetRow(member, month, own);
};

const months = post<{ fromDate: string }>('timesheet/pgtimesheet', 'twice', ({ body, employee, state }) =>
  found({ table: membersOf(employee).map((member) => rowOf(state, member, body.fromDate)) }),
);

/** The employee's own month in words. */
const report = get('attendants/reporttimesheet', ({ header, employee, state }) => {
  const [member] = membersOf(employee);
  if (!member) return found([]);
  const row = rowOf(state, member, plain(header('reportDate')));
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

const day = get('timesheet/getconfirmday', ({ header, state }) => {
  const [employeeId, workDate] = [Number(header('employeeId')), header('workDate')];
  const entry = confirmed(state).get(`${employeeId}/${dayText(Number(workDate))}`) ?? dayEntry(employeeId, workDate, 0);
  const marks = ['08:02', '17:31'].map((time, attendantType) => ({
    photoPath: `uploaded/demo/store-${attendantType}.png`,
    attendantType,
    photoTime: time,
  }));
  return found([{ ...entry, photoList: JSON.stringify(entry.shift ? marks : []) }]);
});

const checkDay = post<DayConfirmation>('timesheet/checktimesheet', 'twice', ({ body }) =>
  Number(plain(body.workDate)) > dayNumber() ? reply(500, 'Ngày này chưa đến, không thể xác nhận') : reply(200, ''),
);

const confirmDay = post<DayConfirmation>('timesheet/confirmday', 'twice', ({ body, state }) => {
  const { employeeId, workDate, shift, timeOT } = body;
  const first = new Date(`${workDate.slice(0, 8)}01T00:00:00Z`).getUTCDay();
  const entry = { ...dayEntry(employeeId, plain(workDate), (first + 6) % 7), shift, ot: timeOT, color: decided };
  confirmed(state).put(`${employeeId}/${workDate}`, entry);
  return { ...reply(200, 'Đã xác nhận ngày công'), data: [entry] };
});

/** What was proposed or decided, by employee and day. */
type Correction = Pick<IssueDay, 'subNote' | 'submitNote' | 'shiftCode' | 'evidence' | 'tabId'> &
  Partial<Pick<IssueDay, 'confirmNote' | 'confirmTime' | 'confirmBy'>>;
const corrections = (state: State) => state.records<Correction>('correction');
const keyOf = (employeeId: number, workDate: string) => `${employeeId}/${workDate}`;

/** A day stays open for a week. One colleague has always proposed today's already. */
function firstState(member: Member, workDate: string): Correction {
  const isOpen = Number(plain(workDate)) > dayNumber(-7);
  const isProposed = isOpen && member === team[1];
  return {
    tabId: isProposed ? 2 : isOpen ? 1 : 5,
    subNote: isProposed ? 'Quên chấm công ra' : null,
    submitNote: isProposed ? 'Cửa hàng đóng cửa sớm' : null,
    shiftCode: isProposed ? 'S' : null,
    evidence: null,
  };
}

function issueDay(state: State, member: Member, workDate: string): IssueDay {
  const { employeeId, employeeName } = member;
  const entry = dayEntry(employeeId, plain(workDate), 0);
  const visits = [
    { ShopName: 'Điện máy Vankora 120 Lê Lợi', TimeCI: '08:10', TimeCO: '11:45', TotalTime: '3:35' },
    { ShopName: 'Sorami 32 Hai Bà Trưng', TimeCI: '13:05', TimeCO: '', TotalTime: '0:00' },
  ];
  return {
    employeeId,
    employeeName,
    workDate,
    endTime: `${timeText(Date.parse(`${workDate}T00:00:00+07:00`) + 3 * 86_400_000).slice(0, 10)} 17:30:00`,
    totalActual: '3:35',
    timeInStore: entry.totalTime,
    timeCI: '08:02',
    timeCO: '',
    totalShopActual: visits.length,
    shopDetail: JSON.stringify(visits),
    confirmNote: null,
    confirmTime: null,
    confirmBy: null,
    attendantId: Number(`${employeeId}${plain(workDate).slice(2)}`),
    ...(corrections(state).get(keyOf(employeeId, workDate)) ?? firstState(member, workDate)),
  };
}

interface Filter {
  fromDate: string;
  toDate: string;
  statusId: Status;
}

const issues = post<Filter>('timesheet/attendantissue', 'twice', ({ body, employee, state }) => {
  const days = [...new Set([body.fromDate, body.toDate].flatMap(daysOf))].filter(
    (date) => date >= body.fromDate && date <= body.toDate && Number(date) <= dayNumber(),
  );
  const all = membersOf(employee).flatMap((member) =>
    days.map((date) => issueDay(state, member, dayText(Number(date)))),
  );
  return found(all.filter(({ tabId }) => tabId === body.statusId));
});

const changeIssue = post<DayChange>('timesheet/confirmattendantissue', 'twice', ({ body, employee, state }) => {
  const member = team.find(({ employeeId }) => employeeId === body.employeeId);
  if (!member) return reply(404, 'Không tìm thấy nhân viên');
  const known = issueDay(state, member, body.workDate);
  const next = body.statusId;
  if (known.tabId !== body.tabId) return reply(409, 'Ngày này đã được xử lý, vui lòng tải lại');
  const { subNote, submitNote, shiftCode, evidence } = known;
  const kept = { subNote, submitNote, shiftCode, evidence, tabId: next };
  const key = keyOf(member.employeeId, body.workDate);
  if (next <= 2) {
    const proposed = {
      subNote: body.subNote ?? null,
      submitNote: body.note ?? null,
      shiftCode: body.shiftCode ?? null,
    };
    corrections(state).put(key, { ...kept, ...proposed, evidence: body.evidence ?? null });
    return reply(200, next === 2 ? 'Đã gửi đề xuất' : 'Đã hủy đề xuất');
  }
  if (!leads(employee)) return reply(403, 'Bạn không có quyền duyệt đề xuất');
  corrections(state).put(key, {
    ...kept,
    confirmNote: body.note,
    confirmTime: timeText(),
    confirmBy: employee.employeeName,
  });
  return reply(200, next === 3 ? 'Đã duyệt đề xuất' : 'Đã từ chối đề xuất');
});

export const timesheetRequests = [months, report, masterList, day, checkDay, confirmDay, issues, changeIssue];
