import { DEFAULT_COLOR, DEFAULT_LIGHT_COLOR } from '@/editions/config';

const shared = {
  primary: DEFAULT_COLOR,
  white: '#fff',
  greydark: '#757575',
  success: '#086e19',
  danger: '#EE3218',
  alert: '#EE3218',
  warning: 'rgb(255,193,5)',
  warningLight: '#fef075',
  info: '#085294',
  helper: '#089490',
  rejection: '#FFAC1C',
  highlightDate: '#ff6600',
  colorDefault: '#085CA7',
  secondary: 'rgb(1,132,200)',
  second: '#08AD46',
  switchEnable: '#52af52',
  switchDisible: '#c2c2c2',
  red: '#d32f2f',
  redgray: '#C02739',
  blue: '#1a73e8',
  bluedark: '#0049b5',
  bluesky: '#51adcf',
  bluelight: '#98DDF9',
  bluenavylight: '#336699',
  yellow: '#ff8f00',
  yellowdark: '#fdd835',
  yellowlight: '#edf285',
  black: '#000000',
  grey: '#c2c2c2',
  green: '#2e7d32',
  greenLine: '#004d40',
  greenBlueLight: '#325a66',
  pink: '#F5C0C0',
  pinklight: '#fbaccc',
  pinkdark: '#822659',
  tomato: '#ff6347',
  transparent: 'transparent',
  clear: 'clear',
};

export const lightMode = {
  ...shared,
  /** The edition's colour for texts and lines on the page. Fills use `primary`. */
  accent: DEFAULT_COLOR,
  /** For placeholders that the user has to read. */
  hint: '#6b6b6b',
  dark: '#000000',
  light: '#fff',
  surface: 'rgb(241,242,247)',
  grayLight: '#e2e2e2',
  greylight: '#646665',
  blacklight: '#121820',
  darklight: '#d9d2d2',
  homebackground: '#e2e2e2',
  backgroundContent: '#f6f6f6',
  placeholderBody: '#f5f5f5',
  placeholderText: '#808080',
};

export type Palette = typeof lightMode;

export const darkMode: Palette = {
  ...shared,
  accent: DEFAULT_LIGHT_COLOR,
  hint: '#d4d4d4',
  dark: '#fff',
  light: '#040303',
  surface: '#333130',
  grayLight: '#262525',
  greylight: '#f5f5f5',
  blacklight: '#D6D6D6',
  darklight: '#262525',
  homebackground: '#1c1c1c',
  backgroundContent: '#191919',
  placeholderBody: '#c2c2c2',
  placeholderText: '#d4d4d4',
};

/** Returns the palette's colour with this name. Any other name is taken as a colour itself, such as "#fff". */
export const namedColor = (name: string | null | undefined, palette: Palette): string | undefined =>
  Object.hasOwn(palette, name ?? '') ? palette[name as keyof Palette] : name || undefined;
