// How earlier reports asked whether the phone's clock is right.
import { MessageInfo } from '../overlay/dialogs';
import { referenceTime, unavailable } from './clock';

const fiveMinutes = 5 * 60 * 1000;

/** Runs the action when the phone's clock is at most five minutes off. */
export async function OnTimeReport(action: () => unknown): Promise<void> {
  const reference = await referenceTime();
  if (!reference) return MessageInfo(unavailable);
  const isNear = reference.phone.some((now) => Math.abs(now.diff(reference.time)) <= fiveMinutes);
  if (!isNear) return MessageInfo('Vui lòng không gửi dữ liệu ngày cũ.');
  await action();
}
