/** A pin 28 wide and 36 high with its tip at the bottom. */
export const pinShape = 'M14 35C5 22 2 18 2 13a12 12 0 0 1 24 0c0 5-3 9-12 22z';
