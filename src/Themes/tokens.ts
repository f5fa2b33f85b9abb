/** One scale of distances, corners, letters and shadows for the whole product. */
export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 };
export const radius = { s: 8, m: 12, l: 16, round: 999 };
export const font = { tiny: 11, small: 13, body: 15, title: 17, large: 22 };
export const shadow = {
  card: '0 1px 3px rgba(0,0,0,0.10), 0 1px 2px rgba(0,0,0,0.06)',
  raised: '0 8px 24px rgba(0,0,0,0.18)',
};
/** The smallest area that a finger hits. */
export const touch = 44;
/** The height of a screen's title bar. Messages over a screen begin below it. */
export const bar = 50;
