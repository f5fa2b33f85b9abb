import { useWindowDimensions } from 'react-native';

/** Texts follow the phone's font size up to this factor, for which rows have room. */
export const mostScale = 1.3;
export const useLetterScale = () => Math.min(useWindowDimensions().fontScale, mostScale);

const count = (text: string, kind: RegExp) => text.match(kind)?.length ?? 0;

/** The width of a line in font size 1, with some room, because a browser may enlarge the font without reporting it. */
export const lineWidth = (text: string) =>
  text.length * 0.7 - count(text, /[\s.,:;]/g) * 0.35 + count(text, /[A-Z]/g) * 0.1 + count(text, /[%MW]/g) * 0.3;

/** A non-breaking space does not end a word. */
const wordsOf = (text: string) => text.split(/[^\S\u00a0]+|\u200b/);

/** An amount, a date or the like, with its unit; a name may hold some digits, too. */
const isFigure = (word: string) => count(word, /\d/g) > 0 && count(word, /\p{L}/gu) * 2 < word.length;

const widest = (words: readonly string[]) => Math.max(0, ...words.map(lineWidth));

export const wordWidth = (text: string) => widest(wordsOf(text));
/** Like `wordWidth`, but only for numbers, which must not break. */
export const figureWidth = (text: string) => widest(wordsOf(text).filter(isFigure));

/** The smallest readable font size. */
const least = 9;

/**
 * The font size, at most `usual`, at which every figure and every word fits into the width. Words that would fit only
 * below the smallest readable size break instead, and so do product codes, which would make the whole name tiny.
 */
export function fittedSize(text: string, usual: number, width: number) {
  const isWhole = (word: string) => isFigure(word) || (!/\d/.test(word) && lineWidth(word) * least <= width);
  const whole = wordsOf(text).filter(isWhole);
  return Math.min(usual, Math.max(least, width / widest(whole)));
}
