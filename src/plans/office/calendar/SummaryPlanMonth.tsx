import { ScrollView, StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { OfficeSummaryItem } from '@/storage/plans/WorkingPlanAPI';
import { namedColor } from '@/Themes/palettes';
import { font, radius, space } from '@/Themes/tokens';

/** The totals of a month. */
export function SummaryPlanMonth({ items }: { items: OfficeSummaryItem[] }) {
  const colors = useColors();
  if (!items.length) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.items}>
      {items.map(({ titleItem, valueItem, colorItem }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
        <View key={index} style={[styles.item, { backgroundColor: colors.light, borderColor: colors.surface }]}>
          <AppText
            style={[styles.value, { color: readable(namedColor(colorItem, colors) ?? colors.dark, colors.light) }]}
          >
            {valueItem}
          </AppText>
          <AppText style={styles.title}>{titleItem}</AppText>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  items: { flexGrow: 1, gap: space.s, paddingHorizontal: space.l, paddingTop: space.m },
  item: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: radius.m,
    borderWidth: 1,
  },
  value: { fontSize: font.large, fontWeight: '700' },
  title: { fontSize: font.tiny, fontStyle: 'italic' },
});
