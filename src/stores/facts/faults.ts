import { isPhone } from '@/core/format/validation';

/** What is wrong with a text when its field is left. */
export const faults = {
  email: (text: string) => {
    if (/\s/.test(text)) return 'Email không được nhập khoảng trắng!';
    return text && !text.includes('@') && 'Email không đúng định dạng !';
  },
  phone: (text: string) => !isPhone(text) && 'Số điện thoại không đúng định dạng',
};
