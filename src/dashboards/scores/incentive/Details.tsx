/*
 * Shows groups of figures in a scrolling column, each as a coloured heading above a grid of cells.
 * The groups arrive with finished texts, so only colours and layout are settled here. The name of
 * a group is its React key and must therefore be unique within the list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { namedColor } from '@/Themes/palettes';
import { radius, space } from '@/Themes/tokens';
import { Figure } from '../../parts/Figure';
import type { DetailGroup } from './tables';

/** The details behind a figure. */
export const Details = ({ groups }: { groups: readonly DetailGroup[] }) => (
  <ScrollView contentContainerStyle={styles.groups}>
    {groups.map((group) => (
      <Group key={group.name} group={group} />
    ))}
  </ScrollView>
);

function Group({ group: { title, color, figures } }: { group: DetailGroup }) {
  const colors = useColors();
  // A missing or unknown colour falls back to the primary one. Fill and ink come from one call and
  // belong together.
  const { fill, ink } = filled(namedColor(color, colors) ?? colors.primary);
  return (
    <View>
      <AppText role="heading" style={[styles.heading, { backgroundColor: fill, color: ink }]}>
        {title}
      </AppText>
      <View style={styles.grid}>
        {figures.map(({ label, text }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the server's labels may repeat
          <Figure key={index} title={label} value={text} style={[styles.cell, { borderColor: colors.grayLight }]} />
        ))}
      </View>
    </View>
  );
}

/**
 * Without growth, the last two of six figures keep a quarter of the width each instead of
 * spreading over the line.
 */
const styles = StyleSheet.create({
  groups: { gap: space.m, padding: space.m, paddingBottom: space.xxl },
  heading: { fontWeight: '700', padding: space.s, borderRadius: radius.s, overflow: 'hidden' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    flexGrow: 0,
    flexBasis: '25%',
    paddingVertical: space.s,
    paddingHorizontal: 2,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
