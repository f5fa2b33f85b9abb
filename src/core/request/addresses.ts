import { URLDEFAULT } from '@/editions/config';

/**
 * In a release, phones load nothing over http. Servers may still send such addresses, mostly of files and pages that
 * they also have on https.
 */
const encrypted = (address: string) =>
  URLDEFAULT.startsWith('https:') ? address.replace(/^http:/i, 'https:') : address;

/** Returns the full address of a file: a path is one on the server. Undefined without a path. */
export function GetUrl(path: unknown): string | undefined {
  if (!path || typeof path !== 'string') return undefined;
  return /^[a-z][a-z0-9+.-]*:/i.test(path) ? encrypted(path) : URLDEFAULT + path.replace(/^\/+/, '');
}

/**
 * Returns a web address in the form in which it must be checked, opened and fetched; undefined for any other text.
 * Phones read raw texts differently: in "https://ours\\@theirs" an iPhone takes the second host, everything else the
 * first.
 */
export function cleanURL(address: string): string | undefined {
  const url = URL.parse(address);
  return url && /^https?:$/.test(url.protocol) ? encrypted(url.href) : undefined;
}
