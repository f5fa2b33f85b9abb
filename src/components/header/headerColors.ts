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

/** What an edition's bar has of its own, as the palette names it. */
interface Bar {
  /** The ground at home; the titles, too, then follow the palette. */
  home?: keyof Palette;
  badge?: keyof Palette;
}

const bars: Record<string, Bar> = {
  [dravoApp]: { home: 'homebackground' },
  [velmarApp]: { home: 'light' },
  [glnApp]: { home: 'light' },
  [ravenelApp]: { badge: 'light' },
  [demoApp]: { badge: 'light' },
  [brannocApp]: { badge: 'light' },
  [zofraApp]: { badge: 'light' },
};

/** The colours of an edition's bar: its ground, its title and icons, its badge and what is written on that. */
export function headerColors(palette: Palette, isHome: boolean, edition: string = AppNameBuild) {
  const { home, badge: badgeColor = 'danger' } = bars[edition] ?? {};
  const badge = palette[badgeColor];
  const { background, content } = barColors(palette, isHome, home);
  return {
    background,
    content: readable(content, background),
    aside: readable(palette.dark, background),
    badge,
    count: readable(palette.dark, badge),
  };
}

function barColors(palette: Palette, isHome: boolean, home: Bar['home']) {
  if (!home) return { background: palette.primary, content: CONTENT_COLOR };
  if (!isHome) return { background: palette.primary, content: palette.light };
  return { background: palette[home], content: palette.dark };
}
