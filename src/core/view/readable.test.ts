import { channels, contrast, filled, readable } from './readable';

test.each([
  ['#EE3218', '#fff'],
  ['#d32f2f', '#040303'],
  ['#040303', '#00695C'],
  ['#fff', '#EE3218'],
  ['rgb(1,132,200)', 'rgb(241,242,247)'],
])('%s on %s becomes a shade that can be read', (color, against) => {
  const shade = channels(readable(color, against));
  const ground = channels(against);
  expect(shade && ground && contrast(shade, ground)).toBeGreaterThanOrEqual(4.5);
});

test('a colour that can be read stays as it is', () => {
  expect(readable('#17568C', '#fff')).toBe('#17568C');
  expect(readable('transparent', '#fff')).toBe('transparent');
});

test.each([
  ['#EE3218', '#fff'],
  ['rgb(255,193,5)', '#000'],
  ['#17568C', '#fff'],
])('letters on %s are %s', (color, ink) => {
  const found = filled(color);
  expect(found.ink).toBe(ink);
  expect(readable(ink, found.fill)).toBe(ink);
});
