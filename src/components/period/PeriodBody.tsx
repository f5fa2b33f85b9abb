import type { ReactNode } from 'react';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';

interface Props<Data> {
  /** From `usePeriodData`. */
  of: { data?: Data; isLoading: boolean; reload: () => unknown };
  busyText: string;
  children: (data: Data) => ReactNode;
}

/**
 * Shows the server's data of a period. Older data is hidden while it loads, because the title already names the new
 * period. If nothing has loaded yet, the user can try again.
 */
export function PeriodBody<Data>({ of: { data, isLoading, reload }, busyText, children }: Props<Data>) {
  if (isLoading) return <LoadingView isLoading title={busyText} />;
  return data === undefined ? <NoRows text="" isKnown={false} onRetry={reload} /> : children(data);
}
