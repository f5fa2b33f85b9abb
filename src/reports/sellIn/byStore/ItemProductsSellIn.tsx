/*
 * Hosts the picker that fits the requested part of an order, under a common header. The picker
 * reads the order through useHeld and writes through `held`. Both header buttons just go back,
 * since changes are already in the held order by then.
 */
import { useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { choiceOf, type PickerParams } from './choices';
import { DayPicker } from './DayPicker';
import { ItemPicker } from './ItemPicker';
import { hasSeveral, holdOrder, useHeld } from './order';
import { ProductEntry } from './ProductEntry';

/**
 * Products get the entry list only if the settings allow several in one order; otherwise one
 * product is picked like a store or a dealer.
 */
function pickerOf({ typeSelect, listReport }: Pick<PickerParams, 'typeSelect' | 'listReport'>) {
  if (typeSelect === 'TYPE_CALENDAR') return DayPicker;
  return typeSelect === 'TYPE_PRODUCTS' && hasSeveral(listReport) ? ProductEntry : ItemPicker;
}

/** The screen on which the user enters one part of an order. It changes the order on the screen below. */
export function ItemProductsSellIn({ navigation, route }: ScreenProps<Partial<PickerParams>>) {
  // Made once, so each render works on the same held order. Members of itemSave replace those of
  // the fresh order, which serves only if none was passed.
  const [held] = useState(() => ({ ...holdOrder(), ...route.params.itemSave }));
  const order = useHeld(held);
  const params = { typeSelect: 'TYPE_PRODUCTS' as const, listReport: {}, ...route.params };
  const Picker = pickerOf(params);
  return (
    <Page>
      <HeaderCustom
        isHome
        title={Picker === DayPicker ? 'Chọn ngày' : `Danh sách ${choiceOf(params.typeSelect).label}`}
        iconLeft="close"
        leftFunc={navigation.goBack}
        iconRight="check"
        rightFunc={navigation.goBack}
      />
      <Picker
        {...params}
        order={order}
        onChange={held.edit}
        onPick={(part) => {
          // onChange edits and leaves the screen open, while a pick edits and then closes it.
          held.edit(part);
          navigation.goBack();
        }}
      />
    </Page>
  );
}
