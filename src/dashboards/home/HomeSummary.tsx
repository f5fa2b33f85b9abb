import { type ComponentType, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import { Frame } from '@/core/view/Frame';
import { deviceHeight } from '@/Themes/sizes';
import type { SummaryProps } from './summaries/summary';

interface FiguresProps extends Omit<SummaryProps, 'viewHeight'> {
  of: ComponentType<SummaryProps>;
  /** They load when they are drawn: after a sync they are drawn anew. */
  isDrawnAnew?: boolean;
  /** Needed by those that fill their room. */
  viewHeight?: number;
}

/**
 * The employee's figures. The menu beside them is needed whatever a server sends here. A browser loads those of all
 * editions with its first screen: what they show stays small, and their lists are plain ones.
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
  /** Another height than the usual one. */
  style?: StyleProp<ViewStyle>;
}

/** A room for them; pulled down, they bring the phone up to date. */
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

// A card of a third of the window, with the buttons over it.
const styles = StyleSheet.create({ room: { height: deviceHeight / 3 + 64 } });
