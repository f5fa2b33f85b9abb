import { refusalOf } from '@/components/number/rules';
import { inputRule, moneyRule } from './fields';

const price = { id: 1, name: 'Giá bán', displayType: 'price' };

test.each([
  [moneyRule(), null, 'Nhập số tiền không được nhỏ hơn 1000!'],
  [moneyRule(), 1500, 'Nhập số tiền không được lẻ!'],
  [moneyRule({ min: 5000 }), 7000, 'Nhập số tiền không được lẻ!'],
  [moneyRule({ min: 10_000, step: 1000 }, '10.000'), 9000, 'Nhập số tiền không được nhỏ hơn 10.000!'],
  [moneyRule({ min: 10_000, step: 1000 }, '10.000'), 12_000, undefined],
  [inputRule(price), 999, 'Nhập Giá bán không được nhỏ hơn 1000!'],
  [inputRule(price), 2_000_000_000, 'Nhập Giá bán không được lớn hơn 1000000000!'],
  [inputRule(price), 1500, 'Nhập số tiền không được lẻ!'],
  [inputRule({ ...price, isZero: 1 }), 0, undefined],
])('by %j, the amount %p is refused with: %s', (rule, value, text) => expect(refusalOf(value, rule)?.text).toBe(text));
