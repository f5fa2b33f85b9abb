import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { runChecks } from '@/core/checks/checks';
import { confirmAndSend } from '@/core/checks/confirmAndSend';
import { emit } from '@/core/events/events';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { alertError, MessageInfo } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { holding } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { useDraft } from '@/storage/drafts/useDraft';
import { Employee, type ManagedEmployee, type WorkingStatus } from '@/storage/employee/Employee';
import { serverPath } from '@/storage/photos/address';
import { PostFile } from '@/storage/send/photoFiles';
import { useLetters } from '../../parts/letters';
import { useSettings } from '../settings';
import { type Entry, entryOf, type FormKind, resignsNow, withStatus } from './entry';
import { useNewPortrait } from './portrait';
import { recordResignation } from './resignation';

export type EmployeeForm = ReturnType<typeof useEmployeeForm>;

/** The fields that count as saved once a resignation is recorded. */
const requested = [
  'workingStatusId',
  'workingStatusName',
  'fromDate',
  'toDate',
  'reasonId',
  'reasonName',
  'notes',
] as const satisfies (keyof Entry)[];

/** The form in which a supervisor corrects an employee. Entries are kept as a draft until the server has them. */
export function useEmployeeForm(kind: FormKind, { navigation, route }: ScreenProps<{ employee: ManagedEmployee }>) {
  const user = useAppState((state) => state.userinfo);
  const settings = useSettings();
  const [known, setKnown] = useState(() => entryOf(route.params.employee));
  const { employeeId } = known;
  const draft = useDraft<Entry>(`${kind.name} ${employeeId}`, { known });
  const letters = useLetters(known, 'LEAVE_JOB', kind.lettersPickedAs);
  const newPortrait = useNewPortrait(known);
  const [fault, showPlace] = useFault();
  const [isBusy, run] = useBusy();
  const entry = draft.value ?? known;

  const drop = async () => {
    await draft.end();
    await newPortrait.drop();
  };
  const close = useLeaving({ navigation, hasEntries: !!draft.isBegun, isBusy, onDrop: drop });

  const edit = (changes: Partial<Entry>) => {
    fault?.end();
    void draft.write(changes);
  };

  const know = (saved: Entry) => {
    setKnown(saved);
    emit('UPDATE_LIST_PROFILE', saved);
  };

  const needsLetters = (entry: Entry) => settings.isShowResign && resignsNow({ entry, known });

  /**
   * Sends a new resignation with its letters as a request if `isRequest` says so, and everything else with an update.
   */
  const send = async (entry: Entry, photos: PhotoInfo[]) => {
    let saved = known;
    if (kind.isRequest(settings) && resignsNow({ entry, known })) {
      const fromDate = await recordResignation({ entry, letters: photos, user, kind });
      if (fromDate === undefined) return;
      saved = { ...known, ...Object.fromEntries(requested.map((name) => [name, entry[name]])), fromDate };
      // If the update fails, the next attempt must not record the resignation again.
      know(saved);
      const hasMore = Object.entries(entry).some(([name, value]) => value !== saved[name as keyof Entry]);
      if (kind.mayEndThere && !hasMore) return draft.end();
    }
    const [portrait] = await newPortrait.at(entry.photo);
    const photo = portrait ? serverPath(portrait.photoDate, portrait.photoPath) : known.photo;
    const update = kind.updateOf({ entry: { ...entry, photo }, known: saved, settings });
    const { isAccepted, isLost, text } = await Employee.uploadProfile(update, portrait ? [portrait] : []);
    // No answer came, so the lists reload and show whether the update has arrived.
    if (isLost) emit('UPDATE_LIST_PROFILE', { employeeId });
    if (!isAccepted) return alertError(text);
    know({ ...entry, photo, fullName: update.fullName, employeeName: update.fullName });
    await drop();
    MessageInfo(text);
    if (!kind.isFull) close();
  };

  return {
    kind,
    settings,
    entry,
    /** True for a new resignation until its request, which contains the letters, is recorded. */
    needsLetters: needsLetters(entry),
    letters,
    fault,
    isOpen: !isBusy,
    edit,
    choose: (status: WorkingStatus) => edit(withStatus(status, known, kind)),
    changePhoto: () =>
      run(async () => {
        const photo = await newPortrait.pick();
        if (photo) edit({ photo });
      }),
    save: () =>
      run(async () => {
        Keyboard.dismiss();
        const now = draft.now() ?? known;
        // Letters that the form does not show are not sent.
        const photos = needsLetters(now) ? await letters.all() : [];
        // If the answer gets lost, the server may have a request that names these photos.
        if (photos.length) void PostFile();
        await confirmAndSend({
          mayGo: () => runChecks(kind.checks, { entry: now, known, settings, letters: photos.length }, { showPlace }),
          question: false,
          send: () => holding(send(now, photos)),
        });
      }),
  };
}
