import { recordIn } from '@/core/format/read';
import { channels } from '@/core/view/readable';

/** Our animation files use this magenta where the edition's colour belongs. */
const standIn = '[1,0,1,1]';

/** Returns a copy of an animation in the given colour. It has to be a copy, because players modify their source. */
export function paint(source: object, color: string): object {
  const parts = channels(color)?.map((part) => part / 255) ?? [0, 0, 0];
  return recordIn(JSON.stringify(source).replaceAll(standIn, JSON.stringify([...parts, 1]))) ?? {};
}
