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
  /** Nothing once the report is sent. */
  onRemove?: (row: Model) => unknown;
}

/** Takes away a model that the user has added. */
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
  // It takes no room from what lies under the name.
  area: { width: touch, height: touch, marginVertical: -space.m, alignItems: 'center', justifyContent: 'center' },
});
