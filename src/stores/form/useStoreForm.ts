/*
 * Keeps the user's entries over the known record of a store and sends the result. A handler turns
 * an input into a partial change, which is put over the record, and `onEdit` then gets the whole
 * record. A send starts with the caller's checks; a reply with status 200 goes to `onAccepted`,
 * and another one is shown as an error.
 */
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { type Checks, runChecks } from '@/core/checks/checks';
import { ToastError } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { holding } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { useEdits } from '@/core/view/useEdits';
import { CreateItemStore } from '@/storage/stores/storeRequests';
import { type Mode, pickChange, textChange } from './changes';
import type { Handlers } from './fields';
import type { NewStoreItem } from './record';

interface Sending {
  typeAction: 'INSERT' | 'UPDATE';
  checks: Checks<NewStoreItem>;
  /** The notice that others get about the store. */
  messageOf?: (store: NewStoreItem) => string;
  /** Called with the server's text when the store is accepted. */
  onAccepted: (text: string) => unknown;
}

/** The form of a store: its known data, overlaid with the user's entries. */
export function useStoreForm(known: NewStoreItem, mode: Mode, onEdit?: (store: NewStoreItem) => unknown) {
  const { row: store, rowNow: storeNow, edit: put, clear, isChanged } = useEdits(known);
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const edit = (change: Partial<NewStoreItem>) => {
    put(change);
    // Must follow `put`. `storeNow` then includes the change, while `store` is still the one of
    // the last render.
    onEdit?.(storeNow());
  };

  const handlers: Handlers = {
    // `textChange` needs the current record, since a refused phone text falls back to the number
    // before it.
    handlerItemChangeText: (value, code) => edit(textChange(mode, storeNow(), value, code)),
    handlerSelectItem: (picked, code) => edit(pickChange(mode, picked, code)),
    // A code other than 'address' is ignored, as is one other than 'supType' below.
    handlerAddressChoose: (address, code) => code === 'address' && edit({ address }),
    handlerSelectMultiItem: (code, options) => code === 'supType' && edit({ supType: JSON.stringify(options) }),
  };

  const send = ({ typeAction, checks, messageOf, onAccepted }: Sending) =>
    run(async () => {
      Keyboard.dismiss();
      if (!(await runChecks(checks, storeNow(), { showPlace }))) return;
      // Read again, because the checks may wait for an answer or an upload while the record
      // changes. The notice and the record sent come from this same reading.
      const now = storeNow();
      const sent = CreateItemStore({ ...now, typeAction }, messageOf?.(now) ?? '', (reply) =>
        statusOf(reply) === 200 ? onAccepted(textOf(reply)) : ToastError(textOf(reply), 'Lỗi', 'top'),
      );
      await holding(sent);
    });

  return { store, isChanged, mode, fault, busy, handlers, send, clear };
}
