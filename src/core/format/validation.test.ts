import { alertWarning } from '../overlay/dialogs';
import { onValidPassword, onValidPhoneNumber } from './earlier';
import { formatPhone, isPhone, typedPhone } from './validation';

jest.mock('../overlay/dialogs', () => ({ alertWarning: jest.fn() }));

test.each([
  ['0901234567', '0901 234 567'],
  ['+84901234567', '+84 901 234 567'],
  ['02838251234', '028 3825 1234'],
  ['0203.382.5123', '0203 382 5123'],
  ['19001234', '1900 1234'],
])('%s is a phone number, written %s', (text, written) => {
  expect(isPhone(text)).toBe(true);
  expect(formatPhone(text)).toBe(written);
  expect(formatPhone(written)).toBe(written);
});

test.each([
  ['', ''],
  [null, ''],
  ['09012', '0901 2'],
  ['090123456789', '0901 234 56789'],
  ['0901234567 - 0907654321', '0901234567 - 0907654321'],
  ['chưa có', 'chưa có'],
])('%j is no phone number, written %j', (text, written) => {
  expect(isPhone(text)).toBe(false);
  expect(formatPhone(text)).toBe(written);
});

test.each([
  ['0901 234 567', '090123456', '0901234567'],
  ['090123456789', '09012345678', '09012345678'],
  ['', '0901', ''],
  ['090123456789', '', '090123456789'],
])('typing "%s" after "%s" leaves "%s"', (text, before, phone) => expect(typedPhone(text, before)).toBe(phone));

test.each([
  ['0901234567', false, true],
  ['84901234567', false, true],
  ['0201234567', false, false],
  ['090123456', false, false],
  ['(0901) 234 567', true, true],
  ['0901234567', true, false],
])('phone text %j, formatted %s: valid %s', (text, formatted, valid) => {
  expect(onValidPhoneNumber(text, formatted)).toBe(valid ? null : 'Số điện thoại không đúng định dạng');
});

test.each([
  ['', 'abcd1234', 'abcd1234', 'Mật khẩu cũ không được để trống!'],
  ['old', '', '', 'Mật khẩu mới không được để trống!'],
  ['old', 'abcd1234', 'abcd1235', 'Mật khẩu xác nhận không khớp với mật khẩu mới!'],
  ...['abc1234', 'abcdefgh', '12345678', 'abcd 1234', 'mậtkhẩu123'].map((next) => [
    'old',
    next,
    next,
    'Mật khẩu phải có chữ cái, chữ số và phải tối thiểu 8 ký tự!',
  ]),
  ['old', 'a(b)-c.1', 'a(b)-c.1', undefined],
] as [string, string, string, string | undefined][])('%j → %j, %j: %s', (oldPassword, newPassword, again, fault) => {
  jest.mocked(alertWarning).mockClear();
  expect(onValidPassword({ oldPassword, newPassword, confirmNewPassword: again })).toBe(!fault);
  expect(jest.mocked(alertWarning).mock.calls).toEqual(fault ? [[fault]] : []);
});
