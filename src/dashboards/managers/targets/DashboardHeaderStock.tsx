import { StyleSheet, View } from 'react-native';
import { space } from '@/Themes/tokens';
import { Figure } from '../../parts/Figure';
import { figuresOf, type TargetFigures } from './targets';

/** The number of stores, the target, the result and its percentage, as far as they are above 0. */
export function DashboardHeaderStock({ dataMain }: { dataMain: TargetFigures }) {
  const { stores, cards } = figuresOf(dataMain);
  return (
    <>
      {!!stores.value && (
        <View style={styles.cards}>
          <Figure isTile {...stores} />
        </View>
      )}
      {cards.length > 0 && (
        <View style={styles.cards}>
          {cards.map((card, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat
            <Figure isTile key={index} {...card} />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ cards: { flexDirection: 'row', gap: space.s } });
