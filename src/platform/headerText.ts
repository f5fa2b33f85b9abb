import { device } from './device';

/**
 * Header values reach the server as UTF-8. Android writes them like that by itself. An iPhone writes one byte for each
 * character, so each UTF-8 byte becomes a character, as in a browser.
 */
export const headerText = (text: string) =>
  device.os === 'ios' ? String.fromCharCode(...new TextEncoder().encode(text)) : text;
