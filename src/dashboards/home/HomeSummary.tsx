import { type ComponentType, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import { Frame } from '@/core/view/Frame';
import {
  AppNameBuild,
  bellunApp,
  brannocApp,
  demoApp,
  dravoApp,
  dunmaroApp,
  ferroxApp,
  glnApp,
  halbrinApp,
  jorvekApp,
  jothaApp,
  kemblyApp,
  lumoraApp,
  myrroApp,
  ofEdition,
  officeApp,
  plxApp,
  tovrinApp,
  velmarApp,
  volnaApp,
  wexlaApp,
} from '@/editions/config';
import { deviceHeight } from '@/Themes/sizes';
import type { SummaryProps } from './summaries/summary';

type Load = () => ComponentType<SummaryProps>;

const ferrox: Load = () => require('./editions/ferrox').QuickViewFerrox;
const plx: Load = () => require('./editions/plx').SummaryGarvo;
const tovrin: Load = () => require('./editions/tovrin').SummaryHomeTovrin;
const volna: Load = () => require('./editions/volna').Summary;

/**
 * The summary of each edition that has one, by the edition's code. A browser loads all of them with its first screen: what
 * they show stays small, and their lists are plain ones.
 */
export const summaries: Record<string, Load> = {
  [bellunApp]: () => require('./editions/bellun').SummaryHomeBellun,
  [brannocApp]: ferrox,
  [demoApp]: tovrin,
  [dravoApp]: volna,
  [dunmaroApp]: () => require('./editions/dunmaro').TopViewDunmaro,
  [ferroxApp]: ferrox,
  [glnApp]: () => require('./editions/gln').SummaryHome,
  [halbrinApp]: () => require('./editions/halbrin').SummaryHBN,
  [jothaApp]: tovrin,
  [jorvekApp]: () => require('./editions/jorvek').SummaryJorvek,
  [kemblyApp]: () => require('./editions/kembly').SummaryKembly,
  [lumoraApp]: () => require('./editions/lumora').FiguresLumora,
  [myrroApp]: () => require('./editions/myrro').SummaryMYR,
  [officeApp]: () => require('./editions/office').SummaryOffice,
  [plxApp]: plx,
  [tovrinApp]: tovrin,
  [velmarApp]: () => require('./editions/velmar').SummaryHome,
  [volnaApp]: volna,
  [wexlaApp]: ferrox,
};

/** These load when they are drawn: after a sync they are drawn anew. */
const drawnAnew = [dravoApp, jorvekApp, kemblyApp, myrroApp, velmarApp, volnaApp];

const Summary = ofEdition<Load | undefined>(summaries, undefined)?.();
const waits = drawnAnew.includes(AppNameBuild);

interface FiguresProps extends Omit<SummaryProps, 'viewHeight'> {
  /** Needed by those that fill their room. */
  viewHeight?: number;
}

/** The employee's figures, where his edition has some. The menu beside them is needed whatever a server sends here. */
export function Figures({ viewHeight = 0, ...home }: FiguresProps) {
  if (!Summary) return null;
  if (waits && home.isSyncing) return <LoadingView isLoading title=" " />;
  return (
    <Frame instead={() => null}>
      <Summary {...home} viewHeight={viewHeight} />
    </Frame>
  );
}

interface Props extends Omit<SummaryProps, 'viewHeight'> {
  sync: () => unknown;
  /** Another height than the usual one. */
  style?: StyleProp<ViewStyle>;
}

/** A room for them; pulled down, they bring the phone up to date. */
export function HomeSummary({ navigation, isSyncing, sync, style = styles.room }: Props) {
  const [viewHeight, setViewHeight] = useState(0);
  if (!Summary) return null;
  return (
    <View onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)} style={style}>
      <ScrollView
        refreshControl={<PullDown refreshing={false} title="Cập nhật dữ liệu..." onRefresh={sync} />}
        showsVerticalScrollIndicator={false}
      >
        {viewHeight > 0 && <Figures navigation={navigation} isSyncing={isSyncing} viewHeight={viewHeight} />}
      </ScrollView>
    </View>
  );
}

// A card of a third of the window, with the buttons over it.
const styles = StyleSheet.create({ room: { height: deviceHeight / 3 + 64 } });
