import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import { shownNumber } from '@/components/number/rules';
import { AppText } from '@/core/view/AppText';
import { space, touch } from '@/Themes/tokens';
import { MaterialRow } from '../stock/MaterialRow';
import type { Line, LineField } from './line';

interface Props {
  line: Line;
  fields: readonly LineField[];
  /** Shown on the picture. */
  count?: Line[keyof Line];
  onChange: (name: keyof Line, count: number | null) => void;
  /** The order is being sent and can't be changed. */
  busy: boolean;
}

/** A material of an order, with its quantities. */
export const OrderLine = ({ line, fields, count, onChange, busy }: Props) => (
  <MaterialRow image={String(line.Image ?? '')} count={count} title={String(line.POPName ?? '')}>
    {fields.map((field) => (
      <Quantity
        key={field.name}
        field={field}
        value={line[field.name]}
        onChange={(next) => onChange(field.name, next)}
        busy={busy}
      />
    ))}
  </MaterialRow>
);

interface QuantityProps extends Pick<Props, 'busy'> {
  field: LineField;
  value: Line[keyof Line];
  onChange: (count: number | null) => void;
}

function Quantity({ field: { label, name, isOpen }, value, onChange, busy }: QuantityProps) {
  const area = useRef<ViewInstance>(null);
  const fault = useFaultMark(name, area);
  const enter = (count: number | null) => {
    fault.end();
    onChange(count);
  };
  if (!isOpen) return <AppText>{label + shownNumber(value)}</AppText>;
  return (
    <View ref={area} style={[styles.quantity, fault.edge]}>
      <AppText style={styles.label}>{label}</AppText>
      <NumPad_V2
        value={value}
        placeholderText="SL"
        handerNumberChange={(_, count) => enter(count)}
        upload={busy}
        containerStyle={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // A label without room beside its field is shown above it. With `flexShrink`, a phone would break the label instead.
  quantity: { minHeight: touch, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.s },
  label: { flexGrow: 1 },
  field: { width: 140, marginLeft: 'auto' },
});
