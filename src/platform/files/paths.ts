const cache = 'cache:';

/**
 * Splits a path of the application's files. Throws for `.` and `..`, because names may come from the server and must
 * not lead out of the folders.
 */
export function placeOf(path: string) {
  const cached = path.startsWith(cache);
  const names = (cached ? path.slice(cache.length) : path).split('/').filter(Boolean);
  if (names.some((name) => name === '..' || name === '.')) throw new Error(`not a path of ours: ${path}`);
  return { cached, names };
}

/** Whether a text is an address, such as `file:…` or `https:…`, and not a path of the application's files. */
export const isAddress = (place: string) => /^\w+:/.test(place) && !place.startsWith(cache);

/** The content of a data address, as Base64; undefined for any other address. */
export function carriedBy(address: string): string | undefined {
  return address.startsWith('data:') ? address.slice(address.indexOf(',') + 1) : undefined;
}
