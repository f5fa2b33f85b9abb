import { formatNumber } from '@/core/format/numbers';
import type { Flag } from '@/core/format/read';
import { distanceBetween2Points } from '@/core/location/distance';

interface Place {
  latitude?: Flag;
  longitude?: Flag;
}

/** The kilometres from the phone to a store; undefined if one of the two has no position. */
export function distanceTo(store: Place, me: Place | undefined): number | undefined {
  const [north, ownNorth] = [Number(store.latitude), Number(me?.latitude)];
  if (!(north > 0 && ownNorth > 0)) return undefined;
  return distanceBetween2Points(ownNorth, Number(me?.longitude), north, Number(store.longitude));
}

const unknown = 'Chưa xác định được khoảng cách';
const about = (kilometres: string) => `Khoảng cách ~ ${kilometres} Km`;

/** The distance with the first four characters of the number, but always with all digits before the point. */
export function exactDistance(kilometres: number | undefined, words = about): string {
  if (kilometres === undefined) return unknown;
  // Less than a millimetre would be written with an exponent.
  const digits = kilometres < 1e-6 ? '0' : String(kilometres);
  const whole = String(Math.trunc(kilometres)).length;
  return words(digits.slice(0, Math.max(4, whole)).padEnd(4));
}

/** The distance in whole kilometres; exactly 0 counts as unknown. */
export const wholeDistance = (kilometres: number | undefined): string =>
  kilometres ? about(formatNumber(Math.trunc(kilometres), ',') || '0') : unknown;

/** The distance in Vietnamese notation, with at most two decimals. */
export function localDistance(kilometres: number | undefined): string {
  if (kilometres === undefined) return 'Chưa xác định';
  const [whole, decimals] = String(Math.round(kilometres * 100) / 100).split('.');
  return `${formatNumber(whole, '.')}${decimals ? `,${decimals}` : ''} km`;
}
