import type { Place } from '@/components/map';

/** The places of a line in the encoded polyline format: steps of 1e-5 degrees, five bits a letter, the lowest first. */
export function placesOfLine(text: string): Place[] {
  const places: Place[] = [];
  const last = [0, 0];
  let [bits, shift, axis] = [0, 0, 0];
  for (const letter of text) {
    const chunk = letter.charCodeAt(0) - 63;
    bits |= (chunk & 31) << shift;
    shift += 5;
    if (chunk >= 32) continue;
    last[axis] = (last[axis] ?? 0) + (bits & 1 ? ~(bits >> 1) : bits >> 1);
    if (axis === 1) places.push({ latitude: (last[0] ?? 0) / 1e5, longitude: (last[1] ?? 0) / 1e5 });
    [bits, shift, axis] = [0, 0, 1 - axis];
  }
  return places;
}
