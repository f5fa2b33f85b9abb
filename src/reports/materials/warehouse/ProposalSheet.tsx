/*
 * Asks for the quantity of one material in a sheet and gives it back to the caller of `propose`.
 * The typed text stays local until it passes `proposalFault`, and only then does the sheet close
 * with a result. The sheet never edits the stock itself, so the caller has to apply what it gets.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NumberField } from '@/components/number/NumberField';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { MessageInfo } from '@/core/overlay/dialogs';
import { AppText } from '@/core/view/AppText';
import type { POPStockRow } from '@/storage/materials/warehouse';
import { space } from '@/Themes/tokens';
import { MaterialPicture } from '../stock/MaterialPicture';
import { proposalFault } from './proposals';

/**
 * Only this field is returned, so merging it into the row leaves the rest of the row as it was.
 */
type Entry = Pick<POPStockRow, 'UserInput'>;

function ProposalSheet({ payload: item, close }: SheetProps<POPStockRow, Entry>) {
  // Starts undefined even if the row already has a proposal. The field is therefore empty on each
  // opening, and the earlier quantity is not shown.
  const [typed, setTyped] = useState<string>();
  // With a stock of 5, typing 7 shows a message and leaves the sheet open with the 7 in it, while
  // 5 closes it with '5'. Nothing typed is checked as '', which has no fault.
  const add = () => {
    const fault = proposalFault(typed ?? '', item);
    if (fault) MessageInfo(fault);
    else close({ UserInput: typed });
  };
  // The second button closes without a value, which is how the caller tells it from adding.
  return (
    <View style={styles.sheet}>
      <SheetTitle>{item.popName}</SheetTitle>
      <MaterialPicture image={item.image} size={96} />
      <AppText>{`Tồn kho tổng: ${item.quantity ?? ''}`}</AppText>
      <AppText>{`Tồn kho cá nhân: ${item.quantityMyHouse ?? 0}`}</AppText>
      <NumberField
        value={typed ? Number(typed) : null}
        onChange={(count) => setTyped(String(count ?? ''))}
        placeholder="0"
        label="Số lượng đề xuất"
        style={styles.field}
      />
      <View style={styles.buttons}>
        <Button title="Thêm" onPress={add} style={styles.button} />
        <Button kind="quiet" title="Đóng" onPress={() => close()} style={styles.button} />
      </View>
    </View>
  );
}

/**
 * Asks how much of a material to order. If the user adds it without typing a number, it is removed from the order. If
 * the user closes the sheet, nothing changes.
 */
export const propose = registerSheet('popProposal', ProposalSheet);

/**
 * The sheet centres its children, so the line of buttons must stretch itself before the two can
 * share the full width.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: space.s, paddingHorizontal: space.l, paddingBottom: space.l },
  field: { width: 160 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: space.m, paddingTop: space.s },
  button: { flex: 1 },
});
