import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { type Check, runChecks } from '@/core/checks/checks';
import { confirmAndSend } from '@/core/checks/confirmAndSend';
import { isOn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { useDraft } from '@/storage/drafts/useDraft';
import type { ResignRequest } from '@/storage/employee/Employee';
import { inSeconds } from '@/storage/photos/newPhoto';
import { GetByListCode } from '@/storage/queries/masterLists';
import { withoutNamed } from '@/storage/send/namedPhotos';
import { PostFile } from '@/storage/send/photoFiles';
import { useSending } from '@/storage/send/underway';
import { letterEntries, useLetters } from '../../parts/letters';
import { photosIn } from '../photosIn';
import { addPdf } from './files';
import { type LeaveKind, type LeaveParams, rulesIn } from './kinds';
import { emptyEntry, entryOf, type LeaveEntry, leaveChecks, noticeOf, requestOf } from './rules';

export type Leave = ReturnType<typeof useLeave>;

/**
 * The employee's request on the server or, if there is none, the one that is being filled in. Entries are kept as a
 * draft until the server has them.
 */
export function useLeave(kind: LeaveKind, params: LeaveParams) {
  const user = { ...useAppState((state) => state.userinfo), ...params.employeeInfo };
  const rules = rulesIn(params);
  const draft = useDraft<LeaveEntry>(kind.photoType);
  const letters = useLetters(user, kind.photoType, inSeconds);
  const [fault, showPlace] = useFault();
  const [isBusy, run] = useSending('leave');
  const [isAdding, runAdding] = useSending('letter');

  /** Returns the current request; null if there is none, undefined if it can't be loaded. */
  const find = async () => {
    const requests = await kind.load().catch(() => undefined);
    if (!requests) return;
    const [latest] = requests;
    if (!latest || isOn(latest.isDelete)) return null;
    // If the answer to the request got lost, its letters still count as unsent.
    await withoutNamed(await letters.all(), latest);
    return latest;
  };
  const { data, isLoading, change } = useLoaded(async () => {
    const request = await find();
    if (request === undefined) ToastError('Lỗi kết nối');
    return { request, reasons: await GetByListCode('DetailReasonResign') };
  });
  const request = data?.request;
  const show = (next: ResignRequest | null) => change((known) => ({ ...known, request: next }));

  /** An employee whose request could not be loaded at first must not send a second one. */
  const isOnlyOne: Check<unknown> = async () => {
    const standing = await find();
    if (standing === undefined) return { text: 'Lỗi kết nối', by: 'toast' };
    return !!standing && { next: () => show(standing) };
  };
  const entryNow = () => ({ ...emptyEntry(rules), ...draft.now() });

  const send = async () => {
    Keyboard.dismiss();
    const photos = await letters.all();
    const employeeId = Number(user.employeeId);
    const facts = { kind, rules, entry: entryNow(), letters: photos.length, employeeId };
    await confirmAndSend({
      async mayGo() {
        const isReady = await runChecks([...leaveChecks, isOnlyOne], facts, { showPlace });
        // The photos are sent while the user reads the question.
        if (isReady && photos.length) void PostFile();
        return isReady;
      },
      async send() {
        const notifyContent = noticeOf(kind, 'gửi', user.employeeName);
        const next = { ...requestOf(facts), photo: JSON.stringify(letterEntries(photos)), notifyContent };
        const { saved, isMailMissing, text } = await kind.send(next, {
          notifyNote: 'SEND',
          group: user.groupType,
          photos,
        });
        // After a lost answer, the list tells whether the request has arrived.
        const standing = saved ? { ...next, ...saved } : await find();
        if (!standing || isMailMissing) ToastError(text);
        if (!standing) return;
        show(standing);
        await draft.end();
      },
    });
  };

  const withdraw = () =>
    confirmAndSend({
      question: ['Chú ý', 'Bạn có chắc chắn muốn huỷ yêu cầu?'],
      async send() {
        const notifyContent = noticeOf(kind, 'huỷ', user.employeeName);
        const { isAccepted, isMailMissing, text } = await kind.send(
          { ...request, isDelete: 1, notifyContent },
          { notifyNote: 'DELETE', group: user.groupType },
        );
        const standing = isAccepted ? null : await find();
        if (standing !== null) {
          // The request may have been decided meanwhile.
          if (standing) show(standing);
          return ToastError('Lỗi kết nối!');
        }
        if (isMailMissing) ToastError(text);
        // The next request begins empty.
        await draft.end();
        await letters.drop();
        show(null);
      },
    });

  const edit = (changes: Partial<LeaveEntry>) => void draft.write(changes);
  return {
    kind,
    rules,
    isLoading,
    request,
    reasons: data?.reasons ?? [],
    entry: request ? entryOf(request) : { ...emptyEntry(rules), ...draft.value },
    letters: { ...letters, value: request ? photosIn(request) : letters.value },
    /** False if the server has a request, and while a request or a PDF is being sent. */
    isOpen: !request && !isBusy && !isAdding,
    isBusy,
    /** A PDF is being sent. */
    isAdding,
    fault,
    edit,
    addFile: () =>
      runAdding(async () => {
        const file = await addPdf(kind);
        if (file) edit({ file });
      }),
    send: () => run(send),
    withdraw: () => run(withdraw),
  };
}
