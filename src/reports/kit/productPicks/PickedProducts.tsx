import type { ContextType, ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { type RowForm, RowFormContext } from '../productForm/rowForm';
import { ProductPicks } from './ProductPicks';
import { type PickedItem, type Picks, sections } from './picks';

interface Props {
  rows: readonly PickedItem[];
  form: RowForm<PickedItem>;
  picks: Picks;
  onPick: (picks: Picks) => void;
  offered?: readonly (keyof Picks)[];
  /** Shows only products for which the visit has an entry. */
  isDone: boolean;
  onDone: (isDone: boolean) => void;
  /** Deletes all entries of the visit. Undefined while that is not allowed. */
  clear?: () => void;
  /** Between the buttons and the picks. */
  children?: ReactNode;
  renderRow: (row: PickedItem, index: number) => ReactElement;
}

/** The products of the brand, category and sub-category that the user picks. */
export const PickedProducts = ({ rows, form, isDone, onDone, clear, children, renderRow, ...picks }: Props) => (
  <>
    <View style={styles.top}>
      <View style={styles.buttons}>
        <Button title="Đã nhập" chosen={isDone} onPress={() => onDone(!isDone)} />
        <Button kind="quiet" icon="trash" title="Clear" disabled={!clear} onPress={() => clear?.()} />
      </View>
      {children}
      <ProductPicks {...picks} />
    </View>
    <RowFormContext value={form as ContextType<typeof RowFormContext>}>
      <GroupedList
        rows={rows}
        id="productId"
        levels={sections}
        extraData={form}
        empty="Không có sản phẩm"
        renderRow={renderRow}
      />
    </RowFormContext>
  </>
);

const styles = StyleSheet.create({
  top: { gap: space.s, padding: space.l, paddingBottom: space.s },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.s },
});
