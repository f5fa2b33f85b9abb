import { type ComponentType, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import type { SummaryProps } from '@/dashboards/home/summaries/summary';
import { deviceHeight } from '@/Themes/sizes';
import { FramedSummary } from './FramedSummary';
import type { HomeState } from './home';

interface Props extends Omit<HomeState, 'menus'> {
  Summary: ComponentType<SummaryProps>;
  /** It loads when it is drawn, so it is drawn anew after each sync. */
  isDrawnAnew?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** For a card of a third of the window with the buttons over it. */
export const tabbedHeight = deviceHeight / 3 + 64;

/** The room for an edition's figures; pulled down, they bring the phone up to date. */
export function SummaryArea({ Summary, navigation, isSyncing, sync, isDrawnAnew, style }: Props) {
  const [viewHeight, setViewHeight] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)} style={style}>
      <ScrollView
        refreshControl={<PullDown refreshing={false} title="Cập nhật dữ liệu..." onRefresh={sync} />}
        showsVerticalScrollIndicator={false}
      >
        {isDrawnAnew && isSyncing ? (
          <LoadingView isLoading title=" " />
        ) : (
          viewHeight > 0 && (
            <FramedSummary Summary={Summary} navigation={navigation} isSyncing={isSyncing} viewHeight={viewHeight} />
          )
        )}
      </ScrollView>
    </View>
  );
}
