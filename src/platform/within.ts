/** Fails if the promise takes longer, because a phone may never answer. Without `milliseconds` there is no limit. */
export async function within<T>(milliseconds: number | undefined, wanted: Promise<T>): Promise<T> {
  if (milliseconds === undefined) return wanted;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('timed out')), milliseconds);
  });
  return Promise.race([wanted, late]).finally(() => clearTimeout(timer));
}
