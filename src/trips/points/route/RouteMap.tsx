import { PlaceMap } from '@/components/map';
import { useColors } from '@/core/state/store';
import type { RouteLeg } from '@/storage/attendance/places';
import { lineOf, pinsOf, viewOf } from './legs';

/** A way with its points, as a whole. */
export function RouteMap({ legs }: { legs: readonly RouteLeg[] }) {
  const { danger } = useColors();
  const line = lineOf(legs);
  const whole = viewOf(line);
  return whole && <PlaceMap start={whole.middle} span={whole.span} pins={pinsOf(legs, danger)} line={line} />;
}
