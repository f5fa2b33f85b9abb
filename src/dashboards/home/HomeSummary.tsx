import { type ComponentType, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import { Frame } from '@/core/view/Frame';
import { deviceHeight } from '@/Themes/sizes';
import type { SummaryProps } from './summaries/summary';

interface FiguresProps extends Omit<SummaryProps, 'viewHeight'> {
  of: ComponentType<SummaryProps>;
  /** For figures that load only when they are mounted: mounts them again after a sync. */
  isDrawnAnew?: boolean;
  /** Needed by figures that fill the height of their area. */
  viewHeight?: number;
}

/**
 * Shows the employee's figures. If they can't be drawn, they are left out, because the menu beside them is still
 * needed. A browser loads the figures of all editions with its first screen, so they have to stay small and use plain
 * lists.
 */
export function Figures({ of: Summary, isDrawnAnew, viewHeight = 0, ...home }: FiguresProps) {
  if (isDrawnAnew && home.isSyncing) return <LoadingView isLoading title=" " />;
  return (
    <Frame instead={() => null}>
      <Summary {...home} viewHeight={viewHeight} />
    </Frame>
  );
}

interface Props extends Omit<FiguresProps, 'viewHeight'> {
  sync: () => unknown;
  /** Replaces the default height. */
  style?: StyleProp<ViewStyle>;
}

/** The figures in an area of their own. Pulling it down starts a sync. */
export function HomeSummary({ sync, style = styles.room, ...figures }: Props) {
  const [viewHeight, setViewHeight] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)} style={style}>
      <ScrollView
        refreshControl={<PullDown refreshing={false} title="Đang tải dữ liệu..." onRefresh={sync} />}
        showsVerticalScrollIndicator={false}
      >
        {viewHeight > 0 && <Figures {...figures} viewHeight={viewHeight} />}
      </ScrollView>
    </View>
  );
}

// Room for a card of a third of the window, with the buttons above it.
const styles = StyleSheet.create({ room: { height: deviceHeight / 3 + 64 } });
