/*
 * Draws the heading of a card: an icon in the accent colour beside a bold title. The title takes
 * the width that the icon leaves, so a long one wraps instead of running past the edge.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import type { Cell } from './FigureTable';

export function CardHead({ icon = 'chart-bar', title }: { icon?: string; title: Cell }) {
  const { accent } = useColors();
  return (
    <View style={styles.head}>
      <Icon name={icon} size={16} color={accent} />
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { flex: 1, fontWeight: '700' },
});
