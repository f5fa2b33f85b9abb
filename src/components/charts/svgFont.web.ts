/** A browser draws text in a picture with serifs unless told otherwise. */
export const svgFont = 'system-ui, sans-serif';
