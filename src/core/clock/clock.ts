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

/** The time in Vietnam by the server's clock, as the text that it answers; nothing when it can't be had. */
async function referenceTime() {
  const reply = await request(serverTime, { headers: { 'Cache-Control': 'no-cache' } });
  const text = textOf(reply);
  return statusOf(reply) === 200 && dayjs(text, pattern, true).isValid() ? text : null;
}

/** Runs the action, and waits for it, when the phone's clock is right; else tells the user and runs the other one. */
export async function OnTime(action: () => unknown, onFailure?: () => unknown): Promise<void> {
  const reference = await referenceTime();
  const now = dayjs();
  if (reference && agree(now, dayjs(reference, pattern))) {
    await action();
    return;
  }
  MessageInfo(
    reference
      ? `Thời gian hiện tại là :${reference}, Thời gian thiết bị ${now.format('YYYY-MM-DD HH:mm')} Bạn vui lòng kiểm tra lại thời gian trong phần cài đặt của máy.`
      : unavailable,
  );
  onFailure?.();
}

const unavailable = 'Hiện lượng truy cập quá cao, Anh/chị vui lòng ngưng thao tác và thử lại sau vài phút.';

/** Compares the figures, not the instants: two minutes off across the turn of an hour are too many. */
const agree = (device: dayjs.Dayjs, reference: dayjs.Dayjs) =>
  device.isSame(reference, 'hour') && Math.abs(device.minute() - reference.minute()) <= 4;

const fiveMinutes = 5 * 60 * 1000;

/** Runs the action when the phone's clock is at most five minutes off. */
export async function OnTimeReport(action: () => unknown): Promise<void> {
  const reference = await referenceTime();
  if (!reference) return MessageInfo(unavailable);
  const difference = Date.now() - dayjs(reference, pattern).valueOf();
  if (Math.abs(difference) > fiveMinutes) return MessageInfo('Vui lòng không gửi dữ liệu ngày cũ.');
  await action();
}

/** Attendance needs the phone in Vietnam's time zone, "GMT+0700". */
export const isVietnamTimeZone = () => new Date().getTimezoneOffset() === -7 * 60;
export const WRONG_TIME_ZONE = 'Sai múi giờ. Vui lòng chỉnh múi giờ ở Việt Nam trong cài đặt của máy';
