import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryHomeBellun } from '@/dashboards/home/editions/bellun';
import { FunctionCard } from '../parts/FunctionCard';
import { HomeBar } from '../parts/HomeBar';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { SummaryArea, tabbedHeight } from '../parts/SummaryArea';
import { MenuHomeBellun } from './MenuHomeBellun';

export const HomeBellun = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { surface } = useColors();
  return (
    <View style={[styles.page, { backgroundColor: surface }]}>
      <HomeBar navigation={home.navigation} />
      <LoadingView isLoading={home.isSyncing} title="Đang đồng bộ dữ liệu hệ thống" />
      <SummaryArea {...home} Summary={SummaryHomeBellun} style={styles.summary} />
      <FunctionCard style={styles.menu}>
        <MenuHomeBellun {...home} />
      </FunctionCard>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  summary: { height: tabbedHeight },
  menu: { width: '95%', alignSelf: 'center' },
});
