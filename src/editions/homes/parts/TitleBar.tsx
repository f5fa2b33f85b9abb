import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { ManageMessenger, type Navigation } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { font, radius, shadow, touch } from '@/Themes/tokens';
import { HeaderBand, openDrawer } from './Header';
import { Unread } from './Unread';

interface Props {
  navigation: Navigation;
  /** The background, as the palette names it. Default: the edition's colour. */
  ground?: keyof Palette;
  iconLeft?: string;
  /** The icon of the button that opens the messages. */
  sign?: string;
}

/** A header with buttons for the drawer and the messages, and the number of unread messages. */
export function TitleBar({ navigation, ground = 'primary', iconLeft = 'align-left', sign = 'bell' }: Props) {
  const colors = useColors();
  const { ink } = filled(colors[ground]);
  return (
    <HeaderBand ground={colors[ground]}>
      <Press aria-label={iconLabel('bars')} onPress={() => openDrawer(navigation)} style={styles.button}>
        <Icon name={iconLeft} size={22} color={ink} />
      </Press>
      <AppText role="heading" style={[styles.title, { color: ink }]}>
        Trang chủ
      </AppText>
      <Press
        aria-label={iconLabel('bell')}
        onPress={() => ManageMessenger({ navigation })}
        style={[styles.button, styles.disc, { backgroundColor: colors.light }]}
      >
        <Icon name={sign} size={20} color={colors.dark} />
        <Unread />
      </Press>
    </HeaderBand>
  );
}

const styles = StyleSheet.create({
  button: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: radius.round, boxShadow: shadow.card },
  title: { flex: 1, fontSize: font.title, fontWeight: '700', textAlign: 'center' },
});
