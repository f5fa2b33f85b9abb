import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import { isOn } from '@/core/format/read';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { useBusy } from '@/core/view/useBusy';
import { POPTotalWarehouse, updatePOP } from '@/storage/materials/materials';
import { font } from '@/Themes/tokens';
import { GroupedStock } from '../stock/GroupedStock';
import { groupsIn, useStock } from '../stock/useStock';
import { enterDamage } from './DamageSheet';
import { type PopParams, titleOf } from './popParams';
import { type StockItem, StockTile } from './StockTile';

/** The entered damage by the name of the material. Items with the same name share it. */
type Damage = Record<string, number | ''>;

/** The server tells materials apart by their names. */
const keyOf = ({ POPName }: StockItem) => POPName ?? '';

/** The stock of a warehouse. In the employee's own stock, damage can be entered, which is saved one group at a time. */
export function POPWarehouse({ navigation, route }: ScreenProps<PopParams>) {
  const { wareHouseId = 0, isWarehouse } = route.params.popMenu;
  const isOwn = !isOn(isWarehouse);
  const [damage, setDamage] = useState<Damage>({});
  const hasEntries = Object.keys(damage).length > 0;
  useLeaving({ navigation, hasEntries });
  const stock = useStock<StockItem>({
    load: async () => {
      const groups = groupsIn<StockItem>(await POPTotalWarehouse(wareHouseId));
      if (groups?.length) setDamage({});
      return groups;
    },
    name: 'POPName',
  });
  const withDamage = (item: StockItem) =>
    keyOf(item) in damage ? { ...item, DamagedInWarehouse: damage[keyOf(item)] } : item;

  const enter = (item: StockItem) =>
    enterDamage({
      item,
      onChange: (count) => {
        setDamage((now) => ({ ...now, [keyOf(item)]: count }));
        stock.showAll();
      },
    });
  const [busy, run] = useBusy();
  const save = () =>
    run(async () => {
      const { rows } = stock;
      const { isAccepted } = await updatePOP('UPDATEWARE', rows.map(withDamage));
      if (!isAccepted) return;
      stock.edit((item) => (rows.includes(item) ? withDamage(item) : item));
      const isSent = (name: string) => rows.some(({ POPName }) => POPName === name);
      setDamage((now) => Object.fromEntries(Object.entries(now).filter(([name]) => !isSent(name))));
    });
  return (
    <Page>
      <HeaderCustom
        title={titleOf(route.params)}
        leftFunc={navigation.goBack}
        iconRight="cloud-upload-alt"
        rightFunc={isOwn && stock.groups.length > 0 && save}
        busy={busy}
      />
      <GroupedStock
        stock={stock}
        columns={2}
        canPull
        onGroup={(group) => {
          setDamage({});
          stock.open(group);
        }}
        renderRow={(row, index) => {
          const item = withDamage(row);
          const mayEnter = isOwn && !busy && !stock.isLoading && Number(item.Quantity) > 0;
          return (
            <StockTile item={item} index={index} onPress={mayEnter ? () => enter(item) : undefined}>
              {isOwn && (
                <>
                  <AppText style={styles.line}>{`Hư hỏng khi vận chuyển: ${item.DamagedShipping ?? ''}`}</AppText>
                  <AppText style={styles.line}>{`Hư hỏng khi nhập kho: ${item.DamagedInWarehouse ?? ''}`}</AppText>
                </>
              )}
            </StockTile>
          );
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ line: { fontSize: font.small, textAlign: 'center' } });
