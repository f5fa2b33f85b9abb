/*
 * Provides the number field of a form line, alone or as a grid with a field for each entry.
 * InputInList builds its cells from ItemInput and adds the index of the entry to the text that
 * comes back. Neither keeps a value of its own: the text goes up through onChange and returns in
 * the props.
 */
import { StyleSheet, View } from 'react-native';
import { FormGroup, type FormGroupProps } from '@/components/form/FormGroup';
import { formatNumber } from '@/core/format/numbers';
import { useColors } from '@/core/state/store';
import { readable } from '@/core/view/readable';
import { space } from '@/Themes/tokens';
import type { NumberEntry } from './form';

interface InputProps extends Pick<FormGroupProps, 'name' | 'title' | 'value' | 'inputStyle'> {
  isOpen: boolean;
  onChange: (text: string) => void;
}

/**
 * Whatever is not isOpen or onChange is handed on to FormGroup as it is. A closed form still shows
 * the value but does not let it be edited.
 */
export function ItemInput({ isOpen, onChange, ...field }: InputProps) {
  const { red, light } = useColors();
  return (
    <FormGroup
      {...field}
      editable={isOpen}
      keyboardType="numeric"
      placeholder="Nhập số lượng"
      useClearAndroid={false}
      handleChangeForm={onChange}
      titleStyle={[styles.title, { color: readable(red, light) }]}
    />
  );
}

interface ListProps {
  entries: readonly NumberEntry[];
  isOpen: boolean;
  /**
   * The place is an index in entries, and withEntry uses it to find the entry in FilterList. The
   * list must therefore come here complete and in its stored order.
   */
  onChange: (place: number, text: string) => void;
}

/** A number for each entry, three beside one another. */
export const InputInList = ({ entries, isOpen, onChange }: ListProps) => (
  <View style={styles.grid}>
    {entries.map(({ ItemName, ItemValue }, place) => (
      <View key={ItemName} style={styles.cell}>
        <ItemInput
          name={ItemName}
          title={ItemName}
          value={formatNumber(ItemValue)}
          inputStyle={styles.narrow}
          isOpen={isOpen}
          onChange={(text) => onChange(place, text)}
        />
      </View>
    ))}
  </View>
);

/**
 * Three cells of 33.33% stay just below the full width, so a fourth goes to the next row. The
 * negative margin of the grid cancels the outer padding of the cells.
 */
const styles = StyleSheet.create({
  title: { lineHeight: 18, paddingHorizontal: space.s },
  narrow: { fontSize: 12, paddingHorizontal: space.s },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -space.xs, rowGap: space.s },
  cell: { width: '33.33%', paddingHorizontal: space.xs },
});
