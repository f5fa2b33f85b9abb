import { darkMode, lightMode } from '@/Themes/palettes';
import { headerColors } from './headerColors';

test.each([
  ['demo', false, lightMode.primary, '#ffffff', lightMode.light],
  ['demo', true, lightMode.primary, '#ffffff', lightMode.light],
  ['tovrin', true, lightMode.primary, '#ffffff', lightMode.danger],
  ['gln', false, lightMode.primary, lightMode.light, lightMode.danger],
  ['gln', true, lightMode.light, lightMode.dark, lightMode.danger],
  ['dv', true, lightMode.homebackground, lightMode.dark, lightMode.danger],
])('the colours of the bar: edition %s, home %s', (edition, isHome, background, content, badge) => {
  expect(headerColors(lightMode, isHome, edition)).toMatchObject({ background, content, badge });
});

test('a home bar follows the dark palette', () => {
  expect(headerColors(darkMode, true, 'gln')).toMatchObject({ background: darkMode.light, content: darkMode.dark });
});
