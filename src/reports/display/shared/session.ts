import { ToastError } from '@/core/overlay/toasts';
import { editMark } from '@/storage/display/editMark';
import { REPORT } from '@/storage/rawReports/REPORT';
import type { ReportOfDay } from '@/storage/send/underway';
import { hasEntries } from '@/storage/visits/reportState';
import type { Obstacle } from './CheckingSheet';
import { DISPLAY, type Editor, editorIn, formMode, type SessionRow } from './DISPLAY';

/** Who edits a report. */
export interface Session {
  /** The user does. */
  isEdit: boolean;
  /** Another employee. */
  editor?: Partial<Editor>;
}

/** The server's answer about the edit session; nothing when there is none. */
export async function askSession({ shopId, reportId }: ReportOfDay, mode: keyof typeof formMode, isTold = true) {
  let found: SessionRow | undefined;
  await DISPLAY.GetDataDisplayByShop({ shopId, reportId, formMode: formMode[mode] }, (rows, error) => {
    if (error && isTold) ToastError(error);
    found = rows?.[0];
  });
  return found;
}

/**
 * Who has the mark goes on without asking. Entries without one are left from before the user signed in again: until the
 * server answers nothing is known, for who looks on gets its rows in their place.
 */
export async function sessionOf(report: ReportOfDay): Promise<Session | undefined> {
  if (await editMark.isSet(report.shopId)) return { isEdit: true };
  const goesOn = await hasEntries(report);
  const found = await askSession(report, goesOn ? 'begin' : 'look', false);
  if (goesOn && !found) return;
  const editor = editorIn(found);
  const isEdit = goesOn && !editor;
  if (isEdit) await editMark.set(report.shopId);
  return { isEdit, editor };
}

/** Whether anybody may open the report; nothing without an answer. */
export async function obstacleOf({ shopId, reportId }: ReportOfDay) {
  let found: { obstacle?: Obstacle } | undefined;
  await REPORT.WorkingCheckReport<Obstacle & { statusId: number }>(shopId ?? 0, reportId ?? 0, (rows, error) => {
    if (error) return ToastError(error);
    const first = rows?.[0];
    found = { obstacle: first?.statusId === 500 ? first : undefined };
  });
  return found;
}
