/*
 * Joins the form of a new store with its draft, its overview photo and the way out of the screen.
 * The draft's content, overlaid with the photo's path and position, is the known data of the form,
 * and each edit is written back to the draft. Once the server accepts the store, the draft ends,
 * the change is announced and the screen closes.
 */
import { agrees } from '@/core/checks/checks';
import { emit } from '@/core/events/events';
import { phrase } from '@/core/format/text';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastSuccess } from '@/core/overlay/toasts';
import { dataOf } from '@/core/request/dataOf';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import type { Draft } from '@/storage/drafts/useDraft';
import type { useSending } from '@/storage/send/underway';
import { GetConfigNewStore } from '@/storage/stores/storeRequests';
import { creating } from './changes';
import { checkInput } from './checkInput';
import type { StoreFormField } from './fields';
import type { NewStoreItem } from './record';
import { useOverviewOf } from './useOverviewOf';
import { useStoreForm } from './useStoreForm';

export interface NewStorePlan {
  navigation: Navigation;
  draft: Draft<NewStoreItem>;
  /** The content of the draft. */
  entered: NewStoreItem;
  isUnderway: boolean;
  run: ReturnType<typeof useSending>[1];
}

/** The form for a store that the server does not know yet. */
export function useNewStore({ navigation, draft, entered, isUnderway, run }: NewStorePlan) {
  const { employeeCode, employeeName } = useAppState((state) => state.userinfo);
  const { data: fields, ...loading } = useLoaded(() => dataOf<StoreFormField[]>(GetConfigNewStore));
  const { arrives, shoot, ...overview } = useOverviewOf(entered);
  // `overview` is spread last, so the path and position of the photo replace those in the draft,
  // even with null and 0 while there is no photo.
  const form = useStoreForm({ ...entered, ...overview }, creating, draft.write);

  const [, runShooting] = useBusy();
  // During a send, the user may leave without a question, and the draft is kept.
  const close = useLeaving({ navigation, hasEntries: !!draft.isBegun && !isUnderway, onDrop: draft.end });

  // The photo is listed after the question, as sending it is the one check that puts something on
  // the server. The user should have agreed by then.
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
        phrase`Nhân viên (${employeeCode}) ${employeeName} - Tạo mới cửa hàng: (${shopCode}) ${shopName}`,
      onAccepted: async (text) => {
        // Awaited first, so that the draft has ended before the listeners of the event run.
        await draft.end();
        emit('updatealldata');
        ToastSuccess(text, 'Thông báo', 'top');
        close();
      },
    });
  // `busy` and `send` also exist in `form`. The ones below must follow the spread, so that the
  // caller sees the state of the draft's send and starts it through `run`.
  return {
    ...form,
    ...loading,
    fields,
    busy: isUnderway,
    send: () => run(send),
    shoot: () =>
      runShooting(async () => {
        // The entries are saved before the camera takes over the screen.
        await draft.write(form.store);
        await shoot();
      }),
  };
}
