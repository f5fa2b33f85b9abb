import { useWindowDimensions } from 'react-native';

/** How much larger than usual the user has letters: texts follow that as far as a row can bear it. */
export const mostScale = 1.3;
export const useLetterScale = () => Math.min(useWindowDimensions().fontScale, mostScale);

const count = (text: string, kind: RegExp) => text.match(kind)?.length ?? 0;

/** Width of a line in letters of size 1. A browser may show them a step larger without a word, so it is a little more. */
export const lineWidth = (text: string) =>
  text.length * 0.7 - count(text, /[\s.,:;]/g) * 0.35 + count(text, /[A-Z]/g) * 0.1 + count(text, /[%MW]/g) * 0.3;

/** The same of its longest word or figure, which has to stand on one line; a hard blank does not end it. */
export const wordWidth = (text: string) => Math.max(...text.split(/[^\S\u00a0]+|\u200b/).map(lineWidth));

/** The size of letters, at most the usual one, in which no word or figure of a text is wider than its place. */
export const fittedSize = (text: string, usual: number, width: number) => Math.min(usual, width / wordWidth(text));
