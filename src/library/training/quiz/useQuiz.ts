import { useEffect, useEffectEvent, useState } from 'react';
import { useFault } from '@/components/form/fault';
import { isOn } from '@/core/format/read';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { told } from '@/core/request/told';
import type { MenuItem } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { useDraft } from '@/storage/drafts/useDraft';
import { EXAM_API, type ExamAnswerRow, finishExam, getListExam, uploadExam } from '@/storage/library/exam';
import { showUnanswered } from './MissingSheet';
import { isPassed, unansweredIn } from './quiz';

/** By question and answer. */
type Ticks = Record<string, boolean>;

interface Attempt {
  ticks: Ticks;
  /** It was sent and not refused, so the server may have it. */
  isTried: boolean;
}

const keyOf = ({ questionId, answerId }: ExamAnswerRow) => `${questionId}_${answerId}`;
const isLockedIn = (rows: readonly ExamAnswerRow[]) => rows.some(({ locked }) => isOn(locked));

/** The server's quiz with the user's ticks, which are saved until the quiz is sent. */
export function useQuiz(navigation: Navigation, menu?: Partial<MenuItem>) {
  const { data = [], isLoading, hasFailed, reload, change } = useLoaded(() => getListExam().catch(told));
  const draft = useDraft<Attempt>(`QUIZ ${data[0]?.examId}`);
  /** The ticks of an attempt that was sent but not passed. The right answers are then shown. */
  const [failed, setFailed] = useState<Ticks>();
  const [busy, run] = useBusy();
  const [fault, showPlace] = useFault();

  const isLocked = isLockedIn(data);
  const ticks = (!isLocked && (failed ?? draft.value?.ticks)) || {};
  const rows = data.map((row, index) => ({ ...row, place: index, answer: ticks[keyOf(row)] ?? row.answer }));

  const close = useLeaving({ navigation, hasEntries: false, isBusy: busy });
  const settle = async (text: string) => {
    if (menu?.id) await finishExam(menu.id);
    await draft.end();
    ToastSuccess(text);
  };
  const finish = async (text: string) => {
    await settle(text);
    close();
  };

  /** Whether a lost quiz has arrived: the server then returns it locked. */
  const hasArrived = async () => {
    const now = await getListExam();
    change(() => now);
    return isLockedIn(now);
  };
  const isTaken = isLocked && !!draft.value?.isTried;
  const settleTaken = useEffectEvent(() => settle('Đã gửi bài kiểm tra'));
  useEffect(() => {
    if (isTaken) void settleTaken();
  }, [isTaken]);

  const send = async () => {
    const unanswered = unansweredIn(rows);
    if (!unanswered.length) return deliver();
    await showUnanswered(unanswered);
    showPlace({ row: unanswered[0], field: 'answer' });
  };
  const deliver = () =>
    run(async () => {
      if (draft.now()?.isTried && (await hasArrived())) return;
      await draft.write({ isTried: true });
      const hasPassed = isPassed(rows);
      const { isAccepted, isLost, text } = await (hasPassed ? uploadExam(rows) : EXAM_API.uploadTrans(rows));
      if (isLost && (await hasArrived().catch(() => false))) return;
      if (!isAccepted) {
        // After an acceptance, `isTried` stays true until the quiz is finished, because the application may end before
        // that.
        if (!isLost) await draft.write({ isTried: false });
        return ToastError(text);
      }
      if (hasPassed) return finish(text);
      if (!isOn(rows[0]?.examCount)) return finish('Đã gửi bài kiểm tra');
      setFailed(ticks);
      await draft.end();
      ToastError('Bài kiểm tra của bạn chưa đạt, vui lòng làm lại');
    });
  return {
    rows,
    isLoading,
    hasNotLoaded: hasFailed,
    reload,
    isOpen: !busy && !isLocked,
    isFailed: !!failed,
    busy,
    fault,
    tick(row: ExamAnswerRow, answer: boolean) {
      fault?.end();
      const next = { ...(failed ?? draft.now()?.ticks), [keyOf(row)]: answer };
      if (failed) setFailed(next);
      else void draft.write({ ticks: next });
    },
    /** Without questions there is nothing to send. */
    send: rows.length && !isLocked && !failed ? send : undefined,
    retake: failed && !isLocked ? () => setFailed(undefined) : undefined,
  };
}
