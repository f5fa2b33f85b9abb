import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Avatar } from '@/components/view/Avatar';
import { useAppState, useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { radius, space, touch } from '@/Themes/tokens';
import { Bell } from '../parts/Bell';
import { HeaderBand, type HeaderProps, Names } from '../parts/Header';

export function HeaderKembly({ navigation, onShowMenu }: HeaderProps) {
  const { light, dark, accent, primary, white, success } = useColors();
  const photo = useAppState((state) => state.userinfo.photo);
  return (
    <HeaderBand ground={light}>
      <Press aria-label="Menu" onPress={onShowMenu} style={[styles.menu, { backgroundColor: primary }]}>
        <Icon name="bars" size={20} color={white} />
      </Press>
      <Names color={dark} />
      <View style={[styles.group, { borderColor: accent }]}>
        <Bell navigation={navigation} color={accent} badge={success} />
        <Press aria-label="Thông tin nhân viên" onPress={() => navigation.navigate('Profile')}>
          <Avatar photo={photo} size={touch} />
        </Press>
      </View>
    </HeaderBand>
  );
}

const styles = StyleSheet.create({
  menu: { width: touch, height: touch, borderRadius: radius.m, alignItems: 'center', justifyContent: 'center' },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingLeft: space.xs,
    borderWidth: 1,
    borderRadius: radius.round,
  },
});
