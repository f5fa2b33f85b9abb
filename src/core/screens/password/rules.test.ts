import { dayjs } from '@/core/format/dates';
import { daysLeft, passwordFault } from './rules';

test.each([
  ['the day itself', 20270110, '2027-01-10 00:01', 0],
  ['a day past', 20261231, '2027-01-10 08:00', 0],
  ['tomorrow, after noon', 20270111, '2027-01-10 13:00', 0],
  ['tomorrow, in the morning', 20270111, '2027-01-10 08:00', 1],
  ['three days ahead, in the morning', 20270113, '2027-01-10 08:00', 3],
  ['over the end of a month', 20270202, '2027-01-30 08:00', 3],
  ['six days ahead, in the evening', 20270116, '2027-01-10 20:00', 5],
  ['six days ahead, in the morning', 20270116, '2027-01-10 08:00', -1],
])('days left: %s', (_, next, now, days) => expect(daysLeft(next, dayjs(now))).toBe(days));

const rule = 'Mật khẩu phải bao gồm chữ In hoa, chữ thường số và kí tự đặc biệt, tối thiểu 8 kí tự';

test.each([
  ['', '', '', 'Bạn chưa nhập mật khẩu cũ'],
  ['a', '', '', 'Bạn chưa nhập mật khẩu mới'],
  ['a', 'b', '', 'Bạn chưa nhập xác nhận lại mật khẩu mới'],
  ['a', 'a', 'b', 'Mật khẩu mới không được giống mật khẩu cũ'],
  ['a', 'b', 'c', 'Xác nhận mật khẩu không đúng'],
  ['a', 'Abcdefg1', 'Abcdefg1', rule],
  ['a', 'Abcdefg_1', 'Abcdefg_1', rule],
  ['a', 'Abc!ef1', 'Abc!ef1', rule],
  ['a', 'abcdefg!1', 'abcdefg!1', rule],
  ['a', 'Abcdefg1 ', 'Abcdefg1 ', 'Mật khẩu mới không được bắt đầu hoặc kết thúc bằng khoảng trắng'],
  ['a', 'Abcdefg!1', 'Abcdefg!1', undefined],
  ['a', 'Abcdefgữ1', 'Abcdefgữ1', undefined],
])('from %s to %s, confirmed as %s: %s', (oldpass, newpass, confirmpass, fault) =>
  expect(passwordFault({ oldpass, newpass, confirmpass })).toBe(fault),
);
