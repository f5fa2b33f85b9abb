import { refusalOf } from '@/components/number/rules';
import { ruleOf } from './amounts';

const [price, bonus] = [
  { id: 2, name: 'Thực bán', displayType: 'netValue' },
  { id: 3, name: 'FSM Incentive', displayType: 'fsmValue' },
];

test.each([
  [price, 0, undefined],
  [price, 5000, undefined],
  [price, 1250, 'Sản phẩm thứ 3 : T1\nMục Thực bán\nSố tiền không được lẻ, vui lòng nhập lại!'],
  [bonus, 999, 'Sản phẩm thứ 3 : T1\nMục Tiền thưởng\nNhập sai định dạng, vui lòng nhập lại!'],
  [bonus, null, 'Sản phẩm thứ 3 : T1\nMục : Tiền thưởng\nBạn chưa nhập giá trị!'],
])('for the field %j, the amount %p is refused with: %s', (input, value, text) => {
  const rule = ruleOf(input, 'T1', 2);
  expect(rule && refusalOf(value, rule)?.text).toBe(text);
});
