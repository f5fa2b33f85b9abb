import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { NumberField } from '@/components/number/NumberField';
import { ListRow } from '@/components/view/ListRow';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import type { ChosenField } from './ChooseItem';
import { asksPosition, asksReason, type DisplayReportRow } from './rows';

interface Props {
  row: DisplayReportRow;
  index: number;
  isOpen: boolean;
  onChange: (row: DisplayReportRow, values: Partial<DisplayReportRow>) => void;
  /** Called when the user leaves the field of the count. */
  onCounted: (row: DisplayReportRow) => void;
  onChoose: (row: DisplayReportRow, field: ChosenField) => void;
  /** Replaces the entries. */
  photos?: ReactNode;
}

/** A product with the entries that the server asks for. */
export function DisplayProduct({ row, index, isOpen, onChange, onCounted, onChoose, photos }: Props) {
  const { greylight } = useColors();
  const { ProductName, ProductCode, DisplayArea, NoteProduct, Display, Price } = row;
  const name = ProductName ?? '';
  const asked = !photos;
  return (
    <ListRow style={styles.row}>
      {row.isCheckArea === 1 && (
        <AreaBox
          isOn={row.checkAreaValue === true}
          label={`Khu vực ${name}`}
          disabled={!isOpen}
          onPress={() => onChange(row, { checkAreaValue: row.checkAreaValue !== true })}
        />
      )}
      <View style={styles.product}>
        <AppText style={styles.name}>{phrase`${index + 1}. ${name}`}</AppText>
        {!!ProductCode && <AppText style={[styles.small, { color: greylight }]}>{`Code: ${ProductCode}`}</AppText>}
        {asked && asksPosition(row) && (
          <Chosen title="Vị trí" text={DisplayArea} disabled={!isOpen} onPress={() => onChoose(row, 'DisplayArea')} />
        )}
        {asked && asksReason(row) && (
          <Chosen title="Ghi chú" text={NoteProduct} disabled={!isOpen} onPress={() => onChoose(row, 'NoteProduct')} />
        )}
      </View>
      {photos}
      {asked && row.isDisplay === 1 && (
        <Entry title="Số lượng">
          <NumberField
            name="Display"
            label={phrase`Số lượng ${name}`}
            value={numberIn(Display)}
            editable={isOpen}
            index={index}
            onChange={(value) => onChange(row, { Display: value === null ? '' : String(value) })}
            onLeave={() => onCounted(row)}
            style={styles.count}
          />
        </Entry>
      )}
      {asked && row.isPrice === 1 && (
        <Entry title="Giá">
          <NumberField
            name="Price"
            label={`Giá ${name}`}
            value={numberIn(Price)}
            editable={isOpen}
            onChange={(value) => onChange(row, { Price: value === null ? null : String(value) })}
            style={styles.price}
          />
        </Entry>
      )}
    </ListRow>
  );
}

const numberIn = (text: string | null | undefined) => (text ? Number(text) : null);

interface ButtonProps {
  disabled: boolean;
  onPress: () => void;
}

const AreaBox = ({ isOn, label, ...button }: ButtonProps & { isOn: boolean; label: string }) => {
  const { accent, greylight } = useColors();
  return (
    <Press role="checkbox" aria-checked={isOn} aria-label={label} style={styles.box} {...button}>
      <Icon type="ionicon" name={isOn ? 'checkbox' : 'square-outline'} size={22} color={isOn ? accent : greylight} />
    </Press>
  );
};

const Chosen = ({ title, text, ...button }: ButtonProps & { title: string; text: string | null | undefined }) => (
  <Press style={styles.chosen} {...button}>
    <AppText style={[styles.small, { color: useColors().accent }]}>{`${title}: ${text ?? ''}`}</AppText>
  </Press>
);

const Entry = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.entry}>
    <AppText style={[styles.title, { color: useColors().greylight }]}>{title}</AppText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // On a small phone, the last field continues on the next line.
  row: { flexWrap: 'wrap', gap: space.s },
  product: { flex: 1, minWidth: 100 },
  entry: { marginLeft: 'auto' },
  name: { fontWeight: '600' },
  small: { fontSize: font.small },
  title: { fontSize: font.tiny, textAlign: 'center' },
  box: { minWidth: touch, minHeight: touch, justifyContent: 'center' },
  chosen: { minWidth: touch, minHeight: touch, justifyContent: 'center', alignSelf: 'flex-start' },
  count: { width: 56 },
  price: { width: 96 },
});
