import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { space, touch } from '@/Themes/tokens';
import { type ChosenEntry, setDays } from './chosen';

interface Props {
  entry: ChosenEntry;
  place: number;
  isUseEatDay?: boolean;
  onRemove: () => void;
}

/** A chosen item with its days of lodging and, where asked, of meals. */
export function ChosenRow({ entry, place, isUseEatDay, onRemove }: Props) {
  const colors = useColors();
  return (
    <View style={styles.row}>
      <View style={[styles.label, { width: isUseEatDay ? '50%' : '70%' }]}>
        <Press aria-label={`Bỏ ${entry.itemName}`} onPress={onRemove} style={styles.remove}>
          <Icon name="minus-circle" size={20} color={colors.red} />
        </Press>
        <AppText style={[styles.name, { color: readable(colors.info, colors.light) }]}>
          {`${place + 1}. ${entry.itemName}`}
        </AppText>
      </View>
      <Days entry={entry} field="numberDay" hint="Lưu trú" width={isUseEatDay ? '25%' : '30%'} />
      {isUseEatDay && <Days entry={entry} field="eatDay" hint="Ngày ăn" width="25%" />}
    </View>
  );
}

interface DaysProps {
  entry: ChosenEntry;
  field: 'numberDay' | 'eatDay';
  hint: string;
  width: '25%' | '30%';
}

const Days = ({ entry, field, hint, width }: DaysProps) => (
  <FormGroup
    editable
    placeholder={hint}
    defaultValue={entry[field]}
    handleChangeForm={(text) => setDays(entry, field, text)}
    keyboardType="numeric"
    selectTextOnFocus
    useClearAndroid={false}
    containerStyle={[styles.days, { width }]}
    inputStyle={styles.number}
  />
);

const styles = StyleSheet.create({
  row: { width: '90%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center', marginTop: space.xs },
  label: { flexDirection: 'row', alignItems: 'center' },
  remove: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1, fontWeight: '700' },
  days: { backgroundColor: 'transparent' },
  number: { fontSize: 12, textAlign: 'center', paddingHorizontal: space.xs },
});
