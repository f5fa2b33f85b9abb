/** Node, like a browser, takes one byte a character in header values: the text's UTF-8 bytes. */
export const headerText = (text: string) => String.fromCharCode(...new TextEncoder().encode(text));
