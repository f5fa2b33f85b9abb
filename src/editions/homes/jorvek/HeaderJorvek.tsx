import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Avatar } from '@/components/view/Avatar';
import { useAppState, useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { radius, space, touch } from '@/Themes/tokens';
import { Bell } from '../parts/Bell';
import { HeaderBand, type HeaderProps, Names } from '../parts/Header';

export function HeaderJorvek({ navigation, onShowMenu }: HeaderProps) {
  const { light, dark, accent, primary, white } = useColors();
  const photo = useAppState((state) => state.userinfo.photo);
  return (
    <HeaderBand ground={light}>
      <Press aria-label="Menu" onPress={onShowMenu} style={[styles.house, { backgroundColor: primary }]}>
        <Icon name="home" size={20} color={white} />
      </Press>
      <View style={[styles.bar, { borderColor: accent }]}>
        <Press aria-label="Thông tin nhân viên" onPress={() => navigation.navigate('Profile')}>
          <Avatar photo={photo} size={touch} />
        </Press>
        <Names color={dark} />
        <Bell navigation={navigation} color={accent} badge={primary} />
      </View>
    </HeaderBand>
  );
}

const styles = StyleSheet.create({
  house: { width: touch, height: touch, borderRadius: touch / 2, alignItems: 'center', justifyContent: 'center' },
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingVertical: space.xs,
    paddingRight: space.m,
    borderWidth: 1,
    borderRadius: radius.round,
  },
});
