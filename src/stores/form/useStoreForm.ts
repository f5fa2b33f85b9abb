import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { type Checks, runChecks } from '@/core/checks/checks';
import { ToastError } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { holding, useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { CreateItemStore } from '@/storage/stores/storeRequests';
import { type Mode, pickChange, textChange } from './changes';
import type { Handlers } from './fields';
import type { NewStoreItem } from './record';

interface Sending {
  typeAction: 'INSERT' | 'UPDATE';
  checks: Checks<NewStoreItem>;
  /** What others read of it. */
  messageOf?: (store: NewStoreItem) => string;
  /** The server has it, and says so. */
  onAccepted: (text: string) => unknown;
}

/** A store as it is known, with what is entered over that. */
export function useStoreForm(known: NewStoreItem, mode: Mode, onEdit?: (store: NewStoreItem) => unknown) {
  const [edits, setEdits] = useState<Partial<NewStoreItem>>({});
  const latest = useRef(edits);
  useUnsaved(Object.keys(edits).length > 0);
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const put = (next: Partial<NewStoreItem>) => {
    latest.current = next;
    setEdits(next);
  };
  const storeNow = () => ({ ...known, ...latest.current });
  const edit = (change: Partial<NewStoreItem>) => {
    put({ ...latest.current, ...change });
    onEdit?.(storeNow());
  };

  const handlers: Handlers = {
    handlerItemChangeText: (value, code) => edit(textChange(mode, storeNow(), value, code)),
    handlerSelectItem: (picked, code) => edit(pickChange(mode, picked, code)),
    handlerAddressChoose: (address, code) => code === 'address' && edit({ address }),
    handlerSelectMultiItem: (code, options) => code === 'supType' && edit({ supType: JSON.stringify(options) }),
  };

  const send = ({ typeAction, checks, messageOf, onAccepted }: Sending) =>
    run(async () => {
      Keyboard.dismiss();
      if (!(await runChecks(checks, storeNow(), { showPlace }))) return;
      const store = storeNow();
      const sent = CreateItemStore({ ...store, typeAction }, messageOf?.(store) ?? '', (reply) =>
        statusOf(reply) === 200 ? onAccepted(textOf(reply)) : ToastError(textOf(reply), 'Lỗi', 'top'),
      );
      await holding(sent);
    });

  return { store: { ...known, ...edits }, mode, fault, busy, handlers, send, clear: () => put({}) };
}
