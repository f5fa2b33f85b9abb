import { type ReactNode, useState } from 'react';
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
  positionTabBar?: 'top' | 'bottom';
  swipeEnabled?: boolean;
}

/** The pages of a report, such as its entries and its photos; the event JUMP_TOTAB shows the page of an index. */
export function TabForm<Route extends Page>(props: Props<Route>) {
  const { routes, initialPage, renderScene, positionTabBar = 'top', swipeEnabled = true } = props;
  const [index, setIndex] = useState(initialPage || 0);
  useEvent('JUMP_TOTAB', (place) => routes[place] && setIndex(place));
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
