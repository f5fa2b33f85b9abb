/*
 * Shows a sheet in which the user narrows the listed orders by store and period. The sheet edits a
 * draft that starts from the filter given to askFilter, and applying closes it with that draft, so
 * the caller's filter stays as it was until then. The sheet is registered by name when the module
 * loads, and askFilter shows it by that same name.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Selection } from '@/components/calendar/selection';
import { SheetBody } from '@/components/period/SheetBody';
import { pickOne } from '@/components/pick/PickSheet';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { useBusy } from '@/core/view/useBusy';
import { getStoreBySellIn, type SellInStore } from '@/storage/sellIn/orders';
import { space } from '@/Themes/tokens';
import { ChosenField } from '../inputs/ChosenField';
import { PeriodCalendar } from './PeriodCalendar';

/** Which orders are listed: those of one store, or of a period. */
export interface Filter {
  store?: SellInStore;
  period: Selection;
}

function FilterSheet({ payload, close }: SheetProps<Filter, Filter>) {
  // The payload only seeds the draft. Each edit spreads the latest draft and replaces one part, so
  // a new period keeps the store and a new store keeps the period.
  const [{ store, period }, setFilter] = useState(payload);
  const [isLoading, run] = useBusy();
  const chooseStore = async () => {
    // The stores are read anew on each press. This runs inside `run`, whose loading flag closes
    // the field meanwhile.
    const rows = await getStoreBySellIn();
    const chosen = await pickOne({
      title: 'Cửa hàng',
      rows,
      id: 'id',
      name: 'name',
      numbering: '. ',
      chosen: [store?.id],
    });
    // A second choice of a store takes it back.
    if (chosen) setFilter((filter) => ({ ...filter, store: chosen.id === store?.id ? undefined : chosen }));
  };
  return (
    <SheetBody title="Lọc đơn hàng" onApply={() => close({ store, period })}>
      <View style={{ paddingHorizontal: space.l }}>
        <ChosenField
          label="Cửa hàng"
          icon="store"
          text={store?.name}
          hint="Tất cả cửa hàng"
          isOpen={!isLoading}
          isLoading={isLoading}
          onPress={() => run(chooseStore)}
        />
      </View>
      <PeriodCalendar selection={period} onChange={(period) => setFilter((filter) => ({ ...filter, period }))} />
    </SheetBody>
  );
}

// The name has to equal the one in askFilter.
registerSheet('filtersell', FilterSheet);

/** Answers the new filter once the user applies it. */
export const askFilter = (filter: Filter) => showSheet<Filter>('filtersell', filter);
