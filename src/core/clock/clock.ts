import { dayjs } from '../format/dates';
import { MessageInfo } from '../overlay/dialogs';
import { type ApiReply, statusOf, textOf } from '../request/reply';
import { type Endpoint, request } from '../request/request';

const pattern = 'YYYY-MM-DD HH:mm:ss';
const serverTime: Endpoint<ApiReply | null> = {
  address: 'public/time',
  authorised: false,
  patience: 15_000,
  failure: null,
};

/**
 * The time in Vietnam by the server's clock, as the text that it answers, and the phone's at the question and at the
 * answer: a right clock agrees at one of them, however long the answer took. Nothing when it can't be had.
 */
export async function referenceTime() {
  const asked = dayjs();
  const reply = await request(serverTime, { headers: { 'Cache-Control': 'no-cache' } });
  const text = textOf(reply);
  const time = dayjs(text, pattern, true);
  return statusOf(reply) === 200 && time.isValid() ? { text, time, phone: [asked, dayjs()] } : null;
}

/** Runs the action, and waits for it, when the phone's clock is right; else tells the user and runs the other one. */
export async function OnTime(action: () => unknown, onFailure?: () => unknown): Promise<void> {
  const reference = await referenceTime();
  if (reference?.phone.some((now) => agree(now, reference.time))) {
    await action();
    return;
  }
  MessageInfo(
    reference
      ? `Thời gian hiện tại là :${reference.text}, Thời gian thiết bị ${dayjs().format('YYYY-MM-DD HH:mm')} Bạn vui lòng kiểm tra lại thời gian trong phần cài đặt của máy.`
      : unavailable,
  );
  onFailure?.();
}

export const unavailable = 'Hiện lượng truy cập quá cao, Anh/chị vui lòng ngưng thao tác và thử lại sau vài phút.';

/** Compares the figures, not the instants: two minutes off across the turn of an hour are too many. */
const agree = (device: dayjs.Dayjs, reference: dayjs.Dayjs) =>
  device.isSame(reference, 'hour') && Math.abs(device.minute() - reference.minute()) <= 4;

/** Attendance needs the phone in Vietnam's time zone, "GMT+0700". */
export const isVietnamTimeZone = () => new Date().getTimezoneOffset() === -7 * 60;
export const WRONG_TIME_ZONE = 'Sai múi giờ. Vui lòng chỉnh múi giờ ở Việt Nam trong cài đặt của máy';
