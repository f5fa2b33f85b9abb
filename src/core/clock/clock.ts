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
 * Returns the server's time (in Vietnam) as text and parsed, and the phone's time before and after the request: a right
 * clock matches one of these, however slow the reply is. Null if the server's time is not available.
 */
export async function referenceTime() {
  const asked = dayjs();
  const reply = await request(serverTime, { headers: { 'Cache-Control': 'no-cache' } });
  const text = textOf(reply);
  const time = dayjs(text, pattern, true);
  return statusOf(reply) === 200 && time.isValid() ? { text, time, phone: [asked, dayjs()] } : null;
}

/** Runs and awaits `action` if the phone's clock is right. Otherwise tells the user and runs `onFailure`. */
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

/** Compares hour and minute separately, so two minutes apart are too many if the hour changes between them. */
const agree = (device: dayjs.Dayjs, reference: dayjs.Dayjs) =>
  device.isSame(reference, 'hour') && Math.abs(device.minute() - reference.minute()) <= 4;

/** Attendance needs the phone in Vietnam's time zone, "GMT+0700". */
export const isVietnamTimeZone = () => new Date().getTimezoneOffset() === -7 * 60;
/** On a phone, JavaScript keeps the time zone in which the application was started. */
export const WRONG_TIME_ZONE =
  'Sai múi giờ. Vui lòng chỉnh múi giờ ở Việt Nam trong cài đặt của máy, sau đó tắt hẳn ứng dụng và mở lại';
