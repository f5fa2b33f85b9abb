import type { MenuItem } from '@/core/state/types';

export interface ReportProps {
  report: MenuItem;
  index: number;
  onPress: () => void;
}
