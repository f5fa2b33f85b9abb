// What the headers of the homes are made of.
import { DrawerActions } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { StatusIcons } from '@/core/view/StatusIcons';
import { font, space } from '@/Themes/tokens';

export interface HeaderProps {
  navigation: Navigation;
  /** Opens the drawer. */
  onShowMenu: () => void;
}

export const openDrawer = (navigation: Navigation) => navigation.dispatch(DrawerActions.openDrawer());

interface BandProps {
  /** The colour behind it. */
  ground: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row below the phone's status bar. */
export function HeaderBand({ ground, style, children }: BandProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { backgroundColor: ground, paddingTop: top + space.s }, style]}>
      <StatusIcons ground={ground} />
      {children}
    </View>
  );
}

interface NamesProps {
  color: string;
  /** Stands before the employee's code. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Who is signed in. */
export function Names({ color, label = '', style }: NamesProps) {
  const { employeeName, employeeCode } = useAppState((state) => state.userinfo);
  return (
    <View style={[styles.names, style]}>
      <AppText role="heading" numberOfLines={2} style={[styles.name, { color }]}>
        {employeeName}
      </AppText>
      <AppText style={[styles.code, { color }]}>{label + (employeeCode ?? '')}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingBottom: space.s,
  },
  names: { flex: 1 },
  name: { fontSize: font.title, fontWeight: '700', fontStyle: 'italic' },
  code: { fontSize: font.small, fontStyle: 'italic' },
});
