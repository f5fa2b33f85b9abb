import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { provinceByAddress } from '../model/address';
import type { TripKind } from '../model/kinds';
import { provincesOf } from '../parts/names';
import type { Places } from './bills';

/** Names the stops of a trip: its points, its provinces, or only where it begins and ends. */
export function wayOf(trip: Places, kind: TripKind): string {
  const { provinceFrom, provinceTo, isUsePoint } = trip;
  const isOverPoints = isOn(isUsePoint);
  const stops = provincesOf(trip, isOverPoints && kind === 'bellun' ? 'numberStore' : 'numberDay');
  if (!stops.length) return phrase`${provinceFrom} - ${provinceTo}`;
  const start = isOverPoints ? provinceByAddress(provinceFrom ?? '').province.trim() : '';
  return [start, ...stops].filter(Boolean).join(' - ');
}
