import type { MenuItem } from '@/core/state/types';

export interface ReportProps {
  report: MenuItem;
  /** Its place in the menu. */
  index: number;
  onPress: () => void;
}
