import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { type Check, type Checks, online, runChecks } from '@/core/checks/checks';
import { isPhone } from '@/core/format/validation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { dataOf } from '@/core/request/dataOf';
import { statusOf, textOf } from '@/core/request/reply';
import { useAppState } from '@/core/state/store';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { GetListTrackingStore, type StoreForm, uploadTrackingStore } from '@/storage/tracking/storeForm';
import { type InformationField, managedStoreField, type Values, visitedStoreField } from './fields';

/** What differs between the form of a visited store and that of a store in the user's charge. */
interface Form {
  fieldOf: (record: Record<string, unknown>) => InformationField;
  /** The checks before a send, in their order. */
  checks: Checks<Values>;
  /** The id of the store is taken from the values. */
  namesStore?: true;
  /** After a send, the values are loaded from the server again. */
  readsAgain?: true;
}

const phoneIsRight: Check<Values> = ({ phone }) =>
  !isPhone(phone as string | null) && { text: 'Số điện thoại sai định dạng', by: 'toast', at: { field: 'phone' } };

export const ofVisitedStore: Form = { fieldOf: visitedStoreField, checks: [phoneIsRight], readsAgain: true };
export const ofManagedStore: Form = {
  fieldOf: managedStoreField,
  checks: [phoneIsRight, online('toast')],
  namesStore: true,
};

/**
 * The server's form about a store, with its values. Entries are lost when the screen closes, unless they have been
 * sent.
 */
export function useInformation(shopId: number, { fieldOf, checks, namesStore, readsAgain }: Form) {
  const menuId = useAppState((state) => state.kpiinfo.id) ?? 0;
  const { data, isLoading, hasFailed, reload, change } = useLoaded(async () => {
    const form = await dataOf<StoreForm>((onData) => GetListTrackingStore(shopId, menuId, onData));
    return form && { fields: form.table1.map(fieldOf), values: form.table[0], isChanged: false };
  });
  const { fields = [], values, isChanged = false } = data ?? {};
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  useUnsaved(isChanged || busy);

  const send = () =>
    run(async () => {
      Keyboard.dismiss();
      if (!values || !(await runChecks(checks, values, { showPlace }))) return;
      await uploadTrackingStore(namesStore ? Number(values.shopId) : shopId, values, async (reply) => {
        if (statusOf(reply) !== 200) return ToastError(textOf(reply));
        ToastSuccess(textOf(reply));
        change((form) => ({ ...form, isChanged: false }));
        if (readsAgain) await reload();
      });
    });

  return {
    fields,
    values,
    isChanged,
    isLoading,
    hasFailed,
    reload,
    edit: (entry: Values) => change((form) => ({ ...form, values: { ...form.values, ...entry }, isChanged: true })),
    fault,
    busy,
    send,
  };
}

export type Information = ReturnType<typeof useInformation>;
