import { URLDEFAULT } from '@/editions/config';

/** The address of a picture: paths lie on the server, addresses of any kind stay; nothing without a path. */
export function GetUrl(path: string | null | undefined): string | undefined {
  if (!path) return undefined;
  return /^[a-z][a-z0-9+.-]*:/i.test(path) ? path : URLDEFAULT + path.replace(/^\/+/, '');
}

/** An address as web views take it: one "/" between its parts, and other letters and blanks encoded, but not twice. */
export const cleanURL = (address: string) =>
  encodeURI(
    address
      .trim()
      .replaceAll('\\', '/')
      .replace(/([^:/])\/{2,}/g, '$1/'),
  ).replace(/%25([0-9a-f]{2})/gi, '%$1');
