export interface PullDownProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** Text beside the spinner, on platforms that show one. */
  title?: string;
}
