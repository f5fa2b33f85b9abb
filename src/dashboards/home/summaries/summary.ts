import type { Navigation } from '@/core/navigation/navigation';

/** What a home tells the summary of its edition. */
export interface SummaryProps {
  navigation: Navigation;
  /** The home brings the phone up to date. */
  isSyncing: boolean;
  /** Height of the room for the summary. */
  viewHeight: number;
}
