import { isEntered, priceFields } from './amounts';

const none = { priceValue: 0, netValue: 0, fsmValue: null };

test.each([
  ['priceValue netValue', none, false],
  ['priceValue netValue', { ...none, priceValue: 5000 }, false],
  ['priceValue netValue', { ...none, netValue: 5000 }, true],
  ['priceValue', { ...none, priceValue: 5000 }, true],
  ['priceValue', { ...none, netValue: 5000 }, false],
])('if %s are asked for, %j counts as an entry: %s', (asked, row, expected) => {
  const fields = priceFields.filter(({ displayType }) => asked.includes(displayType));
  expect(isEntered(row, fields)).toBe(expected);
});
