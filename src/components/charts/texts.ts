import { formatNumber } from '@/core/format/numbers';
import { useLetterScale } from '@/core/view/fitted';

/** The font size of an SVG text. It grows with the phone's font size, up to the same limit as other texts. */
export const useLetterSize = (size = 10) => size * useLetterScale();

/** Formats a value as its series does. Default: "," between thousands and at most one decimal. */
export const written = (value: number, series?: { format?: (value: number) => string }) =>
  series?.format?.(value) ?? (formatNumber(Math.round(value * 10) / 10, ',') || '0');
