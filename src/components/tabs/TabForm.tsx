import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, use, useState } from 'react';
import { FaultPlace, useOnFault } from '@/components/form/fault';
import type { Place } from '@/core/checks/checks';
import { useEvent } from '@/core/events/hooks';
import { Tabs } from './Tabs';

interface Page {
  key: string;
  title: string;
}

interface Props<Route extends Page> {
  routes: readonly Route[];
  initialPage?: number | null;
  renderScene: (page: Route) => ReactNode;
  /** The index of the page that shows what a refusal is about. */
  pageOf: (at: Place) => number;
  positionTabBar?: 'top' | 'bottom';
  swipeEnabled?: boolean;
}

/**
 * The pages of a report, such as entries and photos. A refusal opens the page that it is about. The event JUMP_TOTAB
 * opens the page with the given index if the screen is in front.
 */
export function TabForm<Route extends Page>(props: Props<Route>) {
  const { routes, initialPage, renderScene, pageOf, positionTabBar = 'top', swipeEnabled = true } = props;
  const [index, setIndex] = useState(initialPage || 0);
  const isInFront = useIsFocused();
  useEvent('JUMP_TOTAB', (index) => isInFront && routes[index] && setIndex(index));
  useOnFault(use(FaultPlace), ({ at }) => setIndex(pageOf(at)));
  return (
    <Tabs
      filled
      barBelow={positionTabBar === 'bottom'}
      swipe={swipeEnabled}
      tabs={routes}
      index={index}
      onIndex={setIndex}
      renderPage={renderScene}
    />
  );
}
