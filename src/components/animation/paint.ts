import { recordIn } from '@/core/format/read';
import { channels } from '@/core/view/readable';

/** Our files are drawn in this magenta where the edition's colour belongs. */
const standIn = '[1,0,1,1]';

/** A copy of an animation in a colour; players write into what they are given. */
export function paint(source: object, color: string): object {
  const parts = channels(color)?.map((part) => part / 255) ?? [0, 0, 0];
  return recordIn(JSON.stringify(source).replaceAll(standIn, JSON.stringify([...parts, 1]))) ?? {};
}
