/** The phone knows its own font. */
export const svgFont: string | undefined = undefined;
