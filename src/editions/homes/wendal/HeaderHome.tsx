import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar } from '@/components/view/Avatar';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space } from '@/Themes/tokens';
import { Bell } from '../parts/Bell';
import { openDrawer } from '../parts/Header';

/** Greets the employee. The background is that of the home. */
export function HeaderHome({ navigation }: { navigation: Navigation }) {
  const { primary, white, danger, surface } = useColors();
  const { top } = useSafeAreaInsets();
  const { photo, employeeName, employeeCode } = useAppState((state) => state.userinfo);
  return (
    <View style={[styles.header, { paddingTop: top + space.m }]}>
      <Press aria-label="Menu" onPress={() => openDrawer(navigation)}>
        <Avatar photo={photo} size={72} style={{ backgroundColor: surface }} />
      </Press>
      <AppText role="heading" style={[styles.name, { color: white }]}>
        {`Xin chào, ${employeeName ?? ''}`}
      </AppText>
      <AppText style={{ color: white }}>{employeeCode}</AppText>
      <Bell
        navigation={navigation}
        color={white}
        badge={danger}
        style={[styles.bell, { top: top + space.m, backgroundColor: primary }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: space.xs, paddingHorizontal: 60, paddingBottom: space.l },
  name: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
  bell: { position: 'absolute', right: space.xl },
});
