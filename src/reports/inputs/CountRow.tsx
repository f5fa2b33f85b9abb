import { StyleSheet, View } from 'react-native';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';

interface Props {
  name: string | null | undefined;
  isRequired?: boolean;
  value: number | null | undefined;
  /** Position in the list, and its rows: the submit key goes from row to row. */
  index: number;
  total: number;
  isOpen: boolean;
  /** Whether the buttons for minus and plus are there. */
  hasSteps?: boolean;
  onChange: (value: number | null) => void;
}

/** A row of a list of numbers: its name, and the number between minus and plus. */
export function CountRow({ name, isRequired, value, index, total, isOpen, hasSteps = isOpen, onChange }: Props) {
  const { light, red, surface } = useColors();
  return (
    <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
      <AppText style={styles.name}>
        {name}
        {isRequired && <AppText style={{ color: red }}> (*)</AppText>}
      </AppText>
      <NumPad_V2
        value={value}
        index={index}
        totalRow={total}
        placeholderText="SL"
        upload={!isOpen}
        showIcon={hasSteps}
        handerNumberChange={(_, next) => onChange(next)}
        containerStyle={styles.number}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  name: { flex: 1, fontWeight: '600' },
  number: { width: '42%' },
});
