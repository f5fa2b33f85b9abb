/*
 * Puts together the screen for one warehouse: choosing it, searching it, and entering damage or an
 * order. `useWarehouse` owns the rows and the entries. The list, the sheet and the cart all write
 * through its `edit`, and the cart is just the proposed part of the same rows. After a successful
 * upload the entries are first settled and then the stock is loaded again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom, type HeaderProps } from '@/components/header/HeaderCustom';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { runChecks } from '@/core/checks/checks';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useBusy } from '@/core/view/useBusy';
import { ChosenField } from '@/inputs/ChosenField';
import { uuid } from '@/platform/uuid';
import { type POPStockRow, updateWarehouse, uploadOrderPOP } from '@/storage/materials/warehouse';
import { sendNewForm } from '@/storage/send/sendNew';
import { space } from '@/Themes/tokens';
import { askedIn, nameOfAsked } from '../orders/line';
import { MaterialRow } from '../stock/MaterialRow';
import { MaterialTabs } from '../stock/MaterialTabs';
import { Cart } from './Cart';
import { functionOf, type StockParams } from './functions';
import { propose } from './ProposalSheet';
import { checks, isProposed } from './proposals';
import { Damage, Proposed } from './RowEntries';
import { useWarehouse } from './useWarehouse';

/** The stock of a warehouse. Depending on the function, the user can also report damage in it or order from it. */
export function TotalPOP({ navigation, route: { params } }: ScreenProps<StockParams>) {
  // Undefined for a function that only shows stock. The header then gets no action and the rows no
  // inputs.
  const { entry } = functionOf(params);
  const stock = useWarehouse(params);
  // `rows` is the whole stock, whatever the search or open tab shows. Proposals that are out of
  // sight are therefore still counted and sent.
  const { rows, edit, settle, showGroup } = stock;
  useLeaving({ navigation, hasEntries: !!stock.data?.isChanged });
  // Shared by both uploads. It also locks the damage fields, the choice of warehouse and the cart,
  // so entries can't change while they are sent.
  const [busy, run] = useBusy();
  const [isCartOpen, setCartOpen] = useState(false);
  // Derived on each render, so the badge, the cart and the order can't differ.
  const proposals = rows.filter(isProposed);

  const sendDamage = () =>
    run(async () => {
      // Sends all rows, not just the changed ones. If it fails, the entries stay and still count
      // as unsaved.
      if (!(await updateWarehouse(rows))) return;
      // Must come before the reload: if that fails, the rows on the screen are no longer marked as
      // unsaved, since the server has them.
      settle();
      await stock.reload();
    });
  const sendOrder = (address: string) =>
    run(async () => {
      // A failed check leaves the cart open with its address and quantities, so the user can
      // correct them.
      if (!(await runChecks(checks, { rows: proposals, address }))) return;
      const { WareHouseId } = stock.warehouse;
      const answer = await sendNewForm({
        name: `WAREHOUSE ${WareHouseId}`,
        item: { lines: askedIn(proposals), address },
        nameOf: (order) => nameOfAsked(order.lines),
        // The id is created inside `send`, so each call of it uploads under a new one.
        send: () => uploadOrderPOP(proposals, WareHouseId, uuid(), address),
      });
      // Without an accepted answer, the cart and the proposals stay as they are.
      if (!answer?.isAccepted) return;
      setCartOpen(false);
      // Clears the proposal of every row, which empties the cart even if the reload after it
      // fails. Otherwise the same order could be sent again.
      settle({ UserInput: undefined });
      await stock.reload();
    });
  // A closed sheet gives undefined and changes nothing. After an entry, the tabs go back to their
  // own groups, although the search text stays in its field.
  const enterProposal = async (row: POPStockRow) => {
    const proposal = await propose(row);
    if (!proposal) return;
    edit(row, proposal);
    showGroup();
  };
  // `countNotify` is the number of materials, not of pieces: proposals of 5 and 3 show 2.
  const buttons: Record<string, Partial<HeaderProps>> = {
    damage: { iconRight: 'cloud-upload-alt', rightFunc: sendDamage, busy },
    order: { iconRight: 'shopping-cart', rightFunc: () => setCartOpen(true), countNotify: proposals.length },
  };
  // An order row gets no count on its picture because `Proposed` already writes the total below
  // the title.
  return (
    <Page>
      <HeaderCustom
        title={params.menuName}
        leftFunc={navigation.goBack}
        // While another warehouse loads, the entries still belong to the previous one.
        disabled={stock.isLoading || !rows.length}
        {...(entry && buttons[entry])}
      />
      <View style={styles.top}>
        {stock.choose && (
          <ChosenField
            icon="warehouse"
            text={stock.warehouse.WareHouseName}
            hint="Kho"
            isOpen={!busy}
            onPress={stock.choose}
          />
        )}
        <SearchField placeholder="Nhập tìm kiếm ở đây" value={stock.search} onChange={stock.find} />
      </View>
      <PeriodBody of={stock} busyText="Đang tải dữ liệu...">
        {() => (
          <MaterialTabs
            tabs={stock.tabs}
            index={stock.index}
            onIndex={stock.openTab}
            renderRow={(row) => (
              <MaterialRow image={row.image} count={entry === 'order' ? undefined : row.quantity} title={row.popName}>
                {entry === 'damage' && (
                  <Damage
                    row={row}
                    isOpen={!busy}
                    onChange={(damagedInWarehouse) => edit(row, { damagedInWarehouse })}
                  />
                )}
                {entry === 'order' && <Proposed row={row} onPress={() => enterProposal(row)} />}
              </MaterialRow>
            )}
          />
        )}
      </PeriodBody>
      <Cart
        isOpen={isCartOpen}
        rows={proposals}
        onChange={(row, UserInput) => {
          // Undefined arrives here when a row is removed and '' when its field is cleared. Both
          // mark the stock as changed.
          edit(row, { UserInput });
          showGroup();
        }}
        busy={busy}
        onSend={sendOrder}
        onClose={() => setCartOpen(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ top: { gap: space.s, padding: space.l, paddingBottom: space.s } });
