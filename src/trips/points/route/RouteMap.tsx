import { PlaceMap } from '@/components/map';
import { useColors } from '@/core/state/store';
import type { RouteLeg } from '@/storage/attendance/places';
import { lineOf, pinsOf, viewOf } from './legs';

/** A map that shows a whole route with its points. */
export function RouteMap({ legs }: { legs: readonly RouteLeg[] }) {
  const { danger } = useColors();
  const line = lineOf(legs);
  const whole = viewOf(line);
  return whole && <PlaceMap start={whole.middle} span={whole.span} pins={pinsOf(legs, danger)} line={line} />;
}
