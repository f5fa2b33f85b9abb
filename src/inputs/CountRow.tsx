import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import { ListRow } from '@/components/view/ListRow';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';

interface Props {
  label: string | null | undefined;
  /** A failed check leads the user to the field with this name. */
  name?: string;
  isRequired?: boolean;
  value: number | null | undefined;
  /** The row's index and the number of rows, by which the submit key goes from row to row. */
  index: number;
  total: number;
  isOpen: boolean;
  /** Whether the buttons for minus and plus are there. */
  hasSteps?: boolean;
  onChange: (value: number | null) => void;
}

/** A row of a list of numbers: its name, and the number between minus and plus. */
export function CountRow({ label, name, isRequired, value, index, total, isOpen, hasSteps = isOpen, onChange }: Props) {
  const { red } = useColors();
  const box = useRef<ViewInstance>(null);
  const fault = useFaultMark(name, box);
  const change = (next: number | null) => {
    fault.end();
    onChange(next);
  };
  return (
    <ListRow>
      <AppText style={styles.label}>
        {label}
        {isRequired && <AppText style={{ color: red }}> (*)</AppText>}
      </AppText>
      <View ref={box} style={[styles.number, fault.edge]}>
        <NumPad_V2
          value={value}
          index={index}
          totalRow={total}
          placeholderText="SL"
          upload={!isOpen}
          showIcon={hasSteps}
          handerNumberChange={(_, next) => change(next)}
        />
      </View>
    </ListRow>
  );
}

const styles = StyleSheet.create({
  label: { flex: 1, fontWeight: '600' },
  number: { width: '42%' },
});
