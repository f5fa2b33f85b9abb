import type { Check } from '@/core/checks/checks';
import { isVietnamTimeZone, WRONG_TIME_ZONE } from '@/core/clock/clock';
import { emit } from '@/core/events/events';
import { ConvertDateFromInt, dayjs, today } from '@/core/format/dates';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { Position } from '@/platform/location/types';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import type { WorkDayMark } from '@/storage/attendance/workDay';
import { downloadMasterData } from '@/storage/download/masterData';
import { once } from '@/storage/send/once';
import { sendNewForm } from '@/storage/send/sendNew';
import { workingInfo } from '@/storage/visits/workingDay';

/** "1" starts the working day, "Z" ends it. */
export type DayCode = WorkDayMark['shopCode'];

export const dayQuestions: Record<DayCode, readonly [title: string, text: string]> = {
  '1': ['Thông báo', 'Bạn có muốn bắt đầu ngày làm việc không?'],
  Z: ['Thông báo', 'Bạn có muốn kết thúc ngày làm việc không?'],
};

export const inVietnam: Check<unknown> = () => !isVietnamTimeZone() && { text: WRONG_TIME_ZONE };

const thanks: Record<DayCode, string> = {
  '1': 'Chúc bạn ngày mới làm việc vui vẻ',
  Z: 'Hôm nay, bạn đã hoàn thành công việc của mình',
};

interface Mark extends Omit<WorkDayMark, 'latlong'> {
  position: Position;
}

const nameOf = (shopCode: DayCode, time: string) => `${shopCode === '1' ? 'Bắt đầu' : 'Kết thúc'} lúc ${time}`;

/**
 * Looks in the list of stores whether the server has a mark. An empty result means that it has none, undefined that it
 * could not be found out.
 */
async function markedAt(shopCode: DayCode): Promise<string[] | undefined> {
  // An earlier download may have brought the mark after the time limit of its search.
  const known = await shownAt(shopCode);
  if (known?.length) return known;
  const end = await downloadMasterData();
  const now = await shownAt(shopCode);
  // The caller may have stopped waiting, so the screens are told to reload.
  if (now?.length) emit('RELOAD_WORKING_STATUS');
  return now?.length || end === 'done' ? now : undefined;
}

async function shownAt(shopCode: DayCode): Promise<string[] | undefined> {
  const { isShow, start, end: stop, isStartAction, isEndAction } = await workingInfo();
  const isMarked = shopCode === '1' ? isStartAction : isEndAction;
  const { timeIn } = (shopCode === '1' ? start : stop) ?? {};
  if (!isShow) return undefined;
  return isMarked ? [nameOf(shopCode, ConvertDateFromInt(timeIn, 'YYYYMMDDHHmmss', 'HH:mm'))] : [];
}

/**
 * Starts or ends the working day on the server, and returns whether the server has accepted it. If several screens do
 * so at the same time, one mark is sent.
 */
export const sendMark = (mark: Mark): Promise<boolean> => once(`DAY MARK ${mark.shopCode}`, () => send(mark)).outcome;

async function send({ position: { latitude, longitude }, ...mark }: Mark) {
  const { shopCode } = mark;
  const answer = await sendNewForm({
    name: `DAY ${today()} ${shopCode}`,
    item: { time: dayjs().format('HH:mm') },
    nameOf: ({ time }) => nameOf(shopCode, time),
    find: async (marks) => {
      const rows = await markedAt(shopCode);
      return rows && marks.map(() => rows);
    },
    isOnly: true,
    risk: 'Gửi lại có thể làm thay đổi giờ.',
    send: () => AttendantAPI.StartStopWork({ ...mark, latlong: `${latitude},${longitude}` }),
  });
  if (!answer?.isAccepted) {
    if (answer) ToastError('Lỗi chưa thực hiện được', 'Error', 'top');
    return false;
  }
  emit('RELOAD_WORKING_STATUS');
  ToastSuccess(answer.isFound ? answer.text : thanks[shopCode], 'Thông báo', 'top');
  return true;
}
