import { emit } from '@/core/events/events';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { ToastError } from '@/core/overlay/toasts';
import type { ShopInfo } from '@/core/state/types';
import { getMasterlist } from '@/storage/queries/masterLists';
import { storeSettings } from '@/storage/visits/storeSettings';
import { showNoteSheet } from './NoteSheet';
import { faultOfNote, hasOptions, type NoteKind, noteOf } from './noteRules';

/**
 * Asks for a note that the attendance needs, and hands it over in the event CAMERA_NOTE. Without a network, the
 * attendance could not go on, so the sheet stays open.
 */
export async function askNote(kind: NoteKind, title: string, store: Partial<ShopInfo>) {
  const options = hasOptions(kind) ? await getMasterlist(kind) : [];
  const rule = { isVoluntary: storeSettings(store).shopNote !== 0, hasReasons: options.length > 0 };
  void showNoteSheet({
    kind,
    title,
    options,
    check: (answer) => faultOfNote(kind, answer, rule),
    onAnswer: async (answer) => {
      const isOnline = await checkNetwork();
      if (isOnline) emit('CAMERA_NOTE', noteOf(answer));
      else ToastError(noNetwork);
      return isOnline;
    },
  });
}
