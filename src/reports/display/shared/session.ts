import { ToastError } from '@/core/overlay/toasts';
import { editMark } from '@/storage/display/editMark';
import { REPORT } from '@/storage/rawReports/REPORT';
import type { ReportOfDay } from '@/storage/send/underway';
import { hasEntries } from '@/storage/visits/reportState';
import type { Obstacle } from './CheckingSheet';
import { DISPLAY, type Editor, editorIn, formMode, type SessionRow } from './DISPLAY';

/** Who edits a report. */
export interface Session {
  /** The user edits the report. */
  isEdit: boolean;
  /** Another employee who edits the report. */
  editor?: Partial<Editor>;
}

/** Asks the server about the edit session. Undefined without an answer. */
export async function askSession({ shopId, reportId }: ReportOfDay, mode: keyof typeof formMode, isTold = true) {
  let found: SessionRow | undefined;
  await DISPLAY.GetDataDisplayByShop({ shopId, reportId, formMode: formMode[mode] }, (rows, error) => {
    if (error && isTold) ToastError(error);
    found = rows?.[0];
  });
  return found;
}

/**
 * A phone with the edit mark goes on without asking. Entries without a mark are from before the user signed in again.
 * They wait for the server's answer, because the rows that a viewer gets would replace them. Undefined if that answer
 * is missing.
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

/** Asks the server whether the report may be opened. Undefined without an answer. */
export async function obstacleOf({ shopId, reportId }: ReportOfDay) {
  let found: { obstacle?: Obstacle } | undefined;
  await REPORT.WorkingCheckReport<Obstacle & { statusId: number }>(shopId ?? 0, reportId ?? 0, (rows, error) => {
    if (error) return ToastError(error);
    const first = rows?.[0];
    found = { obstacle: first?.statusId === 500 ? first : undefined };
  });
  return found;
}
