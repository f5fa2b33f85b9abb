/** Undefined selects the phone's own font. */
export const svgFont: string | undefined = undefined;
