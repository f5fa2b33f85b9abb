import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { NumberField } from '@/components/number/NumberField';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { ItemOfVisit } from '@/storage/tracking/items';
import { space } from '@/Themes/tokens';

export interface TrackingItemProps {
  row: ItemOfVisit;
  /** Its place in the list, and how many there are. */
  index: number;
  total: number;
  /** Counts are entered between a minus and a plus. */
  byKeypad?: boolean;
  onChange: (row: ItemOfVisit, values: Partial<ItemOfVisit>) => void;
}

const total = 'TOTAL';

/** An item of a tracking with its count, its text, or both. What is sent stands still. */
export function TrackingItem({ row, index, total: totalRow, byKeypad, onChange }: TrackingItemProps) {
  const { accent, light, surface } = useColors();
  const { upload, refName, segment } = row;
  const isText = isOn(row.isInputText);
  const isOpen = upload !== 1;
  const name = segment || refName || '';
  const look = refName === total && { color: accent, fontWeight: '800' as const };
  // What is entered of an item that takes a text is its text, even by the field of its count.
  const count = isText ? Number(row.textValue || Number.NaN) : row.display;
  const value = Number.isNaN(count) ? null : count;
  const write = (textValue: string) => onChange(row, { textValue });
  const change = (display: number | null) => (isText ? write(String(display ?? '')) : onChange(row, { display }));
  const inputs = { value, index, totalRow };
  return (
    <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
      <View style={styles.line}>
        <AppText style={[styles.name, look]}>{name}</AppText>
        {isOn(row.numberValue) &&
          (byKeypad ? (
            <NumPad_V2
              {...inputs}
              item={row}
              placeholderText="SL"
              upload={!isOpen}
              handerNumberChange={(_, next) => change(next)}
              containerStyle={styles.keypad}
            />
          ) : (
            <NumberField
              {...inputs}
              onChange={change}
              placeholder="Số lượng"
              label={`Số lượng ${name}`}
              editable={isOpen}
              style={[styles.count, look]}
            />
          ))}
      </View>
      {isText && (
        <FormGroup
          multiline
          iconName="comment-alt"
          placeholder="Nhập nội dung..."
          editable={isOpen}
          value={row.textValue}
          handleChangeForm={write}
          onClearTextAndroid={write}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.s, paddingHorizontal: space.l, paddingVertical: space.s, borderBottomWidth: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { flex: 1, fontWeight: '500' },
  count: { width: 110 },
  keypad: { width: 150 },
});
