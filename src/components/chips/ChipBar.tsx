import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { radius, space, touch } from '@/Themes/tokens';
import { Pill } from './Pill';
import { useCentring } from './useCentring';

export interface Chip {
  id: string | number;
  name: string | null;
  /** Shown behind the name in brackets. */
  count?: number;
  /** Shown smaller below the name. */
  note?: string | null;
}

interface Props<Row extends Chip> {
  chips: readonly Row[];
  /** The ids drawn as chosen: one, none or several. */
  chosen: readonly Row['id'][];
  /** Colour of the chosen chips. Default: the edition's colour. */
  color?: string;
  onPress: (chip: Row) => void;
  /** Shows a cross before the chips while one is chosen. */
  onClear?: () => void;
}

/** Returns the ids with `id` added or, if it was there, removed. */
export const toggled = <Id,>(ids: readonly Id[], id: Id): Id[] =>
  ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id];

/** One line of chips that scrolls sideways; the pressed chip comes to its middle. */
export function ChipBar<Row extends Chip>({ chips, chosen, color, onPress, onClear }: Props<Row>) {
  const colors = useColors();
  const { row, onRowLayout, onItemLayout, centre } = useCentring(chosen[0]);
  // Another part of the screen may change the choice, too. The chip then has to come into view.
  const only = chosen.length === 1 ? chosen[0] : undefined;
  const showChosen = useEffectEvent((id: Row['id'] | undefined) => centre(id));
  useEffect(() => showChosen(only), [only]);
  return (
    <ScrollView
      ref={row}
      horizontal
      onLayout={onRowLayout}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.bar}
      contentContainerStyle={styles.chips}
    >
      {onClear && chosen.length > 0 && (
        <Press aria-label="Bỏ chọn" style={styles.area} onPress={onClear}>
          <View style={[styles.clear, { backgroundColor: colors.surface }]}>
            <Icon name="times" size={14} />
          </View>
        </Press>
      )}
      {chips.map((chip) => (
        <Pill
          key={chip.id}
          role="button"
          text={chip.count === undefined ? chip.name : phrase`${chip.name} (${chip.count})`}
          note={chip.note}
          chosen={chosen.includes(chip.id)}
          color={color}
          onLayout={(event) => onItemLayout(chip.id, event)}
          onPress={() => {
            centre(chip.id);
            onPress(chip);
          }}
        />
      ))}
    </ScrollView>
  );
}

const pill = 36;
const styles = StyleSheet.create({
  bar: { flexGrow: 0, marginVertical: space.xs },
  chips: { gap: space.s, paddingHorizontal: space.l },
  area: { minHeight: touch, justifyContent: 'center' },
  clear: { width: pill, height: pill, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
});
