import { StyleSheet, View } from 'react-native';
import { NumberField } from '@/components/number/NumberField';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { has } from '../rules/rows';
import type { DisplayStockRow } from './rows';

interface Props {
  row: DisplayStockRow;
  index: number;
  isOpen: boolean;
  onChange: (row: DisplayStockRow, values: Partial<DisplayStockRow>) => void;
}

/** A product with what is on display, and in stock if that is asked for. */
export function Product({ row, index, isOpen, onChange }: Props) {
  const { light, surface, greylight } = useColors();
  const field = (name: 'Display' | 'QuanityStock', label: string, unit: string | null | undefined) => (
    <NumberField
      name={name}
      label={`${label} ${row.ProductName}`}
      placeholder={unit || (name === 'Display' ? 'SL' : 'Tồn kho')}
      value={has(row[name]) ? Number(row[name]) : null}
      onChange={(value) => onChange(row, { [name]: String(value ?? '') })}
      editable={isOpen}
      index={name === 'Display' ? index : undefined}
      style={styles.field}
    />
  );
  return (
    <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
      <View style={{ flex: 1 }}>
        <AppText style={styles.name}>{`${index + 1}. ${row.ProductName ?? ''}`}</AppText>
        <AppText style={[styles.code, { color: greylight }]}>{`Mã SP: ${row.ProductCode ?? ''}`}</AppText>
      </View>
      {field('Display', 'Trưng bày', row.DisplayUnit)}
      {isOn(row.isStock) && field('QuanityStock', 'Tồn kho', row.InventoryUnit)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  name: { fontWeight: '600' },
  code: { fontSize: font.small },
  field: { width: 80 },
});
