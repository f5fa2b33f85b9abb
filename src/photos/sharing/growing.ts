import type { TextStyle } from 'react-native';

// The phone's text fields grow with their lines; a browser's do by this style.
export const growing: TextStyle = {};
