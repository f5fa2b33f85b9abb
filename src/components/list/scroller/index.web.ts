/** A browser keeps the field in sight by itself. */
export const Scroller = undefined;
