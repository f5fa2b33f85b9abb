import type { ComponentType } from 'react';
import { Frame } from '@/core/view/Frame';
import type { SummaryProps } from '@/dashboards/home/summaries/summary';

interface Props extends Pick<SummaryProps, 'navigation' | 'isSyncing'> {
  Summary: ComponentType<SummaryProps>;
  /** For those that fill their room. */
  viewHeight?: number;
}

/** An edition's figures. The menu beside them is needed whatever a server sends here. */
export const FramedSummary = ({ Summary, navigation, isSyncing, viewHeight = 0 }: Props) => (
  <Frame instead={() => null}>
    <Summary navigation={navigation} isSyncing={isSyncing} viewHeight={viewHeight} />
  </Frame>
);
