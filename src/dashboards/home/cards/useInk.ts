import { useColors } from '@/core/state/store';
import { readable } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';

/** Returns text styles with the colours of the palette, adapted so that they are readable on a card. */
export function useInk() {
  const colors = useColors();
  return (name: keyof Palette) => ({ color: readable(colors[name], colors.light) });
}
