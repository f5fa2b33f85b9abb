/** By default, a browser draws SVG texts with serifs. */
export const svgFont = 'system-ui, sans-serif';
