/*
 * Shows a sheet that orders and filters the stores of the list behind it. Its choices take two
 * paths. Those of `StoreFilters` are kept in the sheet and passed to the caller through
 * `handlerFilterData`, while dealer and area go into `searchData` of the app state. The button at
 * the end just closes the sheet, since each choice has been applied by then.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { StoreFilters } from '@/components/chips/StoreFilters';
import { FieldHead } from '@/components/form/FieldHead';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { type AreaFilter, dealerAndArea } from '../areas/areas';
import { FilterData, type KnownChoices } from '../areas/FilterData';
import type { StoreFilter } from './storeInCharge';

interface Payload extends KnownChoices {
  itemFilter: StoreFilter;
  /** Called at every choice, so that the list behind the sheet changes at once. */
  handlerFilterData: (itemFilter: StoreFilter) => void;
  reportId: number | null | undefined;
}

/** Sorts and filters the stores in the user's charge. */
function ActionFilter({ payload, close }: SheetProps<Payload>) {
  // `known` keeps the rest of the payload, which `DealerFilter` hands on to `FilterData`.
  const { handlerFilterData, ...known } = payload;
  const { height } = useWindowDimensions();
  // The payload gives the starting value only. Later choices live in this state, so that the
  // controls show them.
  const [itemFilter, setItemFilter] = useState(payload.itemFilter);
  const filter = (change: Partial<StoreFilter>) => {
    // A change names just the members it sets, and the others are kept. The merged filter is built
    // once for both calls, because `itemFilter` keeps its old value until the next render.
    const next = { ...itemFilter, ...change };
    setItemFilter(next);
    handlerFilterData(next);
  };
  // Takes 1/1.3 of the window, so 600 of a height of 780, and may shrink further.
  return (
    <View style={{ flexShrink: 1, height: height / 1.3 }}>
      <SheetTitle>Lọc theo</SheetTitle>
      <ScrollView contentContainerStyle={styles.groups}>
        <StoreFilters
          title="Quy mô"
          icon="store"
          orders={['Lớn nhất', 'Nhỏ nhất']}
          filter={itemFilter}
          onFilter={filter}
        />
        <DealerFilter {...known} />
      </ScrollView>
      <Button title="Xem" onPress={() => close()} style={styles.end} />
    </View>
  );
}

export const narrowStores = registerSheet('sheetSortStore', ActionFilter);

/** What is chosen here stays when the screen is opened again. */
function DealerFilter(known: KnownChoices & Pick<Payload, 'reportId'>) {
  const dispatch = useAppDispatch();
  // Read back from the app state instead of a local copy, so the two can't differ.
  const area: AreaFilter = useAppState((state) => state.searchData);
  // The trash button passes `{}` here. It leaves the order and filters of `StoreFilters` alone, as
  // those are kept by the sheet.
  const choose = (next: AreaFilter) => void dispatch(AppCreateAction.SET_SearchData({ ...next }));
  return (
    <>
      <View style={styles.line}>
        <FieldHead title="NPP - Miền - Tỉnh/TP" icon="map-marker-alt">
          <Button kind="quiet" icon="trash" title="Bỏ chọn" onPress={() => choose({})} />
        </FieldHead>
      </View>
      <FilterData {...known} fields={dealerAndArea} area={area} onChange={choose} />
    </>
  );
}

const styles = StyleSheet.create({
  groups: { gap: space.m },
  line: { paddingHorizontal: space.l },
  end: { marginHorizontal: space.l, marginVertical: space.m },
});
