import { URLDEFAULT } from '@/editions/config';

/** The address of a picture: paths lie on the server, addresses of any kind stay; nothing without a path. */
export function GetUrl(path: unknown): string | undefined {
  if (!path || typeof path !== 'string') return undefined;
  return /^[a-z][a-z0-9+.-]*:/i.test(path) ? path : URLDEFAULT + path.replace(/^\/+/, '');
}

/**
 * A web address as it is checked, opened and fetched; nothing for any other text. Phones read raw texts in their own ways:
 * in "https://ours\\@theirs" an iPhone takes the second host, everything else the first.
 */
export function cleanURL(address: string): string | undefined {
  const url = URL.parse(address);
  return url && /^https?:$/.test(url.protocol) ? url.href : undefined;
}
