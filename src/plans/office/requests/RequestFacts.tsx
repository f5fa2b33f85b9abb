import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { OfficeConfirmItem, OfficeDayItem } from '@/storage/plans/WorkingPlanAPI';
import { namedColor } from '@/Themes/palettes';
import { font, space } from '@/Themes/tokens';
import { detailOf, kindOf, stateOf } from './kinds';

interface Props {
  item: OfficeDayItem | OfficeConfirmItem;
  /** Shown at the end of the title. */
  aside?: ReactNode;
  onPress?: () => void;
  /** Shown below the request. */
  children?: ReactNode;
}

/** A request, with its state as the colour of the edge. */
export function RequestFacts({ item, aside, onPress, children }: Props) {
  const colors = useColors();
  const kind = kindOf(item);
  if (!kind) return null;
  const detail = detailOf(item);
  const lines = kind.lines(detail).filter(Boolean);
  const edge = stateOf(item) ? namedColor(detail.colorStatusName, colors) : colors.yellowdark;
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={[styles.edge, { backgroundColor: edge }]} />
      <View style={styles.head}>
        <View style={styles.facts}>
          <AppText style={styles.title}>{item.titlePage}</AppText>
          {lines.length > 0 && <AppText style={styles.lines}>{lines.join('\n')}</AppText>}
        </View>
        {aside}
      </View>
      {children}
    </Card>
  );
}

const edge = 6;
const styles = StyleSheet.create({
  card: { paddingLeft: space.l + edge, overflow: 'hidden' },
  edge: { position: 'absolute', left: 0, top: 0, bottom: 0, width: edge },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: space.s },
  // A single line is centred beside the icon.
  facts: { flex: 1, gap: space.xs, minHeight: 32, justifyContent: 'center' },
  title: { fontWeight: '700' },
  lines: { fontSize: font.small, lineHeight: 20 },
});
