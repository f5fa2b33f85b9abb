import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { figuresOf, type TargetFigures } from './targets';

/** Stores, target, what was sold, and its share: what is known of them. */
export function DashboardHeaderStock({ dataMain }: { dataMain: TargetFigures }) {
  const { stores, cards } = figuresOf(dataMain);
  return (
    <>
      {!!stores.value && (
        <View style={styles.cards}>
          <Figure {...stores} />
        </View>
      )}
      {cards.length > 0 && (
        <View style={styles.cards}>
          {cards.map((card, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat
            <Figure key={place} {...card} />
          ))}
        </View>
      )}
    </>
  );
}

export function Figure({ title, value }: { title: Cell; value: Cell }) {
  const { greylight, surface } = useColors();
  return (
    <View style={[styles.figure, { backgroundColor: surface }]}>
      <AppText style={[styles.title, { color: greylight }]}>{title}</AppText>
      <AppText style={styles.value}>{value}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: space.s },
  figure: { flexGrow: 1, flexBasis: 0, alignItems: 'center', gap: 2, padding: space.s, borderRadius: radius.s },
  title: { fontSize: font.small, textAlign: 'center' },
  value: { fontWeight: '700', textAlign: 'center' },
});
