import { CommonActions, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { choiceOf, type PickerParams } from './choices';
import { DayPicker } from './DayPicker';
import { ItemPicker } from './ItemPicker';
import { hasSeveral, newOrder, type Order } from './order';
import { ProductEntry } from './ProductEntry';

function pickerOf({ typeSelect, listReport }: PickerParams) {
  if (typeSelect === 'TYPE_CALENDAR') return DayPicker;
  return typeSelect === 'TYPE_PRODUCTS' && hasSeveral(listReport) ? ProductEntry : ItemPicker;
}

/** Asks for a part of an order, and lays it into the parameters of the order's screen, the one below. */
export function ItemProductsSellIn({ navigation, route }: ScreenProps<Partial<PickerParams>>) {
  const itemSave = { ...newOrder(), ...route.params.itemSave };
  const params: PickerParams = { typeSelect: 'TYPE_PRODUCTS', listReport: {}, ...route.params, itemSave };
  const changed = useRef<Partial<Order>>(undefined);
  // However the picker is left: the phone's back button keeps what was typed, too.
  usePreventRemove(true, ({ data: { action } }) => {
    const source = navigation.getState().routes.at(-2)?.key;
    if (changed.current) navigation.dispatch({ ...CommonActions.setParams({ itemSave: changed.current }), source });
    navigation.dispatch(action);
  });
  const onChange = (part: Partial<Order>) => {
    changed.current = part;
  };
  const onPick = (part: Partial<Order>) => {
    onChange(part);
    navigation.goBack();
  };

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
      <Picker {...params} onChange={onChange} onPick={onPick} />
    </Page>
  );
}
