import { StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { EmptyState } from '@/components/view/EmptyState';
import { ManageMessenger, type ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { MainMenu } from '@/menus/MainMenu';
import { font, radius, space } from '@/Themes/tokens';
import { openDrawer } from '../parts/Header';
import { SignIn } from '../parts/SignIn';
import { useHomeSync } from '../parts/useHomeSync';

/** The home of the editions that have none of their own. */
export function Home(props: ScreenProps) {
  const isSignedIn = useAppState((state) => !!state.userinfo.employeeId);
  return isSignedIn ? <Functions {...props} /> : <SignIn />;
}

const rule = { title: 'Sync data' };

function Functions({ navigation }: ScreenProps) {
  const { light, primary, white } = useColors();
  const { employeeName } = useAppState((state) => state.userinfo);
  const { menus, isSyncing, sync } = useHomeSync(rule);
  const empty = isSyncing ? (
    <View style={styles.empty}>
      <LoadingView isLoading />
    </View>
  ) : (
    <EmptyState text="Chưa có chức năng nào" onRetry={sync} style={styles.empty} />
  );
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <HeaderCustom
        isHome
        title={employeeName}
        iconLeft="bars"
        leftFunc={() => openDrawer(navigation)}
        iconRight="bell"
        rightFunc={() => ManageMessenger({ navigation })}
      />
      <View style={[styles.card, { backgroundColor: primary }]}>
        <AppText role="heading" style={[styles.title, { color: white }]}>
          Chức năng
        </AppText>
        <View style={[styles.menu, { backgroundColor: light }]}>
          {menus && <MainMenu navigation={navigation} menus={menus} empty={empty} />}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { flex: 1 },
  title: {
    fontSize: font.large,
    fontWeight: '700',
    paddingHorizontal: space.l,
    paddingTop: space.s,
    paddingBottom: space.l,
  },
  menu: { flex: 1, borderTopLeftRadius: radius.l, borderTopRightRadius: radius.l, overflow: 'hidden' },
  empty: { flex: 1, justifyContent: 'center' },
});
