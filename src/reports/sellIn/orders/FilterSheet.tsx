import { useState } from 'react';
import { View } from 'react-native';
import type { Selection } from '@/components/calendar/selection';
import { SheetBody } from '@/components/period/SheetBody';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import type { SellInStore } from '@/storage/sellIn/orders';
import { space } from '@/Themes/tokens';
import { PeriodCalendar } from './PeriodCalendar';
import { StoreField } from './StoreField';

/** The store and the period whose orders are listed. */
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

/** Resolves to the new filter, or to undefined if the user does not apply it. */
export const askFilter = registerSheet('filtersell', FilterSheet);
