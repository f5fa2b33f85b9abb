/** A server may send a name as a number, and Android ends the application if a label or a placeholder is a number. */
export const labelOf = (text: string | null | undefined) => (text == null ? undefined : String(text));
