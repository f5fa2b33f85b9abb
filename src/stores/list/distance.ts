import { formatNumber } from '@/core/format/numbers';
import type { Flag } from '@/core/format/read';
import { distanceBetween2Points } from '@/core/location/distance';

interface Place {
  latitude?: Flag;
  longitude?: Flag;
}

/** Kilometres from the phone to a store; nothing while one of the two has no position. */
export function distanceTo(store: Place, me: Place | undefined): number | undefined {
  const [north, ownNorth] = [Number(store.latitude), Number(me?.latitude)];
  if (!(north > 0 && ownNorth > 0)) return undefined;
  return distanceBetween2Points(ownNorth, Number(me?.longitude), north, Number(store.longitude));
}

const unknown = 'Chưa xác định được khoảng cách';
const about = (kilometres: string) => `Khoảng cách ~ ${kilometres} Km`;

/** The first four characters of the number, but never a part of its whole digits. */
export function exactDistance(kilometres: number | undefined, words = about): string {
  if (kilometres === undefined) return unknown;
  // Less than a millimetre would be written with an exponent.
  const digits = kilometres < 1e-6 ? '0' : String(kilometres);
  const whole = String(Math.trunc(kilometres)).length;
  return words(digits.slice(0, Math.max(4, whole)).padEnd(4));
}

/** Whole kilometres; none are as good as unknown. */
export const wholeDistance = (kilometres: number | undefined): string =>
  kilometres ? about(formatNumber(Math.trunc(kilometres), ',') || '0') : unknown;

/** As Vietnam writes numbers, with at most two decimals. */
export function localDistance(kilometres: number | undefined): string {
  if (kilometres === undefined) return 'Chưa xác định';
  const [whole, decimals] = String(Math.round(kilometres * 100) / 100).split('.');
  return `${formatNumber(whole, '.')}${decimals ? `,${decimals}` : ''} km`;
}
