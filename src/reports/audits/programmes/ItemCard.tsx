import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { FormGroup } from '@/components/form/FormGroup';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { DateInput } from '@/inputs/DateInput';
import { RadioAnswers } from '@/inputs/RadioAnswers';
import { isAdded } from '@/storage/audits/programmes/uploadAuditDisplay';
import { enteredValue } from '@/storage/visitRows/entered';
import { space } from '@/Themes/tokens';
import { ItemProof } from './ItemProof';
import { NumberEntry } from './NumberEntry';
import { type AuditRow, entryOf } from './rows';
import type { GroupVariant } from './variants';

export interface CardProps {
  row: AuditRow;
  variant: GroupVariant;
  /** Names the photos of the item. */
  programme: { id: number; name: string | null };
  isOpen: boolean;
  onChange: (row: AuditRow, values: Partial<AuditRow>) => void;
  onAnswer: (row: AuditRow, answer: number) => void;
  onAdd: () => unknown;
  onRemove: (row: AuditRow) => unknown;
}

/** An item with the inputs that its settings ask for. */
export function ItemCard(props: CardProps) {
  const { row, variant, isOpen, onChange, onAnswer, onAdd, onRemove } = props;
  const { accent, danger } = useColors();
  const { asks } = row;
  const [first, second] = [Number(asks?.kpi1), Number(asks?.kpi2)];
  const secondHint = enteredValue(asks?.kpi2Holder) ?? variant.secondHint(second);
  const field = (hint: string) => ({ label: phrase`${row.name}: ${hint}`, placeholder: hint, editable: isOpen });
  return (
    <Card style={styles.card}>
      <View style={styles.heading}>
        <AppText role="heading" style={styles.name}>
          {row.name}
        </AppText>
        {isAdded(row) && isOpen && Number(asks?.kpi5) === 1 && (
          <ButtonAction iconName="add" iconSize={20} iconColor={accent} onPress={onAdd} />
        )}
        {isAdded(row) && isOpen && (
          <ButtonAction iconName="trash" iconSize={20} iconColor={danger} onPress={() => onRemove(row)} />
        )}
      </View>
      {first > 0 && (
        <FormGroup
          {...field(enteredValue(asks?.kpi1Holder) ?? 'Vui lòng nhập số lượng')}
          keyboardType={first === 1 ? 'default' : 'numeric'}
          value={row.kpi1 ?? ''}
          handleChangeForm={(text) => onChange(row, { kpi1: entryOf(text) })}
        />
      )}
      {second === 2 && (
        <NumberEntry {...field(secondHint)} value={row.kpi2} onChange={(kpi2) => onChange(row, { kpi2 })} />
      )}
      {second > 0 && second !== 2 && (
        <FormGroup
          {...field(secondHint)}
          keyboardType={second === 1 ? 'default' : 'numeric'}
          value={row.kpi2 ?? ''}
          handleChangeForm={(text) => onChange(row, { kpi2: entryOf(text) })}
        />
      )}
      {Number(asks?.kpi3) > 0 && (
        <RadioAnswers
          answers={variant.answersOf(row)}
          value={row.kpi3}
          isOpen={isOpen}
          // Pressing the same answer again takes it back.
          onAnswer={(answer) => onAnswer(row, answer === row.kpi3 ? -1 : answer)}
        />
      )}
      {variant.hasDays && Number(asks?.kpi7) > 0 && (
        <DateInput
          question={{ kind: 'date', key: 'kpi7', value: row.kpi7 as string | null, write: String }}
          isOpen={isOpen}
          onAnswer={(kpi7) => onChange(row, { kpi7 })}
        />
      )}
      {variant.hasProof && <ItemProof {...props} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: space.m },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 1, fontWeight: '700' },
});
