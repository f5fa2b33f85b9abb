import { StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { ButtonAction } from '@/components/form/ButtonAction';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { NumberField } from '@/components/number/NumberField';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import { isLaptop, type ModelRow } from './models';

const lines = [
  [1, 'gaming'],
  [0, 'non-gaming'],
] as const;

interface EntryProps {
  line: ModelRow;
  isOpen: boolean;
  onChange: (values: Partial<ModelRow>) => void;
  onAdd: () => unknown;
}

/** The form for the next model of a brand. */
export function ModelEntry({ line, isOpen, onChange, onAdd }: EntryProps) {
  return (
    <Card style={styles.card}>
      <AppText style={styles.name}>{line.name}</AppText>
      {isLaptop(line) && (
        <View role="radiogroup" style={styles.line}>
          {lines.map(([gaming, text]) => (
            <Pill
              key={text}
              role="radio"
              text={text}
              chosen={line.gaming === gaming}
              onPress={() => isOpen && onChange({ gaming })}
            />
          ))}
        </View>
      )}
      <View style={styles.line}>
        <FormGroup
          editable={isOpen}
          placeholder="Tên model"
          value={line.model ?? ''}
          selectTextOnFocus
          handleChangeForm={(model) => onChange({ model })}
          containerStyle={{ flex: 1 }}
        />
        <NumberField
          value={line.quantity}
          onChange={(quantity) => onChange({ quantity })}
          placeholder="số lượng"
          label={`số lượng ${line.name ?? ''}`}
          editable={isOpen}
          style={styles.count}
        />
        <ButtonAction iconName="add" onPress={() => void onAdd()} />
      </View>
    </Card>
  );
}

/** An added model, which can be removed until the report is sent. */
export function AddedModel({ row, onRemove }: { row: ModelRow; onRemove?: () => unknown }) {
  const { surface, danger } = useColors();
  const kind = lines.find(([gaming]) => gaming === row.gaming)?.[1] ?? '';
  return (
    <View style={[styles.added, { borderColor: surface }]}>
      <AppText style={{ flex: 1 }}>{phrase`${row.model} ${kind}`}</AppText>
      <AppText style={styles.name}>{row.quantity}</AppText>
      {onRemove && (
        <Press aria-label={phrase`Xoá ${row.model}`} onPress={onRemove} style={styles.remove}>
          <Icon type="ionicon" name="close" size={20} color={danger} />
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: space.m, padding: space.m },
  name: { fontWeight: '700' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  count: { width: 96 },
  added: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginHorizontal: space.xl,
    borderBottomWidth: 1,
  },
  remove: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
