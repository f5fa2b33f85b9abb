import { reasonOf } from '@/core/format/text';
import { ToastError } from '@/core/overlay/toasts';
import { call, canOpen, openAddress } from '@/platform/outside';

/** Some servers write a telephone number as a number, without its leading 0. */
const numberOf = (phone: string | number) => String(phone).replace(/^(?=[35789]\d{8}$)/, '0');

/** Calls a number, or tells the user that this is not possible. */
export async function dial(phone: string | number) {
  const number = numberOf(phone);
  const mayCall = /\d/.test(number) && (await canOpen('tel:0').catch(() => false));
  if (!mayCall) {
    const text = 'Số điện thoại không đúng hoặc sai định dạng, vui lòng kiểm tra và thử lại sau';
    return ToastError(text, 'Số điện thoại');
  }
  await call(number).catch((error) => ToastError(`Lỗi: ${reasonOf(error)}`));
}

/** Opens a chat in the Zalo messenger. */
export const chat = (phone: string | number) =>
  openAddress(`https://zalo.me/${numberOf(phone).replaceAll(/\D/g, '')}`).catch((error) =>
    console.log(`chat: ${error}`),
  );
