import { useState } from 'react';
import { View } from 'react-native';
import type { Selection } from '@/components/calendar/selection';
import { SheetBody } from '@/components/period/SheetBody';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import type { SellInStore } from '@/storage/sellIn/orders';
import { space } from '@/Themes/tokens';
import { PeriodCalendar } from './PeriodCalendar';
import { StoreField } from './StoreField';

/** Which orders are listed: those of one store, or of a period. */
export interface Filter {
  store?: SellInStore;
  period: Selection;
}

function FilterSheet({ payload, close }: SheetProps<Filter, Filter>) {
  const [{ store, period }, setFilter] = useState(payload);
  return (
    <SheetBody title="Lọc đơn hàng" onApply={() => close({ store, period })}>
      <View style={{ paddingHorizontal: space.l }}>
        <StoreField
          store={store}
          hint="Tất cả cửa hàng"
          onChange={(store) => setFilter((filter) => ({ ...filter, store }))}
        />
      </View>
      <PeriodCalendar selection={period} onChange={(period) => setFilter((filter) => ({ ...filter, period }))} />
    </SheetBody>
  );
}

/** Answers the new filter once the user applies it. */
export const askFilter = registerSheet('filtersell', FilterSheet);
