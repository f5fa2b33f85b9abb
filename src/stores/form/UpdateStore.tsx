import { useState } from 'react';
import { agrees } from '@/core/checks/checks';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastSuccess } from '@/core/overlay/toasts';
import { dataOf } from '@/core/request/dataOf';
import { useAppState } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { useLoaded } from '@/core/view/useLoaded';
import { GetConfigNewStore, GetStoreInfo } from '@/storage/stores/storeRequests';
import { updating } from './changes';
import { checkInput } from './checkInput';
import type { StoreFormField } from './fields';
import { knownStore, type StoreInfo } from './record';
import { StoreForm } from './StoreForm';
import { useStoreForm } from './useStoreForm';

type Store = Partial<Pick<ShopInfo, 'shopId' | 'shopCode'>>;

/** Edits the server's data of a store: the one in the parameters, or the current one. */
export function UpdateStore({ navigation, route }: ScreenProps<{ shopinfo?: Store } | undefined>) {
  const form = useUpdate(route.params?.shopinfo);
  useLeaving({ navigation, hasEntries: form.isChanged });
  return <StoreForm title="Cập nhật cửa hàng" form={form} onBack={navigation.goBack} />;
}

function useUpdate(given: Store | undefined) {
  const current = useAppState((state) => state.shopinfo);
  const [{ shopId, shopCode }] = useState<Store>(given ?? current ?? {});
  const [updates, setUpdates] = useState(0);
  const { data, ...loading } = useLoaded(async () => {
    const fields = await dataOf<StoreFormField[]>(GetConfigNewStore);
    // The form needs the server's data. An empty form would overwrite it.
    const infos = fields && (await dataOf<StoreInfo[]>((onData) => GetStoreInfo(shopId ?? 0, onData)));
    return infos && { fields, info: infos[0] };
  }, updates);
  const form = useStoreForm(knownStore(shopId ?? 0, shopCode ?? '', data?.info), updating);
  const send = () =>
    form.send({
      typeAction: 'UPDATE',
      checks: [
        (store) => checkInput(data?.fields ?? [], store),
        agrees('Thông báo', 'Bạn có muốn cập nhật cửa hàng này không ?', 'Có', 'Không'),
      ],
      onAccepted: (text) => {
        ToastSuccess(text, 'Thông báo', 'top');
        form.clear();
        setUpdates(updates + 1);
      },
    });
  return { ...form, ...loading, fields: data?.fields, send };
}
