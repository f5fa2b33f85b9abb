import { useColors } from '@/core/state/store';
import { readable } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';

/** Returns a function that gives a colour of the palette as a text style, adapted so that it is readable on a card. */
export function useInk() {
  const colors = useColors();
  return (name: keyof Palette) => ({ color: readable(colors[name], colors.light) });
}
