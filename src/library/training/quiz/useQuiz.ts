import { useState } from 'react';
import { useFault } from '@/components/form/fault';
import { isOn } from '@/core/format/read';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { told } from '@/core/request/told';
import type { MenuItem } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { EXAM_API, finishExam, getListExam, uploadExam } from '@/storage/library/exam';
import { showUnanswered } from './MissingSheet';
import { isPassed, unansweredIn } from './quiz';

/** The quiz as the server has it, with what the user has ticked, until it is passed. */
export function useQuiz(navigation: Navigation, menu?: Partial<MenuItem>) {
  const { data, isLoading, hasFailed, reload } = useLoaded(() => getListExam().catch(told));
  const [ticks, setTicks] = useState<Record<number, boolean>>({});
  /** The server has the attempt, and the right answers show. */
  const [isFailed, setFailed] = useState(false);
  const [busy, run] = useBusy();
  const [fault, showPlace] = useFault();

  const rows = (data ?? []).map((row, place) => ({ ...row, place, answer: ticks[place] ?? row.answer }));
  const isLocked = rows.some(({ locked }) => isOn(locked));

  const hasEntries = !isFailed && Object.keys(ticks).length > 0;
  const close = useLeaving({ navigation, hasEntries });
  const finish = async (text: string) => {
    if (menu?.id) await finishExam(menu.id);
    ToastSuccess(text);
    close();
  };

  const send = async () => {
    const unanswered = unansweredIn(rows);
    if (!unanswered.length) return deliver();
    await showUnanswered(unanswered);
    showPlace({ row: unanswered[0] });
  };
  const deliver = () =>
    run(async () => {
      const hasPassed = isPassed(rows);
      const { isAccepted, text } = await (hasPassed ? uploadExam(rows) : EXAM_API.uploadTrans(rows));
      if (!isAccepted) return ToastError(text);
      if (hasPassed) return finish(text);
      if (!isOn(rows[0]?.examCount)) return finish('Đã gửi bài kiểm tra');
      setFailed(true);
      ToastError('Bài kiểm tra của bạn chưa đạt, vui lòng làm lại');
    });
  const retake = () => {
    setTicks({});
    setFailed(false);
  };
  return {
    rows,
    isLoading,
    hasNotLoaded: hasFailed,
    reload,
    isOpen: !busy && !isLocked,
    isFailed,
    busy,
    fault,
    tick: (place: number, answer: boolean) => setTicks((known) => ({ ...known, [place]: answer })),
    /** Without questions there is nothing to send. */
    send: rows.length && !isLocked && !isFailed ? send : undefined,
    retake: isFailed && !isLocked ? retake : undefined,
  };
}
