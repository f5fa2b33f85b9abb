import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { NumberField } from '@/components/number/NumberField';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import type { AmountRule } from '@/components/number/rules';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { ItemOfVisit } from '@/storage/tracking/items';
import { space } from '@/Themes/tokens';
import { isTotal } from './settings';
import type { PlaceInList } from './TrackingGrid';

interface Props {
  row: ItemOfVisit;
  place: PlaceInList;
  /** Default: the item's own name. */
  name?: string | null;
  isOpen: boolean;
  /** Counts are entered with a minus and a plus button. */
  byKeypad?: boolean;
  placeholder?: string;
  /** Shows the price field of items that have a price. */
  hasPrice?: boolean;
  /** Checked when the user leaves a field. */
  rules?: { display?: AmountRule; price?: AmountRule };
  onChange: (row: ItemOfVisit, values: Partial<ItemOfVisit>) => void;
  /** Called when the user leaves the field of the count, with its value. */
  onLeave?: (count: number | null) => void;
}

/** An item of a tracking with its count, its price and its text, or some of them. */
export function TrackingItem({
  row,
  place,
  isOpen,
  byKeypad,
  hasPrice,
  rules = {},
  onChange,
  onLeave,
  ...texts
}: Props) {
  const { accent, light, surface } = useColors();
  const { placeholder = 'Số lượng', name = row.segment || row.refName || '' } = texts;
  const isText = isOn(row.isInputText);
  const look = isTotal(row) && { color: accent, fontWeight: '800' as const };
  // An item that takes a text has no separate count: the field of the count shows and changes the text.
  const count = isText ? Number(row.textValue || Number.NaN) : row.display;
  const value = Number.isNaN(count) ? null : count;
  const write = (textValue: string) => onChange(row, { textValue });
  const change = (display: number | null) => (isText ? write(String(display ?? '')) : onChange(row, { display }));
  return (
    <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
      <View style={styles.line}>
        <AppText style={[styles.name, look]}>{name}</AppText>
        {isOn(row.numberValue) &&
          (byKeypad ? (
            <NumPad_V2
              {...place}
              value={value}
              item={row}
              placeholderText="SL"
              upload={!isOpen}
              handerNumberChange={(_, next) => change(next)}
              containerStyle={styles.keypad}
            />
          ) : (
            <NumberField
              {...place}
              name="display"
              value={value}
              onChange={change}
              onLeave={onLeave}
              rule={rules.display}
              placeholder={placeholder}
              label={phrase`Số lượng ${name}`}
              editable={isOpen}
              style={[hasPrice ? styles.oneOfTwo : styles.count, look]}
            />
          ))}
        {hasPrice && isOn(row.priceValue) && (
          <NumberField
            name="price"
            value={row.price}
            onChange={(price) => onChange(row, { price })}
            rule={rules.price}
            placeholder="Số tiền"
            label={phrase`Số tiền ${name}`}
            editable={isOpen}
            style={[styles.oneOfTwo, look]}
          />
        )}
      </View>
      {isText && (
        <FormGroup
          key={row.id}
          multiline
          name="textValue"
          iconName="comment-alt"
          placeholder="Nhập nội dung..."
          editable={isOpen}
          value={row.textValue}
          handleChangeForm={write}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.s, paddingHorizontal: space.l, paddingVertical: space.s, borderBottomWidth: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { flex: 1, fontWeight: '500' },
  count: { width: 130 },
  oneOfTwo: { width: 105 },
  keypad: { width: 150 },
});
