import { emit } from '@/core/events/events';
import type { ShopInfo } from '@/core/state/types';
import { getMasterlist } from '@/storage/queries/masterLists';
import { storeSettings } from '@/storage/visits/storeSettings';
import { showNoteSheet } from './NoteSheet';
import { faultOfNote, hasOptions, type NoteKind, noteOf } from './noteRules';

/** Asks what the attendance wants to know; it hears the note in its own event, and goes on. */
export async function askNote(kind: NoteKind, title: string, store: Partial<ShopInfo>) {
  const options = hasOptions(kind) ? await getMasterlist(kind) : [];
  const isVoluntary = storeSettings(store).shopNote !== 0;
  showNoteSheet({
    kind,
    title,
    options,
    faultOf: (answer) => faultOfNote(kind, answer, isVoluntary),
    onAnswer: (answer) => emit('CAMERA_NOTE', noteOf(answer)),
  });
}
