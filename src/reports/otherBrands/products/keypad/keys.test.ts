import { allInputs, type ModelInput } from '../inputs';
import { afterKey } from './keys';

const [quantity, price] = allInputs as [ModelInput, ModelInput];
const low = 'Nhập thực bán không được nhỏ hơn 1000!';
const high = 'Nhập Trưng bày không được lớn hơn 100!';

test.each<[string, ModelInput, start: number | null, values: (number | null)[], said: string[]]>([
  ['1000', quantity, null, [1, 10, 100, 100], [high]],
  ['07', quantity, null, [0, 7], []],
  ['1500', price, null, [1, 15, 150, 1500], [low, low, low]],
  ['___', price, 15, [1, null, null], []],
  ['_', quantity, 0, [null], []],
  ['00', price, 100_000_000, [1_000_000_000, 1_000_000_000], ['Nhập thực bán không được lớn hơn 1000000000!']],
])('the keys %s', (keys, input, start, values, said) => {
  let value = start;
  const steps = [...keys].map((key) => {
    const step = afterKey(value, key, input);
    value = step.value;
    return step;
  });
  expect(steps.map((step) => step.value)).toEqual(values);
  expect(steps.flatMap(({ say }) => say?.text ?? [])).toEqual(said);
});
