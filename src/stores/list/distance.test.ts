import { distanceTo, exactDistance, localDistance, wholeDistance } from './distance';

const unknown = 'Chưa xác định được khoảng cách';

test.each([
  [undefined, unknown, unknown],
  [0, 'Khoảng cách ~ 0    Km', unknown],
  [1e-7, 'Khoảng cách ~ 0    Km', 'Khoảng cách ~ 0 Km'],
  [0.4, 'Khoảng cách ~ 0.4  Km', 'Khoảng cách ~ 0 Km'],
  [1.23456, 'Khoảng cách ~ 1.23 Km', 'Khoảng cách ~ 1 Km'],
  [123.456, 'Khoảng cách ~ 123. Km', 'Khoảng cách ~ 123 Km'],
  [1234.7, 'Khoảng cách ~ 1234 Km', 'Khoảng cách ~ 1,234 Km'],
  [12345.6, 'Khoảng cách ~ 12345 Km', 'Khoảng cách ~ 12,345 Km'],
])('%s km', (kilometres, exact, whole) => {
  expect([exactDistance(kilometres), wholeDistance(kilometres)]).toEqual([exact, whole]);
});

test.each([
  [undefined, 'Chưa xác định'],
  [0.001, '0 km'],
  [0.5, '0,5 km'],
  [12, '12 km'],
  [1234.567, '1.234,57 km'],
])('%s km, as Vietnam writes it', (kilometres, text) => expect(localDistance(kilometres)).toBe(text));

const here = { latitude: 10.7769, longitude: 106.7009 };

test('a distance needs two positions', () => {
  expect(distanceTo({ latitude: 10.7859, longitude: 106.7009 }, here)).toBeCloseTo(1, 1);
  expect(distanceTo(here, here)).toBe(0);
  for (const [store, me] of [
    [here, undefined],
    [{ latitude: 0, longitude: 0 }, here],
    [{ latitude: null, longitude: null }, here],
    [here, { latitude: 0, longitude: 0 }],
  ]) {
    expect(distanceTo(store ?? {}, me)).toBeUndefined();
  }
});
