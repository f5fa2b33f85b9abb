import { ScrollView, StyleSheet, View } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { Frame } from '@/core/view/Frame';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { ZephCenterTab } from './ZephCenterTab';
import { ZephHeader } from './ZephHeader';
import { ZephRoleTabs } from './ZephRoleTabs';

export const HomeZeph = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

/** The employee's week above the tabs of their group. */
function Page(home: HomeState) {
  const { light } = useColors();
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <ZephHeader navigation={home.navigation} />
      <ScrollView
        refreshControl={
          <PullDown refreshing={home.isSyncing} title="Đang tải dữ liệu..." onRefresh={() => void home.sync()} />
        }
        style={styles.week}
      >
        {/* The functions have to be shown even if the week of the server cannot be drawn. */}
        <Frame instead={() => null}>
          <ZephCenterTab navigation={home.navigation} />
        </Frame>
      </ScrollView>
      <ZephRoleTabs {...home} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, week: { flexGrow: 0, flexShrink: 0 } });
