/*
 * Draws a header band with the day above the employee's name, then the bell and the menu button.
 * The name comes from the store, while the caller decides what the menu button does.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { dayjs } from '@/core/format/dates';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, touch } from '@/Themes/tokens';
import { Bell } from '../parts/Bell';
import { HeaderBand, type HeaderProps } from '../parts/Header';

export function HeaderOffice({ navigation, onShowMenu }: HeaderProps) {
  const { primary, white, red } = useColors();
  const { employeeName } = useAppState((state) => state.userinfo);
  // The day is read at each render and no timer renews it, so after midnight it changes with the
  // next render. `flex: 1` gives the texts the width that the bell and the button leave.
  return (
    <HeaderBand ground={primary}>
      <View style={{ flex: 1 }}>
        <AppText style={[styles.day, { color: white }]}>{dayjs().format('dddd, MMM DD, YYYY')}</AppText>
        <AppText role="heading" numberOfLines={2} style={[styles.name, { color: white }]}>
          {employeeName}
        </AppText>
      </View>
      <Bell navigation={navigation} color={white} badge={red} />
      <Press aria-label="Menu" onPress={onShowMenu} style={styles.menu}>
        <Icon name="align-justify" size={24} color={white} />
      </Press>
    </HeaderBand>
  );
}

/**
 * The button's area is set by `touch`, not by its 24-point icon.
 */
const styles = StyleSheet.create({
  day: { fontSize: font.small, fontStyle: 'italic' },
  name: { fontSize: font.title, fontWeight: '700', fontStyle: 'italic' },
  menu: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
