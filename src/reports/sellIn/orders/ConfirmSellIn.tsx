import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { nothing, type Selection } from '@/components/calendar/selection';
import { ButtonAction } from '@/components/form/ButtonAction';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { usePeriodData } from '@/core/view/usePeriodData';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { getSellInByServer } from '@/storage/sellIn/orders';
import { space } from '@/Themes/tokens';
import { HistoryDays } from './HistoryDays';
import { chooseHistoryPeriod } from './HistoryPeriodSheet';
import { daysOf, type HistoryDay } from './history';
import { wholeMonths } from './period';

/** The orders of a store from the server. */
export function ConfirmSellIn({ navigation }: ScreenProps) {
  const ShopId = useAppState((state) => state.workinfo.shopId) ?? 0;
  const { accent } = useColors();
  const [search, setSearch] = useState('');
  const history = usePeriodData<Selection, HistoryDay[]>({
    load: async (period) => {
      const { FromDate, ToDate } = wholeMonths(period);
      const orders = await getSellInByServer({ ShopId, FromDate, ToDate });
      return orders && daysOf(orders);
    },
    initialPeriod: nothing,
  });
  const searchAgain = () => {
    setSearch('');
    void history.reload();
  };
  return (
    <Page>
      <HeaderCustom title="Chi tiết đơn hàng" leftFunc={navigation.goBack} />
      <View style={styles.filter}>
        <Labelled label="Chọn ngày :">
          <View style={styles.period}>
            <View style={{ flex: 1 }}>
              <ChosenField
                label="Chọn ngày"
                icon="calendar-alt"
                text={wholeMonths(history.period).title}
                hint=""
                isOpen
                onPress={() => history.choose(chooseHistoryPeriod)}
              />
            </View>
            <ButtonAction iconName="search" iconColor={accent} onPress={searchAgain} />
          </View>
        </Labelled>
        <SearchField placeholder="Tìm kiếm sản phẩm" value={search} onChange={setSearch} />
      </View>
      <PeriodBody of={history} busyText="Đang tải dữ liệu...">
        {(days) => <HistoryDays days={days} search={search} />}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  filter: { gap: space.m, padding: space.l },
  period: { flexDirection: 'row', alignItems: 'center', gap: space.m },
});
