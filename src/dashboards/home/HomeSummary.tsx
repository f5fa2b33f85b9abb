import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import { Frame } from '@/core/view/Frame';
import {
  AppNameBuild,
  bellunApp,
  demoApp,
  dravoApp,
  ferroxApp,
  glnApp,
  halbrinApp,
  jorvekApp,
  kemblyApp,
  myrroApp,
  ofEdition,
  officeApp,
  plxApp,
  velmarApp,
  volnaApp,
} from '@/editions/config';
import { deviceHeight } from '@/Themes/sizes';
import type { SummaryProps } from './summaries/summary';

type Load = () => ComponentType<SummaryProps>;

const gln: Load = () => require('./editions/gln').SummaryHome;
const volna: Load = () => require('./editions/volna').Summary;

/**
 * The summary of each edition that has one, by the edition's code. A browser loads all of them with its first screen: what
 * they show stays small, and their lists are plain ones.
 */
export const summaries: Record<string, Load> = {
  [bellunApp]: () => require('./editions/bellun').SummaryHomeBellun,
  [demoApp]: gln,
  [dravoApp]: volna,
  [ferroxApp]: () => require('./editions/ferrox').QuickViewFerrox,
  [glnApp]: gln,
  [halbrinApp]: () => require('./editions/halbrin').SummaryHBN,
  [jorvekApp]: () => require('./editions/jorvek').SummaryJorvek,
  [kemblyApp]: () => require('./editions/kembly').SummaryKembly,
  [myrroApp]: () => require('./editions/myrro').SummaryMYR,
  [officeApp]: () => require('./editions/office').SummaryOffice,
  [plxApp]: () => require('./editions/plx').SummaryGarvo,
  [velmarApp]: () => require('./editions/velmar').SummaryHome,
  [volnaApp]: volna,
};

/** These load when they are drawn: after a sync they are drawn anew. */
const drawnAnew = [dravoApp, jorvekApp, kemblyApp, myrroApp, velmarApp, volnaApp];

const Summary = ofEdition<Load | undefined>(summaries, undefined)?.();
const waits = drawnAnew.includes(AppNameBuild);

interface Props extends Omit<SummaryProps, 'viewHeight'> {
  sync: () => unknown;
}

/** The employee's figures at the top of his home, where his edition has some; pulled down, they bring the phone up to date. */
export function HomeSummary({ navigation, isSyncing, sync }: Props) {
  const [viewHeight, setViewHeight] = useState(0);
  if (!Summary) return null;
  return (
    <View onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)} style={styles.room}>
      <ScrollView
        refreshControl={<PullDown refreshing={false} title="Cập nhật dữ liệu..." onRefresh={sync} />}
        showsVerticalScrollIndicator={false}
      >
        {waits && isSyncing ? (
          <LoadingView isLoading title=" " />
        ) : (
          // The menu below is needed whatever a server sends here.
          <Frame instead={() => null}>
            {viewHeight > 0 && <Summary navigation={navigation} isSyncing={isSyncing} viewHeight={viewHeight} />}
          </Frame>
        )}
      </ScrollView>
    </View>
  );
}

// A card of a third of the window, with the buttons over it.
const styles = StyleSheet.create({ room: { height: deviceHeight / 3 + 64 } });
