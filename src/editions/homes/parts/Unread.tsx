import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { font } from '@/Themes/tokens';
import { useUnread } from './useUnread';

interface Props {
  /** The background, as the palette names it. */
  color?: keyof Palette;
  /** A higher number shows as this one with a plus. */
  most?: number;
}

/** Shows on an icon how many messages are unread, if there are any. */
export function Unread({ color = 'success', most = Number.POSITIVE_INFINITY }: Props) {
  const unread = useUnread();
  const { fill, ink } = filled(useColors()[color]);
  if (!unread) return null;
  return (
    <View style={[styles.badge, { backgroundColor: fill }]}>
      <AppText maxFontSizeMultiplier={1} style={[styles.count, { color: ink }]}>
        {unread > most ? `${most}+` : unread}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -4,
    left: -6,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontSize: font.tiny, fontWeight: '700' },
});
