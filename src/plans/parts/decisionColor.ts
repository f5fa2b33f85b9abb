import { type Flag, isOn } from '@/core/format/read';
import type { Palette } from '@/Themes/palettes';

/** Of what the managers said to a change. */
export const decisionColor = (decision: Flag | undefined, { success, danger, rejection }: Palette) =>
  isOn(decision, 1) ? success : isOn(decision, -1) ? danger : rejection;
