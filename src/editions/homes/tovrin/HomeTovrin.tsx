/*
 * Puts together the home page of these editions: a title bar, a summary of figures, and the menu
 * of functions. HomeLife receives Page as a component and supplies its HomeState, so this code
 * starts no sync of its own. The same isSyncing and sync go to the summary, the menu and the note,
 * which therefore agree on whether a sync is running.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryHomeTovrin } from '@/dashboards/home/editions/tovrin';
import { HomeSummary } from '@/dashboards/home/HomeSummary';
import { SummaryGarvo } from '@/dashboards/home/summaries/SummaryGarvo';
import { ofEdition, plxApp } from '@/editions/config';
import { space } from '@/Themes/tokens';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { TitleBar } from '../parts/TitleBar';
import { MenuTovrin } from './MenuTovrin';

/**
 * Chosen once, when the module loads, so the component type stays the same between renders and the
 * summary keeps its state.
 */
const Summary = ofEdition({ [plxApp]: SummaryGarvo }, SummaryHomeTovrin);

export const HomeTovrin = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

/** The edition's figures over the functions; each part scrolls by itself. */
function Page(home: HomeState) {
  // The state is also kept whole, because MenuTovrin takes all of it.
  const { navigation, isSyncing, sync } = home;
  const { light } = useColors();
  // Added to the padding under the menu, so that the last tiles can be scrolled clear of the
  // system's bar at the bottom.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <TitleBar navigation={navigation} />
      <HomeSummary of={Summary} navigation={navigation} isSyncing={isSyncing} sync={sync} />
      <FunctionsTitle />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + space.xxl }}>
        <MenuTovrin {...home} />
      </ScrollView>
      <SyncNote isSyncing={isSyncing} title="Đang đồng bộ dữ liệu..." />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
