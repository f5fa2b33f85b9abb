/*
 * Holds the two kinds of content that a stock row can have below its title. `Damage` edits its
 * number in place, while `Proposed` only shows the number and leaves entering it to `onPress`.
 * Neither keeps state: the values come from the row, so a change appears once the caller has
 * updated it.
 */
import { StyleSheet, View } from 'react-native';
import { NumberField } from '@/components/number/NumberField';
import { Button } from '@/components/view/Button';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import type { POPStockRow } from '@/storage/materials/warehouse';
import { font, space } from '@/Themes/tokens';

interface DamageProps {
  row: POPStockRow;
  /**
   * If false, the number stays visible but can't be edited.
   */
  isOpen: boolean;
  /**
   * Gets the number as text, or '' if the field was cleared.
   */
  onChange: (damagedInWarehouse: string) => void;
}

/**
 * An empty or missing value is shown as an empty field, not as 0.
 */
export const Damage = ({ row, isOpen, onChange }: DamageProps) => (
  <>
    <AppText>{`Hư hỏng khi vận chuyển: ${row.damagedShipping ?? ''}`}</AppText>
    <View style={styles.line}>
      <AppText style={styles.text}>Hư hỏng khi nhập kho</AppText>
      <NumberField
        value={row.damagedInWarehouse ? Number(row.damagedInWarehouse) : null}
        onChange={(count) => onChange(String(count ?? ''))}
        label={phrase`Hư hỏng khi nhập kho ${row.popName}`}
        editable={isOpen}
        style={styles.field}
      />
    </View>
  </>
);

/**
 * An unknown total is left blank, but an unknown personal stock is shown as 0.
 */
export const Proposed = ({ row, onPress }: { row: POPStockRow; onPress: () => void }) => (
  <>
    <AppText>{`Tồn kho tổng: ${row.quantity ?? ''}`}</AppText>
    <AppText>{`Tồn kho cá nhân: ${row.quantityMyHouse ?? 0}`}</AppText>
    <View style={styles.line}>
      <AppText style={[styles.text, styles.proposed]}>{row.UserInput}</AppText>
      <Button icon="plus" kind="quiet" title="Thêm" onPress={onPress} />
    </View>
  </>
);

/**
 * `flex: 1` on the text moves the field or button to the right edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  text: { flex: 1 },
  proposed: { fontSize: font.title, fontWeight: '700' },
  field: { width: 96 },
});
