import type { Pin, Place } from '@/components/map';
import { listIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { DataWaysFromLocation, type Position, type RouteLeg, type RouteRequest } from '@/storage/attendance/places';
import { regionAround } from '@/stores/map/places';
import { placesOfLine } from './polyline';

/** Returns the legs of a route from the map service. If there are fewer than `needed`, only tells the user. */
export async function findLegs(request: RouteRequest, needed = 1): Promise<RouteLeg[] | undefined> {
  let legs: RouteLeg[] = [];
  await DataWaysFromLocation(request, ([route]) => {
    legs = (listIn<Partial<RouteLeg>>(route?.legs) ?? []).map((leg) => {
      const value = Number(leg.distance?.value) || 0;
      return { ...leg, distance: { value, text: leg.distance?.text || (value ? `${value} m` : '') } };
    });
  });
  if (legs.length >= needed) return legs;
  ToastError('Chưa tính được quãng đường, vui lòng thử lại');
}

const placeOf = ({ lat, lng }: Position): Place => ({ latitude: lat, longitude: lng });

/** The line of a route. A step without a line adds only the place where it begins. */
export const lineOf = (legs: readonly RouteLeg[]): Place[] =>
  legs
    .flatMap(({ steps }) => listIn<NonNullable<typeof steps>[number]>(steps) ?? [])
    .flatMap(({ polyline, start_location: start }) =>
      polyline?.points ? placesOfLine(polyline.points) : start ? [placeOf(start)] : [],
    );

/** The part of the map that shows a whole route, with room for its pins. */
export function viewOf(line: readonly Place[]) {
  const whole = regionAround(line);
  return whole && { middle: whole.middle, span: whole.span * 1.5 };
}

/** A pin at the beginning of each leg, and at the end of the last. */
export function pinsOf(legs: readonly RouteLeg[], color: string): Pin[] {
  const last = legs.at(-1);
  const ends = [
    ...legs.map(({ start_location, start_address }) => [start_location, start_address] as const),
    [last?.end_location, last?.end_address] as const,
  ];
  return ends.flatMap(([at, title], id) => (at ? [{ ...placeOf(at), id, title, color }] : []));
}
