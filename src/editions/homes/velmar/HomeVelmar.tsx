import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { SummaryHome } from '@/dashboards/home/editions/velmar';
import { LockDevice } from '../lock/LockDevice';
import { FramedSummary } from '../parts/FramedSummary';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import { HomeBar } from '../parts/HomeBar';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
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
      <FramedSummary Summary={SummaryHome} navigation={navigation} isSyncing={isSyncing} />
      <FunctionsTitle />
    </>
  );
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <HomeBar navigation={navigation} />
      <LoadingView isLoading={isSyncing} />
      <MenuHomeVelmar {...home} ViewHeader={head} />
      <LockDevice userinfo={userinfo} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
