/** Like a browser, Node accepts only one-byte characters in header values, so each UTF-8 byte becomes a character. */
export const headerText = (text: string) => String.fromCharCode(...new TextEncoder().encode(text));
