import { EmptyState } from './EmptyState';

interface Props {
  /** What it says when there are none. */
  text: string;
  icon?: string;
  /** False: they could not be loaded. */
  isKnown: boolean;
  onRetry: () => unknown;
}

/** In place of the rows of a server's list. */
export const NoRows = ({ text, icon, isKnown, onRetry }: Props) =>
  isKnown ? <EmptyState icon={icon} text={text} /> : <EmptyState text="Chưa tải được dữ liệu" onRetry={onRetry} />;
