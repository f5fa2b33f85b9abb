import type { ReactNode } from 'react';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';

interface Props<Data> {
  /** From `usePeriodData`. */
  of: { data?: Data; isLoading: boolean; reload: () => unknown };
  busyText: string;
  children: (data: Data) => ReactNode;
}

/** What the server has of a period. While it loads, nothing older stands under the title; what never came can be asked for again. */
export function PeriodBody<Data>({ of: { data, isLoading, reload }, busyText, children }: Props<Data>) {
  if (isLoading) return <LoadingView isLoading title={busyText} />;
  return data === undefined ? <NoRows text="" isKnown={false} onRetry={reload} /> : children(data);
}
