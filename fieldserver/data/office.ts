import type { Employee } from '../../src/core/session/record.ts';
import type {
  OfficeDayCell,
  OfficeDayItem,
  OfficeItemDetail,
  OfficeRequestType,
} from '../../src/storage/plans/WorkingPlanAPI.ts';
import { dayNumber, dayText, minuteOf, shownDay, timeText } from '../clock.ts';
import type { State } from '../state.ts';
import { accounts, employeeRecord } from './people.ts';

export type Asker = Pick<Employee, 'employeeId' | 'employeeCode' | 'employeeName'>;

/** A request of an employee for a day (YYYYMMDD). */
export interface Asked extends Asker {
  day: number;
  type: OfficeRequestType;
  /** 3 waits, 1 is approved, -1 refused. */
  status: number;
  managerNote: string | null;
  detail: OfficeItemDetail;
}

export const keyOf = ({ employeeId, day, type }: Pick<Asked, 'employeeId' | 'day' | 'type'>) =>
  `${employeeId}/${day}/${type}`;

interface Kind {
  title: string;
  mark: 'OFF' | 'OT' | 'Late' | 'Earlier';
  status: 'OTConfirm' | 'WPConfirm' | 'WPLateConfirm' | 'WPEarlierConfirm';
  managerNote: 'OTConfirmNote' | 'WPConfirmNote' | 'WPLateConfirmNote' | 'WPEarlierConfirmNote';
  /** The member of the details that lists show. */
  value: keyof OfficeItemDetail;
  /** What an employee can choose. */
  choices: OfficeItemDetail;
}

const times = (from: [string, string], to: [string, string]) =>
  JSON.stringify({
    fromMinValue: minuteOf(from[0]),
    fromMaxValue: minuteOf(from[1]),
    toMinValue: minuteOf(to[0]),
    toMaxValue: minuteOf(to[1]),
    sliderFromMin: from[0],
    sliderFromMax: from[1],
    sliderToMin: to[0],
    sliderToMax: to[1],
  });

export const kinds: Record<OfficeRequestType, Kind> = {
  OT: {
    title: 'Tăng ca',
    mark: 'OT',
    status: 'OTConfirm',
    managerNote: 'OTConfirmNote',
    value: 'TotalTimeOT',
    choices: {
      DataOTType: [
        { ItemName: 'Sau giờ làm', Code: 'OT1', DataTimeSlider: times(['17:30', '19:00'], ['18:00', '22:00']) },
        { ItemName: 'Trong ngày nghỉ', Code: 'OT2', DataTimeSlider: null },
        { ItemName: 'Ngày lễ', Code: 'OT3', DataTimeSlider: times(['07:00', '12:00'], ['12:00', '21:00']) },
      ],
    },
  },
  OFF: {
    title: 'Nghỉ phép',
    mark: 'OFF',
    status: 'WPConfirm',
    managerNote: 'WPConfirmNote',
    value: 'WPChangeShiftName',
    choices: {
      DataShift: [
        { ShiftCode: 'AL', ShiftName: 'Nghỉ phép năm', isTimeWorking: 0 },
        { ShiftCode: 'HL', ShiftName: 'Nghỉ theo giờ', isTimeWorking: 1 },
        { ShiftCode: 'UL', ShiftName: 'Nghỉ không lương', isTimeWorking: 0 },
      ],
    },
  },
  LATE: {
    title: 'Đi trễ',
    mark: 'Late',
    status: 'WPLateConfirm',
    managerNote: 'WPLateConfirmNote',
    value: 'WPLate',
    choices: { MaxTime: 90 },
  },
  EARLIER: {
    title: 'Về sớm',
    mark: 'Earlier',
    status: 'WPEarlierConfirm',
    managerNote: 'WPEarlierConfirmNote',
    value: 'WPEarlier',
    choices: { MaxTime: 60 },
  },
};
export const types = Object.keys(kinds) as OfficeRequestType[];

const looks: Record<number, [color: string, icon: string]> = {
  1: ['success', 'check'],
  [-1]: ['danger', 'close'],
  3: ['rejection', 'schedule'],
};
export const lookOf = (asked?: Asked) => looks[asked?.status ?? 0] ?? ['grayLight', 'add'];

const weekdays = ['Chủ nhật', 'Thứ hai', 'Thứ ba', 'Thứ tư', 'Thứ năm', 'Thứ sáu', 'Thứ bảy'];
const weekdayOf = (day: number) => new Date(`${dayText(day)}T00:00:00Z`).getUTCDay();
export const dateView = (day: number) => `${weekdays[weekdayOf(day)]}, ${shownDay(day)}`;

/** A day's shift; Sundays are free, Saturdays short. */
const shiftOf = (day: number) => {
  const weekday = weekdayOf(day);
  if (weekday === 0) return { WPShift: null, WPShiftName: null };
  return weekday === 6 ? { WPShift: 'S', WPShiftName: 'Ca sáng' } : { WPShift: 'HC', WPShiftName: 'Hành chính' };
};

/** Returns the details of a request. Without `asked`, they are those for a new request. */
export function detailOf(type: OfficeRequestType, day: number, asked?: Asked): OfficeItemDetail {
  const { status, managerNote, choices } = kinds[type];
  const [colorStatusName, iconStatusName] = lookOf(asked);
  return {
    ...choices,
    ...(type === 'OFF' && shiftOf(day)),
    ...asked?.detail,
    [status]: asked?.status ?? 0,
    [managerNote]: asked?.managerNote ?? null,
    colorStatusName,
    iconStatusName,
    isLockSend: 0,
    isConfirm: asked?.status === 3 ? 1 : 0,
  };
}

function attendanceOf(day: number): OfficeDayItem[] {
  const { WPShift } = shiftOf(day);
  const isLate = day % 9 === 0;
  const TimeCI = isLate ? '08:52' : '08:24';
  const isOver = day < dayNumber();
  const hasBegun = isOver || (day === dayNumber() && TimeCI <= timeText().slice(11, 16));
  if (!WPShift || !hasBegun) return [];
  // Without the hour at noon.
  const total = isLate ? '7 giờ 44 phút' : '8 giờ 12 phút';
  const detail: OfficeItemDetail = {
    WPShift,
    TimeCI,
    HighlightCI: isLate ? 'danger' : 'success',
    TimeCO: isOver ? '17:36' : '--:--',
    HighlightCO: 'success',
    TotalTime: isOver ? total : '0 giờ',
    HighlightTotalTime: 'info',
  };
  const text = { dataDetail: JSON.stringify([detail]), dateView: dateView(day) };
  return [{ typePage: 'ATTENDANT', titlePage: 'Chấm công', planId: day, ...text }];
}

/** The attendance of a day, and what can be asked for on it. */
export const partsOf = (day: number, askedOf: (type: OfficeRequestType) => Asked | undefined): OfficeDayItem[] => [
  ...attendanceOf(day),
  ...types.map((type) => ({
    typePage: type,
    titlePage: kinds[type].title,
    dateView: dateView(day),
    planId: day,
    isChange: [0, 3].includes(askedOf(type)?.status ?? 0) ? 1 : 0,
    dataDetail: JSON.stringify([detailOf(type, day, askedOf(type))]),
  })),
];

/** Returns a day of the calendar. Employees can make requests for it until a week later. */
export function cellOf(day: number, asked: Asked[]): OfficeDayCell & { Date: string } {
  const overtime = asked.find(({ type, status }) => type === 'OT' && status === 1);
  const marks = asked.map((one) => [`status${kinds[one.type].mark}`, lookOf(one)[0]]);
  return {
    Date: dayText(day),
    DayOfWeek: weekdayOf(day),
    DayValue: day % 100,
    ShiftType: shiftOf(day).WPShift,
    OTValue: overtime ? '+OT' : null,
    ShiftHighLight: weekdayOf(day) === 6 ? '#089490' : null,
    isRegisterByDay: day >= dayNumber(-7) ? 1 : 0,
    ...Object.fromEntries(marks),
  };
}

const colleagues: Asker[] = [
  { employeeId: 301, employeeCode: 'QL00301', employeeName: 'Đỗ Hoàng Nam' },
  { employeeId: 302, employeeCode: 'QL00302', employeeName: 'Hồ Thu Trang' },
];
const clerk = accounts.filter(({ login }) => login === 'office').map(employeeRecord);

const evening: OfficeItemDetail = {
  OTCode: 'OT1',
  OTTypeName: 'Sau giờ làm',
  OTFrom: '18:00',
  OTTo: '20:30',
  TotalTimeOT: '18:00 - 20:30',
  OTNote: 'Kiểm kê kho cuối tháng',
};
const leave: OfficeItemDetail = {
  WPChangeShift: 'AL',
  WPChangeShiftName: 'Nghỉ phép năm',
  WPChangeNote: 'Việc gia đình',
};

/** Returns the requests that are there from the start. For today, one colleague has two and another has one. */
function askedBefore(): Asked[] {
  const by = ([asker]: Asker[], days: number, type: OfficeRequestType, status: number, detail: OfficeItemDetail) =>
    asker ? [{ ...asker, day: dayNumber(days), type, status, detail, managerNote: null }] : [];
  return [
    ...by(clerk, -2, 'OT', 1, evening),
    ...by(clerk, -1, 'LATE', -1, { WPLate: '30 Phút', WPLateNote: 'Kẹt xe' }).map((asked) => ({
      ...asked,
      managerNote: 'Đã đi trễ hai lần trong tuần',
    })),
    ...by(clerk, 3, 'OFF', 1, leave),
    ...by(colleagues, 0, 'OT', 3, evening),
    ...by(colleagues, 0, 'LATE', 3, { WPLate: '45 Phút', WPLateNote: 'Đưa con đi khám' }),
    ...by(colleagues.slice(1), 0, 'OFF', 3, leave),
  ];
}

export const records = (state: State) => state.records<Asked>('officeRequest');

/** What everybody has asked for. */
export function allAsked(state: State): Asked[] {
  const known = new Map([...askedBefore(), ...records(state).all()].map((asked) => [keyOf(asked), asked]));
  return [...known.values()];
}
