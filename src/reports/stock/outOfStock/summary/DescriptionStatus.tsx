import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled, readable } from '@/core/view/readable';
import { useLoaded } from '@/core/view/useLoaded';
import { font, radius, space, touch } from '@/Themes/tokens';
import { type OOSSummaryLegendRow, summaryOf } from './rows';

interface Props {
  chosen: string | undefined;
  onChoose: (name: string | undefined) => void;
}

/** The legend of the products' colours. A press on a state shows only its products. */
export function DescriptionStatus({ chosen, onChoose }: Props) {
  const { width } = useWindowDimensions();
  const { light, accent } = useColors();
  const { data: states, isLoading } = useLoaded(() => summaryOf<OOSSummaryLegendRow>('DESCRIPTION', {}));
  if (isLoading) return <ActivityIndicator color={accent} style={styles.busy} />;
  if (!states?.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={styles.states}
    >
      {states.map(({ itemId, itemName, colorStatus }) => {
        const isChosen = itemName === chosen;
        const { fill, ink } = isChosen ? { fill: light, ink: readable(colorStatus, light) } : filled(colorStatus);
        return (
          <Press
            key={itemId}
            aria-pressed={isChosen}
            onPress={() => onChoose(isChosen ? undefined : itemName)}
            style={[
              styles.state,
              { minWidth: width / states.length - 10, backgroundColor: fill, borderColor: colorStatus },
            ]}
          >
            <AppText style={[styles.name, { color: ink }]}>{itemName}</AppText>
          </Press>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  busy: { minHeight: 50 },
  states: { gap: 10, padding: 5 },
  state: {
    minHeight: touch,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  name: { fontSize: font.small, fontWeight: '700', textAlign: 'center' },
});
