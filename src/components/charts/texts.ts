import { formatNumber } from '@/core/format/numbers';
import { useLetterScale } from '@/core/view/fitted';

/** Letters in a picture follow the phone's font size as far as texts do. */
export const useLetterSize = (size = 10) => size * useLetterScale();

/** A value as its series writes it, else with "," between thousands and one decimal at most. */
export const written = (value: number, series?: { format?: (value: number) => string }) =>
  series?.format?.(value) ?? (formatNumber(Math.round(value * 10) / 10, ',') || '0');
