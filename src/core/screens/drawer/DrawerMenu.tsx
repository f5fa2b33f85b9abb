import { useDrawerStatus } from '@react-navigation/drawer';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonAction } from '@/components/form/ButtonAction';
import { navigationRef } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { StatusIcons } from '@/core/view/StatusIcons';
import { APPNAME, AppNameBuild } from '@/editions/config';
import { device } from '@/platform/device';
import { font, space } from '@/Themes/tokens';
import { DrawerRow } from './DrawerRow';
import { type DrawerItem, entriesOf } from './entries';
import { Person } from './Person';
import { sendSupportMail } from './supportMail';

interface Props {
  navigation: { closeDrawer: () => void };
  logoutAction: () => unknown;
}

/** The content of the side drawer. */
export function DrawerMenu({ navigation, logoutAction }: Props) {
  const colors = useColors();
  const insets = useSafeAreaInsets();
  const employee = useAppState((state) => state.userinfo);
  const isSignedIn = !!employee.employeeId;
  const isClosed = useDrawerStatus() === 'closed';

  const open = ({ pageName }: DrawerItem) => {
    navigation.closeDrawer();
    if (pageName) navigationRef.navigate(pageName);
    else void sendSupportMail();
  };
  const signOut = () => {
    navigation.closeDrawer();
    logoutAction();
  };

  return (
    // A closed drawer is still rendered beside the screen, where screen readers must not find it.
    <View aria-hidden={isClosed} style={[styles.drawer, { backgroundColor: colors.light }]}>
      {!isClosed && <StatusIcons ground={colors.black} />}
      <View style={{ height: insets.top, backgroundColor: colors.black }} />
      <View style={styles.top}>
        <ButtonAction iconName="close" sizeView={36} iconSize={20} onPress={navigation.closeDrawer} />
        <AppText style={[styles.name, { color: colors.accent }]}>{APPNAME}</AppText>
      </View>
      <Person employee={employee} />
      <ScrollView style={{ flex: 1 }}>
        {entriesOf(AppNameBuild, isSignedIn).map((item) => (
          <DrawerRow key={item.id} icon={item.iconName} text={item.menuName} onPress={() => open(item)} />
        ))}
      </ScrollView>
      {isSignedIn && (
        <View style={[styles.end, { paddingBottom: insets.bottom + space.m, borderColor: colors.surface }]}>
          <DrawerRow icon="logout" text="Đăng xuất" onPress={signOut} />
          <AppText style={[styles.version, { color: colors.greylight }]}>{`Phiên bản: ${device.version}`}</AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  drawer: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: space.l },
  name: { fontSize: font.title, fontWeight: '700' },
  end: { borderTopWidth: 1 },
  version: { fontSize: font.small, paddingHorizontal: space.l, paddingTop: space.s },
});
