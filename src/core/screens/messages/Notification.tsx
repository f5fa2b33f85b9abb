import { Image, StyleSheet, View } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { dayjs } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { ICON_NOTIFY } from '@/editions/config';
import type { PushMessage } from '@/platform/push/types';
import { bar, font, radius, shadow, space } from '@/Themes/tokens';

interface Props {
  data: PushMessage;
  onClose: () => void;
}

/** A push message above the current screen, until the user closes it. */
export function Notification({ data: { notification, sentTime }, onClose }: Props) {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const card = { top: top + bar + space.m, backgroundColor: colors.light, borderColor: colors.grayLight };
  return (
    <Animated.View entering={FadeInUp.duration(180)} role="alert" style={[styles.card, card]}>
      <Press onPress={onClose} style={styles.row}>
        <View style={styles.side}>
          <Image source={ICON_NOTIFY} style={styles.icon} />
        </View>
        <View style={styles.texts}>
          <AppText style={styles.title}>{notification?.title}</AppText>
          <AppText style={[styles.body, { color: colors.greylight }]}>{notification?.body}</AppText>
          <AppText style={[styles.time, { color: colors.greylight }]}>
            {dayjs(sentTime).format('YYYY-MM-DD HH:mm:ss')}
          </AppText>
        </View>
      </Press>
      <Press
        aria-label="Đóng"
        hitSlop={space.s}
        onPress={onClose}
        style={[styles.close, { backgroundColor: colors.light, borderColor: colors.grayLight }]}
      >
        <Icon name="close" type="ionicon" size={18} />
      </Press>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    zIndex: 100,
    width: '92%',
    alignSelf: 'center',
    borderRadius: radius.s,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: shadow.raised,
  },
  row: { flexDirection: 'row', paddingVertical: space.m, paddingRight: space.l },
  side: { width: '15%', alignItems: 'center' },
  icon: { width: 38, height: 38, borderRadius: 19 },
  texts: { width: '85%', gap: 2 },
  title: { fontSize: font.body, fontWeight: '700' },
  body: { fontSize: font.small },
  time: { fontSize: font.tiny, fontStyle: 'italic', textAlign: 'right' },
  close: {
    position: 'absolute',
    top: -10,
    right: -10,
    width: 30,
    height: 30,
    borderRadius: 15,
    borderWidth: StyleSheet.hairlineWidth,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: shadow.card,
  },
});
