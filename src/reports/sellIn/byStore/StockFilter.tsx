import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { dayMark } from '@/components/calendar/marks';
import { SheetBody } from '@/components/period/SheetBody';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import type { SellInStore } from '@/storage/sellIn/orders';
import { space } from '@/Themes/tokens';
import { StoreField } from '../orders/StoreField';

/** The store and the day (YYYY-MM-DD) whose stock is shown. */
export interface StockOf {
  store?: SellInStore;
  day: string;
}

function StockFilter({ payload, close }: SheetProps<StockOf, StockOf>) {
  const colors = useColors();
  const [{ store, day }, setFilter] = useState(payload);
  return (
    <SheetBody title="Danh sách cửa hàng" onApply={() => close({ store, day })}>
      <View style={styles.fields}>
        <MonthCalendar
          marks={dayMark(day, colors)}
          opensOn={day}
          title={(month) => month.format('MM - YYYY')}
          onDay={(day) => setFilter({ store, day })}
        />
        <StoreField store={store} hint={noStore} onChange={(store) => setFilter({ store, day })} />
      </View>
    </SheetBody>
  );
}

/** Shown until a store is chosen. */
export const noStore = 'Tìm kiếm cửa hàng';

const show = registerSheet('stockFilter', StockFilter);

/** Resolves to the chosen store and day, or to undefined if the user does not apply them. */
export const askStockOf = (now: StockOf) => show(now);

const styles = StyleSheet.create({ fields: { gap: space.m, paddingHorizontal: space.l } });
