import { today } from '@/core/format/dates';
import { listIn, recordIn } from '@/core/format/read';
import type { Navigation } from '@/core/navigation/navigation';
import { alertError } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { downloadDataByShop } from '@/storage/download/displayHistory';
import { checkAddWork, newVisit } from '@/storage/visits/visitRecord';
import { useOpenStore } from '../list/useOpenStore';
import type { ActionCode } from './ButtonAction';
import type { StoreInCharge } from './storeInCharge';

const isManaged = { isManageShop: 1 };

/** What the buttons of a store do; `menu` is the menu item of the list. */
export function useQuickActions(navigation: Navigation, menu: Partial<MenuItem>) {
  const dispatch = useAppDispatch();
  const openPage = useOpenStore(navigation);
  const [, run] = useBusy();

  /** Opens a screen for a store. */
  const show = async (store: StoreInCharge, route: string, params?: object) => {
    await dispatch(AppCreateAction.SetShopInfo(store));
    navigation.navigate(route, params);
  };
  /** Opens a report in the day's visit, which needs no check-in here. */
  const report = async (store: StoreInCharge, route: string, params: object) => {
    const visit = await checkAddWork(newVisit(store));
    if (!visit) return alertError('Không mở được dữ liệu ghé thăm');
    // Meanwhile, a report of the store's page may have become the current menu item.
    await dispatch(AppCreateAction.SetKpiInfo(menu));
    await dispatch(AppCreateAction.SetReport(visit));
    await show(store, route, params);
  };

  const actions: Record<ActionCode, (store: StoreInCharge) => unknown> = {
    INSTORE_SHARE: (store) => report(store, 'homeinstoreshare', isManaged),
    SELLOUT: (store) => report(store, 'sellout', isManaged),
    SHOW_DASHBOARD: (store) => show(store, 'profileshops'),
    SHOW_SUMMARY: (store) => show(store, 'dashboardsummaryssub', isManaged),
    UPDATE_INFO: (shopinfo) => navigation.navigate('updatestore', { shopinfo }),
    PHOTO_DISPLAY: (store) => {
      const [kpiData] = listIn<MenuItem>(store.dataKPIByDisplay) ?? [];
      if (!kpiData) return alertError('Cửa hàng chưa có báo cáo hình trưng bày');
      const dataImageList = recordIn(kpiData.reportItem)?.ImageByList ?? [];
      return report(store, store.pageName || 'photobylist', { dataImageList, kpiData, isTakeInOther: true });
    },
    ANOTHER_ROUTE: async (store) => {
      await downloadDataByShop(store.shopId, (message, succeeded) =>
        (succeeded ? ToastSuccess : ToastError)(message, 'Đồng bộ dữ liệu', 'top'),
      );
      // The user may have opened another screen meanwhile.
      if (navigation.isFocused()) openPage(store);
    },
  };
  // The list has no day: whatever is done at a store is done today.
  return (store: StoreInCharge, code: ActionCode) => run(async () => actions[code]({ ...store, auditDate: today() }));
}
