export const shortToast = (text: string) => void fakeShortToasts.push(text);

/** The texts shown so far. */
export const fakeShortToasts: string[] = [];
