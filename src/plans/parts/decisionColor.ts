import { type Flag, isOn } from '@/core/format/read';
import type { Palette } from '@/Themes/palettes';

/** The colour of a manager's decision on a change. */
export const decisionColor = (decision: Flag | undefined, { success, danger, rejection }: Palette) =>
  isOn(decision, 1) ? success : isOn(decision, -1) ? danger : rejection;
