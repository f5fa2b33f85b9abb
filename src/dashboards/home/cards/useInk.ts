import { useColors } from '@/core/state/store';
import { readable } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';

/** The colours of the palette as letters on a card, in light and dark. */
export function useInk() {
  const colors = useColors();
  return (name: keyof Palette) => ({ color: readable(colors[name], colors.light) });
}
