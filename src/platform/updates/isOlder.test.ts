import { isOlder } from './isOlder';

test.each([
  ['1.9.2', '1.10.0', true],
  ['1.10.0', '1.9.2', false],
  ['1.4', '1.4.0', false],
  ['1.4', '1.4.1', true],
  ['1.4.0', '', false],
])('%s comes before %s: %s', (version, than, older) => {
  expect(isOlder(version, than)).toBe(older);
});
