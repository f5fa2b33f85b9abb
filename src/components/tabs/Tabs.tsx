import { Fragment, type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Reveal } from '@/components/form/fault';
import { useColors } from '@/core/state/store';
import { FoldContext, type ScrollEvent } from './fold';
import { Pages } from './Pages';
import { type Tab, TabBar } from './TabBar';

interface Props<Row extends Tab> {
  tabs: readonly Row[];
  index: number;
  onIndex: (index: number) => void;
  /** Called when the page first comes into view, and after that only while it is visible. */
  renderPage: (tab: Row) => ReactNode;
  /** Shown above the tabs. It folds away when a page is scrolled down, if the page's list uses `useFoldingHeader`. */
  header?: ReactNode;
  filled?: boolean;
  barBelow?: boolean;
  swipe?: boolean;
  /** Whether a page is drawn at the start instead of when it is first seen, for example because it reacts to events. */
  isEarly?: (tab: Row) => boolean;
}

/** Pages under a bar of tabs that scrolls. */
export function Tabs<Row extends Tab>(props: Props<Row>) {
  const { tabs, renderPage, header, filled, barBelow, swipe, isEarly } = props;
  // Tabs that follow a search can become fewer.
  const index = Math.max(0, Math.min(props.index, tabs.length - 1));
  const onIndex = (next: number) => {
    Keyboard.dismiss();
    props.onIndex(next);
  };
  const bar = <TabBar tabs={tabs} index={index} onIndex={onIndex} filled={filled} />;
  const pages = (
    <Pages
      count={tabs.length}
      index={index}
      onIndex={onIndex}
      swipe={swipe}
      isEarly={isEarly && ((at) => !!tabs[at] && isEarly(tabs[at]))}
      renderPage={(at) => tabs[at] && <Fragment key={tabs[at].key}>{renderPage(tabs[at])}</Fragment>}
    />
  );
  if (header) return <Folding header={header} index={index} bar={bar} pages={pages} />;
  return (
    <View style={styles.tabs}>
      {!barBelow && bar}
      {pages}
      {barBelow && bar}
    </View>
  );
}

interface FoldingProps {
  header: ReactNode;
  index: number;
  bar: ReactNode;
  pages: ReactNode;
}

function Folding({ header, index, bar, pages }: FoldingProps) {
  const { backgroundContent } = useColors();
  const [headerHeight, setHeaderHeight] = useState(0);
  const [top, setTop] = useState(0);
  // The header is folded for this tab only: another one brings it back, however far its page is scrolled.
  const [foldedOn, setFoldedOn] = useState<number>();
  const away = foldedOn === index ? -headerHeight : 0;
  const fold = {
    top,
    onScroll: ({ nativeEvent }: ScrollEvent) =>
      setFoldedOn(nativeEvent.contentOffset.y > headerHeight ? index : undefined),
  };
  return (
    <View style={styles.tabs}>
      <FoldContext value={fold}>{pages}</FoldContext>
      <Animated.View
        onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.height)}
        style={[styles.over, sliding, { transform: [{ translateY: away }] }]}
      >
        <View
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
          style={{ backgroundColor: backgroundContent }}
        >
          <Reveal value={() => setFoldedOn(undefined)}>{header}</Reveal>
        </View>
        {bar}
      </Animated.View>
    </View>
  );
}

const sliding = { transitionProperty: 'transform' as const, transitionDuration: 200 };

const styles = StyleSheet.create({
  tabs: { flex: 1, overflow: 'hidden' },
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
});
