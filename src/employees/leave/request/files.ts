import { dayjs } from '@/core/format/dates';
import { MessageInfo } from '@/core/overlay/dialogs';
import { pickPdf } from '@/platform/documents';
import type { ResignFile } from '@/storage/employee/Employee';
import { sendPdfs } from '@/storage/send/documents';
import type { LeaveKind } from './kinds';

/** Lets the user pick a PDF and sends it. Returns its entry for the request, or undefined if none was sent. */
export async function addPdf({ fileType }: LeaveKind): Promise<ResignFile | undefined> {
  const picked = await pickPdf().catch((error) => console.log(`letter: ${error}`));
  if (!picked) return;
  if (/\s/.test(picked.name)) return void MessageInfo('Tên tệp tin có chứa khoảng trắng!');
  const now = dayjs();
  const [sent] = await sendPdfs([picked], { year: now.year(), month: now.month() + 1 }, fileType);
  return sent;
}
