/*
 * Shows the stock of one store on one day and lets the user correct and send it. useStoreStock
 * holds the period, the loaded data and the corrections, and this screen connects them to the
 * header, the filter field and the tabs. A press on the field passes askStockOf to the hook, which
 * thus decides what happens with the answer.
 */
import { StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { dayjs } from '@/core/format/dates';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ChosenField } from '@/inputs/ChosenField';
import { space } from '@/Themes/tokens';
import { askStockOf, noStore } from './StockFilter';
import { StockTabs } from './StockTabs';
import { useStoreStock } from './useStoreStock';

/** The stock of a store on a day from the server. The user can correct it. */
export function InventoryByShop({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  // What remains in `stock` goes to PeriodBody as a whole, so a member taken out here no longer
  // reaches it.
  const { enter, send, busy, ...stock } = useStoreStock();
  const { store, day } = stock.period;
  // Before any data is there, `!!` turns undefined into false, so there are no entries to lose.
  useLeaving({ navigation, hasEntries: !!stock.data?.isChanged, isBusy: busy });
  // While busy, the filter field and the tabs are closed. While loading, the header's upload
  // button is disabled.
  return (
    <Page>
      <HeaderCustom
        title={route.params?.titlePage || 'Báo cáo tồn kho'}
        subTitle={dayjs(day).format('DD/MM/YYYY')}
        leftFunc={navigation.goBack}
        iconRight="cloud-upload-alt"
        rightFunc={() => void send()}
        disabled={stock.isLoading}
        busy={busy}
      />
      <View style={styles.store}>
        <ChosenField
          icon="filter"
          text={store?.name}
          hint={noStore}
          isOpen={!busy}
          onPress={() => stock.choose(askStockOf)}
        />
      </View>
      <PeriodBody of={stock} busyText="Đang tải dữ liệu">
        {(data) => <StockTabs stock={data} isOpen={!busy} onEnter={enter} onRefresh={stock.reload} />}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  store: { paddingHorizontal: space.l, paddingTop: space.l, paddingBottom: space.s },
});
