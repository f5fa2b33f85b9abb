import type { Navigation } from '@/core/navigation/navigation';

/** The props that a home gives to the summary of its edition. */
export interface SummaryProps {
  navigation: Navigation;
  /** A sync of the home is running. */
  isSyncing: boolean;
  /** Height of the room for the summary. */
  viewHeight: number;
}
