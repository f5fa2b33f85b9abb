import { useEffect, useEffectEvent, useState } from 'react';
import { agrees } from '@/core/checks/checks';
import { emit } from '@/core/events/events';
import { recordIn } from '@/core/format/read';
import { closeScreen, type Navigation } from '@/core/navigation/navigation';
import { ToastSuccess } from '@/core/overlay/toasts';
import { dataOf } from '@/core/request/dataOf';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { removeDraft, writeDraft } from '@/storage/drafts/drafts';
import { whileUnderway } from '@/storage/send/underway';
import { GetConfigNewStore } from '@/storage/stores/storeRequests';
import { creating } from './changes';
import { checkInput } from './checkInput';
import type { StoreFormField } from './fields';
import { type NewStoreItem, newStore } from './record';
import { useOverviewOf } from './useOverviewOf';
import { useStoreForm } from './useStoreForm';

/** A store that is being entered outlasts a camera that takes the phone's memory. */
export const draft = 'NEWSTORE';
/** What it is called while it is on its way. */
export const newStoreReport = { shopId: 0, reportId: -1 };

const codePrefix = (settings: unknown) => String(recordIn(settings)?.codeCreate || 'SM.');

export interface NewStorePlan {
  navigation: Navigation;
  /** What an earlier run of the application had of it. */
  left: Partial<NewStoreItem>;
  isUnderway: boolean;
}

/** A store that the server does not know yet. */
export function useNewStore({ navigation, left, isUnderway }: NewStorePlan) {
  const menu = useAppState((state) => state.kpiinfo);
  const { employeeCode, employeeName } = useAppState((state) => state.userinfo);
  const { data: fields, ...loading } = useLoaded(() => dataOf<StoreFormField[]>(GetConfigNewStore));
  const [first] = useState(() => ({ ...newStore(codePrefix(menu.reportItem)), ...left }));
  const { arrives, shoot, ...overview } = useOverviewOf(first);
  const keep = (store: NewStoreItem) => writeDraft(draft, store);
  const form = useStoreForm({ ...first, ...overview }, creating, keep);

  const [, runShooting] = useBusy();
  const leave = useEffectEvent(() => {
    // What is on its way may be refused.
    if (!isUnderway) void removeDraft(draft);
  });
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  const send = () =>
    form.send({
      typeAction: 'INSERT',
      checks: [
        ({ imageOverview }) =>
          !imageOverview && {
            text: 'Vui lòng chụp hình tổng quan cửa hàng',
            by: 'toast',
            at: { field: 'imageOverview' },
          },
        (store) => checkInput(fields ?? [], store),
        agrees('Thông báo', 'Bạn có muốn tạo cửa hàng này không ?', 'Có', 'Không'),
        async () =>
          !(await arrives()) && { text: 'Chưa gửi được hình tổng quan, vui lòng kiểm tra kết nối mạng', by: 'toast' },
      ],
      messageOf: ({ shopCode, shopName }) =>
        `Nhân viên (${employeeCode}) ${employeeName} - Tạo mới cửa hàng: (${shopCode}) ${shopName}`,
      onAccepted: async (text) => {
        await removeDraft(draft);
        emit('updatealldata');
        ToastSuccess(text, 'Thông báo', 'top');
        closeScreen(navigation);
      },
    });
  return {
    ...form,
    ...loading,
    fields,
    busy: isUnderway,
    send: () => whileUnderway(newStoreReport, send),
    shoot: () =>
      runShooting(async () => {
        await keep(form.store);
        await shoot();
      }),
  };
}
