/*
 * Lets the user fill in and send an order for a store. useOrder holds the order and gives the
 * current values, the sending and the fault to mark, while OrderForm shows them and reports
 * changes to `held`. Larger choices open a second screen that gets the same `held`, so what is
 * picked there shows up here.
 */
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { Place } from '@/core/checks/checks';
import { recordIn } from '@/core/format/read';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getStoreBySellIn } from '@/storage/sellIn/orders';
import type { PickerParams, PickType } from './choices';
import { OrderForm } from './OrderForm';
import type { OrderSettings } from './order';
import { useOrder } from './useOrder';
import { useSettled } from './useSettled';

interface Params {
  /** The settings, by default those of the current menu item. */
  listReport?: OrderSettings;
}

/** Orders for any store of the user, outside a visit. */
export function CreateSellInByShop({ navigation, route }: ScreenProps<Params | undefined>) {
  const { reportItem } = useAppState((state) => state.kpiinfo);
  // Settings from the route win over those of the menu item. With neither, the empty object leaves
  // all settings unset.
  const settings = route.params?.listReport ?? recordIn<OrderSettings>(reportItem) ?? {};
  // Loaded here so that the store picker need not load them again. While they are undefined, the
  // picker falls back to an empty list and loads them itself.
  const { data: stores } = useLoaded(getStoreBySellIn);
  // openPicker is declared further down, so useOrder must not call this function during the render
  // itself.
  const { held, order, isFilled, send, busy, fault } = useOrder(settings, (place) =>
    openPicker('TYPE_PRODUCTS', place),
  );
  const openPicker = (typeSelect: PickType, place?: Place) => {
    const params: PickerParams = { typeSelect, listReport: settings, itemSave: held, stores, place };
    navigation.navigate('itemproductssellin', params);
  };

  // Both header buttons ask this first: if it answers false, the screen neither closes nor sends.
  const isSettled = useSettled();
  useLeaving({ navigation, hasEntries: isFilled, isBusy: busy });
  return (
    <Page>
      <HeaderCustom
        title="Thêm đơn hàng"
        iconLeft="close"
        leftFunc={() => isSettled() && navigation.goBack()}
        iconRight="save"
        rightFunc={() => isSettled() && void send()}
        busy={busy}
      />
      <FaultPlace value={fault}>
        <OrderForm order={order} settings={settings} isOpen={!busy} onChange={held.edit} onChoose={openPicker} />
      </FaultPlace>
    </Page>
  );
}
