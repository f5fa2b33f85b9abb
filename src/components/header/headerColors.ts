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

/** The colours of an edition's bar; `content` is for its title and icons. */
export function headerColors(palette: Palette, isHome: boolean, edition: string = AppNameBuild) {
  const badge = lightBadges.includes(edition) ? palette.light : palette.danger;
  if (!paletteTitles.includes(edition)) return { background: palette.primary, content: CONTENT_COLOR, badge };
  if (!isHome) return { background: palette.primary, content: palette.light, badge };
  const background = edition === dravoApp ? palette.homebackground : palette.light;
  return { background, content: palette.dark, badge };
}
