import { readable } from '@/core/view/readable';
import {
  AppNameBuild,
  brannocApp,
  CONTENT_COLOR,
  demoApp,
  dravoApp,
  glnApp,
  ravenelApp,
  velmarApp,
  zofraApp,
} from '@/editions/config';
import type { Palette } from '@/Themes/palettes';

const paletteTitles = [dravoApp, velmarApp, glnApp];
const lightBadges = [ravenelApp, demoApp, brannocApp, zofraApp];

/** The colours of an edition's bar: its ground, its title and icons, its badge and what is written on that. */
export function headerColors(palette: Palette, isHome: boolean, edition: string = AppNameBuild) {
  const badge = lightBadges.includes(edition) ? palette.light : palette.danger;
  const { background, content } = barColors(palette, isHome, edition);
  return {
    background,
    content: readable(content, background),
    aside: readable(palette.dark, background),
    badge,
    count: readable(palette.dark, badge),
  };
}

function barColors(palette: Palette, isHome: boolean, edition: string) {
  if (!paletteTitles.includes(edition)) return { background: palette.primary, content: CONTENT_COLOR };
  if (!isHome) return { background: palette.primary, content: palette.light };
  return { background: edition === dravoApp ? palette.homebackground : palette.light, content: palette.dark };
}
