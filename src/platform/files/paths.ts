const cache = 'cache:';

/** Where a path of ours lies. Names may come from the server, so a way out of the folders is refused. */
export function placeOf(path: string) {
  const cached = path.startsWith(cache);
  const names = (cached ? path.slice(cache.length) : path).split('/').filter(Boolean);
  if (names.some((name) => name === '..' || name === '.')) throw new Error(`not a path of ours: ${path}`);
  return { cached, names };
}

/** Whether a text names a place outside our own folders. */
export const isAddress = (place: string) => /^\w+:/.test(place) && !place.startsWith(cache);

/** The content that a data address carries, as Base64; nothing for any other address. */
export function carriedBy(address: string): string | undefined {
  return address.startsWith('data:') ? address.slice(address.indexOf(',') + 1) : undefined;
}
