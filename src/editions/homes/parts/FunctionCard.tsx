import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, shadow, space } from '@/Themes/tokens';

/** The functions under a title bar. */
export function FunctionCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { primary, white, light } = useColors();
  return (
    <View style={[styles.card, { backgroundColor: light }, style]}>
      <View style={[styles.bar, { backgroundColor: primary }]}>
        <AppText role="heading" style={[styles.title, { color: white }]}>
          Chức năng
        </AppText>
        <Icon name="list" size={18} color={white} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: radius.m, overflow: 'hidden', boxShadow: shadow.card },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  title: { fontSize: font.title, fontWeight: '700' },
});
