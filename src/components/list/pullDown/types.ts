export interface PullDownProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** Beside the turning arc, where the platform shows a text. */
  title?: string;
}
