import { isOn } from '@/core/format/read';
import type { Palette } from '@/Themes/palettes';
import type { SrPlanRow } from './rows';

/** Of what the managers said to a change. */
export const decisionColor = ({ confirmShop }: SrPlanRow, { success, danger, rejection }: Palette) =>
  isOn(confirmShop, 1) ? success : isOn(confirmShop, -1) ? danger : rejection;
