import { dayjs } from '@/core/format/dates';
import { MessageInfo } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { ATTENDANT_API, type ValidTimeInfo } from '@/storage/attendance/workDay';
import { isLastMark, type MarkCheck } from './step';

const sides = {
  IN: {
    planned: 'timeIn',
    /** 1: the rule is about late marks. -1: about early ones. */
    direction: 1,
    flag: 'isCheckTimeIn',
    byServer: (minutes: number, planned: string) =>
      `Bạn đang "CHECK IN" trễ ${minutes} phút so với thời gian làm việc là ${planned}. Vui lòng nhập ghi chú và tiếp tục Check In.`,
    serverNote: 'Nhập lý do CHECK IN trễ',
    /** The values of `notNoteLate` with which the store asks for a reason. */
    asking: [0, 3],
    question: (time: string, planned: string) =>
      `Bạn đang checkIn trễ ${time} so với thời gian làm việc là ${planned}. Vui lòng nhập ghi chú ở dưới đây sau đó check in.`,
    note: 'Nhập lý do checkIn trễ',
    hint: (time: string, planned: string) => `Bạn đang checkIn trễ ${time} so với thời gian làm việc ${planned}.`,
  },
  OUT: {
    planned: 'timeOut',
    direction: -1,
    flag: 'isCheckTimeOut',
    byServer: (minutes: number, planned: string) =>
      `Bạn đang "CHECK OUT" sớm ${minutes} phút so với thời gian làm việc là ${planned}. Vui lòng nhập ghi chú và tiếp tục chấm công`,
    serverNote: 'Nhập lý do checkout sớm',
    asking: [0],
    question: (time: string, planned: string) =>
      `Bạn đang checkOut sớm ${time} so vơi thời gian làm việc là ${planned}. Vui lòng nhập ghi chú lý do ở dưới đây sau đó check out.`,
    note: 'Nhập lý do checkout sớm',
    hint: (time: string, planned: string) => `Bạn đang checkOut sớm ${time} so vơi thời gian làm việc là ${planned}.`,
  },
} as const;

const minute = 60_000;

/** A late check-in or an early check-out asks for a reason, by the store's own rule or by the server's. */
export const clockRule: MarkCheck = async (step) => {
  const { settings, store, markIndex } = step;
  if (settings.constraintLate <= 0) return;
  const type = markIndex % 2 ? 'OUT' : 'IN';
  const side = sides[type];
  const isByServer = settings.checkFirstShop === 1;
  if (isByServer ? !(await serverAsks(type)) : markIndex !== 0 && !(type === 'OUT' && isLastMark(step))) return;

  const planned = dayjs(store[side.planned] || null);
  if (!planned.isValid()) return;
  const now = dayjs();
  const beyond = side.direction * now.diff(planned) - settings.constraintLate * minute;
  const hour = planned.format('HH:mm');

  if (isByServer) {
    const minutes = Math.floor(beyond / minute);
    if (minutes < 1) return;
    return { text: side.byServer(minutes, hour), by: 'question', note: ['NOTE', side.serverNote] };
  }
  if (beyond <= 0) return;
  const time = countTime(side.direction * (minuteOfDay(now) - minuteOfDay(planned)));
  if ((side.asking as readonly number[]).includes(settings.notNoteLate)) {
    return { text: side.question(time, hour), by: 'question', note: ['NOTE', side.note] };
  }
  MessageInfo(side.hint(time, hour));
};

/** Whether the server wants the time to be checked. Without an answer it is not checked. */
async function serverAsks(type: 'IN' | 'OUT'): Promise<boolean> {
  let info: Partial<ValidTimeInfo> = {};
  await ATTENDANT_API.validTimeAttendant(type, (answer, error) => {
    info = answer;
    if (error) ToastError(error, 'Lỗi dữ liệu', 'top');
  });
  return info[sides[type].flag] === 0;
}

const minuteOfDay = (time: dayjs.Dayjs) => time.hour() * 60 + time.minute();

/** 65 minutes are "01:05". */
const countTime = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');
