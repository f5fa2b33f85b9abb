import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { ManageMessenger, type Navigation } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { fontWeightBold } from '@/Themes/sizes';
import { touch } from '@/Themes/tokens';
import { useUnread } from './useUnread';

interface Props {
  navigation: Navigation;
  color: string;
  /** The background of the number. */
  badge: string;
  style?: StyleProp<ViewStyle>;
}

/** Opens the messages, and always shows how many are unread, even 0. */
export function Bell({ navigation, color, badge, style }: Props) {
  const unread = useUnread();
  const { fill, ink } = filled(badge);
  const text = unread > 99 ? '99+' : String(unread);
  return (
    <Press aria-label={iconLabel('bell')} onPress={() => ManageMessenger({ navigation })} style={[styles.bell, style]}>
      <Icon name="bell" type="font-awesome" size={21} color={color} />
      <View style={[styles.badge, { backgroundColor: fill }]}>
        <AppText maxFontSizeMultiplier={1} style={[styles.count, { color: ink }]}>
          {text}
        </AppText>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  bell: { width: touch, height: touch, borderRadius: touch / 2, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: -2,
    left: touch / 2 + 4,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontSize: 10, fontWeight: fontWeightBold },
});
