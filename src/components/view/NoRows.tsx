import { EmptyState } from './EmptyState';

interface Props {
  /** Shown when there are no rows. */
  text: string;
  icon?: string;
  /** False when the rows could not be loaded. */
  isKnown: boolean;
  onRetry: () => unknown;
}

/** Shown instead of a server's list that is empty or could not be loaded. */
export const NoRows = ({ text, icon, isKnown, onRetry }: Props) =>
  isKnown ? <EmptyState icon={icon} text={text} /> : <EmptyState text="Chưa tải được dữ liệu" onRetry={onRetry} />;
