import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { font, space, touch } from '@/Themes/tokens';
import { type ChosenEntry, setDays } from './chosen';

interface Props {
  entry: ChosenEntry;
  index: number;
  isUseEatDay?: boolean;
  /** Called when the days of the entry have changed. */
  onDays: () => void;
  onRemove: () => void;
}

/** A chosen item with its days of lodging and, where asked, of meals. */
export function ChosenRow({ entry, index, isUseEatDay, onDays, onRemove }: Props) {
  const colors = useColors();
  return (
    <View style={styles.row}>
      <Press aria-label={`Bỏ ${entry.itemName}`} onPress={onRemove} style={styles.remove}>
        <Icon name="minus-circle" size={20} color={colors.red} />
      </Press>
      <AppText style={[styles.name, { color: readable(colors.info, colors.light) }]}>
        {`${index + 1}. ${entry.itemName}`}
      </AppText>
      <Days entry={entry} field="numberDay" hint="Lưu trú" onDays={onDays} />
      {isUseEatDay && <Days entry={entry} field="eatDay" hint="Ngày ăn" onDays={onDays} />}
    </View>
  );
}

interface DaysProps {
  entry: ChosenEntry;
  field: 'numberDay' | 'eatDay';
  hint: string;
  onDays: () => void;
}

function Days({ entry, field, hint, onDays }: DaysProps) {
  const { greylight } = useColors();
  /** The field is uncontrolled: when it is emptied, the entry gets 0, which must not show in the field. */
  const [first] = useState(entry[field]);
  const [isEmpty, setIsEmpty] = useState(first === '');
  return (
    <View style={styles.days}>
      {/* Labels the number, because the placeholder is gone once something is entered. */}
      <AppText style={[styles.label, { color: greylight, opacity: isEmpty ? 0 : 1 }]}>{hint}</AppText>
      <FormGroup
        editable
        placeholder={hint}
        defaultValue={first}
        handleChangeForm={(text) => {
          setIsEmpty(text === '');
          setDays(entry, field, text);
          onDays();
        }}
        keyboardType="numeric"
        selectTextOnFocus
        useClearAndroid={false}
        containerStyle={{ backgroundColor: 'transparent' }}
        inputStyle={styles.number}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: space.s, marginTop: space.xs },
  remove: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1, minHeight: touch, fontWeight: '700', lineHeight: 22, paddingVertical: (touch - 22) / 2 },
  days: { width: '23%' },
  label: { fontSize: font.tiny, textAlign: 'center' },
  number: { fontSize: font.small, textAlign: 'center', paddingHorizontal: space.xs },
});
