import { StyleSheet, View } from 'react-native';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

export const Legend = ({ items }: { items: readonly { label: string; color: string }[] }) => (
  <View style={styles.legend}>
    {items.map(({ label, color }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
      <View key={index} style={styles.item}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <AppText style={styles.text}>{label}</AppText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: space.m, rowGap: space.xs },
  item: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  text: { fontSize: font.tiny, flexShrink: 1 },
});
