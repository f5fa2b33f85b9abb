import { isPhone } from '@/core/format/validation';

/** The message for a wrong text, which is shown when the user leaves its field. */
export const faults = {
  email: (text: string) => {
    if (/\s/.test(text)) return 'Email không được nhập khoảng trắng!';
    return text && !text.includes('@') && 'Email không đúng định dạng !';
  },
  phone: (text: string) => !isPhone(text) && 'Số điện thoại không đúng định dạng',
};
