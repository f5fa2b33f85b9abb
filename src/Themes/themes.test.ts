import { readable } from '@/core/view/readable';
import { ColorRand, colorList } from './colors';
import { minWidthTab } from './earlier';
import { darkMode, lightMode } from './palettes';
import { deviceWidth, scaleSize } from './sizes';

test('every colour of the list can be read on light and dark pages, and white text can be read on it', () => {
  expect(new Set(colorList).size).toBeGreaterThanOrEqual(11);
  for (const page of [lightMode.light, darkMode.light, lightMode.white]) {
    expect(colorList.map((color) => readable(color, page))).toEqual(colorList);
  }
  expect(ColorRand(colorList.length + 1)).toBe(colorList[1]);
});

test.each([
  [[1, 2, 3, 4, 5, 6], 1 / 5],
  [[1, 2, 3], 1 / 3],
  [[], 0],
  [undefined, 1],
])('tabs %j take %s of the window each', (tabs, part) => {
  expect(minWidthTab(tabs)).toBeCloseTo(deviceWidth * part);
});

test('scaling keeps the order of sizes, and replaces one that is not a number', () => {
  expect(scaleSize(20)).toBeGreaterThan(scaleSize(14));
  expect(scaleSize(Number.NaN)).toBe(100);
});
