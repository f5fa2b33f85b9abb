import { use, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { FaultPlace, useFaultMark } from '@/components/form/fault';
import { Icon } from '@/components/icon/Icon';
import { shownNumber } from '@/components/number/rules';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { Press } from '@/core/view/Press';
import { font, radius, space, touch } from '@/Themes/tokens';
import { ProductCard } from '../../kit/productForm/ProductCard';
import type { ModelInput } from './inputs';
import { RemoveModel } from './RemoveModel';
import type { Model } from './useModels';

interface Props {
  row: Model;
  index: number;
  inputs: readonly ModelInput[];
  onEdit: (row: Model) => void;
  onRemove?: (row: Model) => unknown;
}

/** A model with its numbers and a button to edit them. */
export function ModelCard({ row, index, inputs, onEdit, onRemove }: Props) {
  const { accent, surface } = useColors();
  const fault = use(FaultPlace);
  const edit = () => {
    fault?.end();
    onEdit(row);
  };
  return (
    <ProductCard row={row} index={index} beside={<RemoveModel row={row} onRemove={onRemove} />}>
      <View style={styles.line}>
        <View style={styles.values}>
          {inputs.map((input) => (
            <ViewItemInput key={input.id} itemInput={input} dataItem={row} />
          ))}
        </View>
        <Press
          aria-label={phrase`Chỉnh sửa ${row.productName}`}
          onPress={edit}
          style={[styles.edit, { backgroundColor: surface }]}
        >
          <Icon name="pen" size={16} color={accent} />
        </Press>
      </View>
    </ProductCard>
  );
}

function ViewItemInput({ itemInput, dataItem }: { itemInput: ModelInput; dataItem: Model }) {
  const { surface, dark, hint } = useColors();
  const { name, displayType, placeholder = 'Số lượng' } = itemInput;
  const box = useRef<ViewInstance>(null);
  const fault = useFaultMark(displayType, box);
  const text = shownNumber(dataItem[displayType]);
  return (
    <View style={styles.value}>
      <AppText style={styles.name} numberOfLines={1}>{`${name} :`}</AppText>
      <View ref={box} style={[styles.box, { backgroundColor: surface }, fault.edge]}>
        <FittedText style={[styles.number, { color: text ? dark : hint }]}>{text || placeholder}</FittedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  values: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s, marginHorizontal: -space.xs },
  value: { width: '50%', paddingHorizontal: space.xs, gap: 2 },
  name: { fontSize: font.tiny },
  box: { borderRadius: radius.round, paddingVertical: space.xs, paddingHorizontal: space.s },
  number: { fontSize: font.small, textAlign: 'center' },
  edit: { width: touch, height: touch, borderRadius: touch / 2, alignItems: 'center', justifyContent: 'center' },
});
