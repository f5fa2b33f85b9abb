import type { TextStyle } from 'react-native';

// On a phone, text fields grow with their lines. In a browser, they need a style for that.
export const growing: TextStyle = {};
