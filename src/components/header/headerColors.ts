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

/** The colours in which an edition's bar differs from the others, as names of the palette. */
interface Bar {
  /** Background on the home screen. With it, texts and icons take their colours from the palette on all screens. */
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

/**
 * The colours of an edition's bar: background, title and icons (`content`), the text beside the right icon (`aside`),
 * the badge and its number (`count`).
 */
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
