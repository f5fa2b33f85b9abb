import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { SummaryHome } from '@/dashboards/home/editions/velmar';
import { Figures } from '@/dashboards/home/HomeSummary';
import { LockDevice } from '../lock/LockDevice';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import { HomeBar } from '../parts/HomeBar';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { useTracking } from '../parts/useTracking';
import { MenuHomeVelmar } from './MenuHomeVelmar';

export const HomeVelmar = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { light } = useColors();
  const userinfo = useAppState((state) => state.userinfo);
  const { navigation, isSyncing } = home;
  useTracking();
  const head = (
    <>
      <Figures of={SummaryHome} isDrawnAnew navigation={navigation} isSyncing={isSyncing} />
      <FunctionsTitle />
    </>
  );
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <HomeBar navigation={navigation} />
      <MenuHomeVelmar {...home} ViewHeader={head} />
      <SyncNote isSyncing={isSyncing} />
      <LockDevice userinfo={userinfo} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
