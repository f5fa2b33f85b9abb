/** A browser keeps the focused field visible by itself. */
export const Scroller = undefined;
