import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { onAppState } from '@/platform/appState';
import { call } from '@/platform/outside';
import { editMark } from '@/storage/display/editMark';
import { removeRawReport } from '@/storage/rawReports/rawReports';
import { useVisitedStore } from '@/storage/rawReports/useRawReport';
import { isUnderway } from '@/storage/send/underway';
import { forgetEntries } from '@/storage/visits/reportState';
import { showObstacle } from './CheckingSheet';
import { type Editor, editorIn } from './DISPLAY';
import { showNotice } from './NoticeSheet';
import { beginning, editing, leaving, type Notice, taken, viewing } from './notices';
import { askSession, obstacleOf, type Session, sessionOf } from './session';

/**
 * The edit session of the current report, which only one employee of a store has at a time, and the notices about it.
 */
export function useEditSession(navigation: Navigation) {
  const { shopId, auditDate: workDate } = useVisitedStore();
  const reportId = useAppState((state) => state.kpiinfo.id);
  const activeCamera = useAppState((state) => state.activeCamera);
  const report = { shopId, reportId, workDate };
  const name = `${shopId} ${reportId} ${workDate}`;

  const session = useLoaded(() => sessionOf(report), name);
  const working = useLoaded(() => obstacleOf(report), name);
  const { isEdit = false, editor } = session.data ?? {};
  const obstacle = working.data?.obstacle;
  const isSettled = !session.isLoading && !working.isLoading;

  const [turn, setTurn] = useState(0);
  const turnTo = (next: Session) => {
    session.change(() => next);
    setTurn((last) => last + 1);
  };

  const [, talk] = useBusy();
  /** The user may have gone on to another screen meanwhile. */
  const show = async (notice: Notice, locked = false) =>
    navigation.isFocused() ? showNotice(notice, { locked }) : undefined;

  const leaveTo = async (other: Partial<Editor>) => {
    const answer = await show(taken(other), true);
    if (!answer) return;
    navigation.goBack();
    if (answer === 'Gọi') setTimeout(() => void call(other.Mobile ?? ''), 500);
  };

  const tellView = (other: Session['editor']) => (other ? leaveTo(other) : show(viewing, true));

  const [isBeginning, setBeginning] = useState(false);
  const begin = async () => {
    setBeginning(true);
    const found = await askSession(report, 'begin');
    setBeginning(false);
    const other = editorIn(found);
    if (other) {
      session.change(() => ({ isEdit: false, editor: other }));
      return leaveTo(other);
    }
    if (!found) return;
    // Others may have sent the report since it was opened: the work begins with what the server has.
    await removeRawReport(shopId, reportId, workDate);
    await editMark.set(shopId);
    turnTo({ isEdit: true });
  };

  const leave = async () => {
    await removeRawReport(shopId, reportId, workDate);
    await forgetEntries(report);
    await editMark.remove(shopId);
    turnTo({ isEdit: false });
    void askSession(report, 'leave').then((found) => found && talk(() => tellView(editorIn(found))));
  };

  const remind = async () => {
    if ((await show(editing)) !== 'Không') return;
    if ((await show(leaving)) === 'Tiếp tục') await leave();
  };

  /** Both checks have passed. An editor can go on even if the server can't be reached. */
  const isReady = !!session.data && (working.data ? !obstacle : !working.isLoading && isEdit);
  const tell = useEffectEvent(() =>
    talk(async () => {
      if (obstacle) await showObstacle(obstacle).then(() => navigation.goBack());
      else if (isReady) await (isEdit ? remind() : tellView(editor));
    }),
  );
  useEffect(() => {
    if (isSettled) void tell();
  }, [isSettled]);

  const leaveApplication = useEffectEvent(() => {
    if (isEdit && !activeCamera && !isUnderway(report)) void talk(remind);
  });
  useEffect(() => onAppState((state) => state === 'background' && leaveApplication()), []);

  return {
    isEdit,
    /** A new value opens the report anew, with the rows of the server. */
    turn,
    isSettled,
    isReady,
    /** The server is being asked. */
    isBeginning,
    retry: session.hasFailed || working.hasFailed ? () => Promise.all([session.reload(), working.reload()]) : undefined,
    /** Asks the user whether to edit the report, and begins if they agree. */
    ask: () => void talk(async () => (await show(beginning)) === 'Bắt đầu' && begin()),
    /** Ends the edit mode after a send. */
    end: async () => {
      await editMark.remove(shopId);
      session.change(() => ({ isEdit: false }));
      // `working` may have failed to load, because the user could go on without a network.
      await Promise.all([session.reload(), working.data ?? working.reload()]);
    },
  };
}
