import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { removeOne } from '@/core/view/doubleTap';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import type { Model } from './useModels';

interface Props {
  row: Model;
  /** Undefined once the report is sent. */
  onRemove?: (row: Model) => unknown;
}

/** The button that removes a model. Only models that the user has added have it. */
export function RemoveModel({ row, onRemove }: Props) {
  const { danger } = useColors();
  if (row.isAddProduct !== 1 || !onRemove) return null;
  return (
    <Press
      aria-label={phrase`Xoá ${row.productName}`}
      onPress={() => removeOne(() => onRemove(row))}
      style={styles.area}
    >
      <Icon name="minus-circle" size={20} color={danger} />
    </Press>
  );
}

const styles = StyleSheet.create({
  // Keeps the button from making its line higher.
  area: { width: touch, height: touch, marginVertical: -space.m, alignItems: 'center', justifyContent: 'center' },
});
