import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormScroll } from '@/components/form/FormScroll';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { APPNAME } from '@/editions/config';
import { device } from '@/platform/device';
import { colorList } from '@/Themes/colors';
import { font, radius, shadow, space } from '@/Themes/tokens';
import { belowFocus } from './LoginFields';

const mark: number = require('@/Themes/Images/mark.png');

/** The edition's name on its colour, and a card with a form that gives way to the keyboard. */
export function LoginGround({ children }: { children: ReactNode }) {
  const colors = useColors();
  const insets = useSafeAreaInsets();
  const { fill, ink } = filled(colors.primary);
  return (
    <FormScroll
      bottomOffset={belowFocus}
      style={{ backgroundColor: colors.backgroundContent }}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + space.l }]}
    >
      <View style={[styles.band, { backgroundColor: fill, paddingTop: insets.top + space.l }]}>
        <Image source={mark} tintColor={ink} style={styles.shade} />
        <Image source={mark} tintColor={ink} style={styles.mark} />
        <AppText role="heading" style={[styles.name, { color: ink }]}>
          {APPNAME}
        </AppText>
        <AppText style={{ color: ink }}>Đăng nhập để bắt đầu ngày làm việc</AppText>
      </View>
      <View style={[styles.card, { backgroundColor: colors.light }]}>{children}</View>
      <ColorBars />
      <AppText style={styles.version}>Phiên bản {device.version}</AppText>
    </FormScroll>
  );
}

const ColorBars = () => (
  <View style={styles.bars}>
    {colorList.map((color) => (
      <View key={color} style={[styles.bar, { backgroundColor: color }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  band: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: space.xl, paddingBottom: 64, overflow: 'hidden' },
  // Not a percentage, which a phone takes of the height without the padding.
  shade: { position: 'absolute', right: -70, top: space.l, bottom: -30, height: 'auto', opacity: 0.12 },
  mark: { width: 64, height: 64, marginLeft: -12 },
  name: { fontSize: 34, fontWeight: '700' },
  card: {
    marginTop: -space.xxl,
    marginHorizontal: space.l,
    padding: space.l,
    borderRadius: radius.l,
    gap: space.m,
    boxShadow: shadow.raised,
  },
  bars: { flexDirection: 'row', alignSelf: 'center', gap: space.xs, marginTop: space.xl },
  bar: { width: 14, height: 4, borderRadius: 2 },
  version: { fontSize: font.tiny, textAlign: 'center', marginTop: space.s },
});
