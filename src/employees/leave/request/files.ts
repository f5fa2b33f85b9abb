import { dayjs } from '@/core/format/dates';
import { MessageInfo } from '@/core/overlay/dialogs';
import { pickPdf } from '@/platform/documents';
import type { ResignFile } from '@/storage/employee/Employee';
import { uploadFilePDF } from '@/storage/send/documents';
import type { LeaveKind } from './kinds';

const failed = (error: unknown) => {
  console.log(`letter: ${error}`);
  return null;
};

/** Sends a PDF of the user's choice; answers it as requests name it, and nothing when there is none. */
export async function addPdf({ fileType }: LeaveKind): Promise<ResignFile | undefined> {
  const picked = await pickPdf().catch(failed);
  if (!picked) return;
  if (/\s/.test(picked.name)) return void MessageInfo('Tên tệp tin có chứa khoảng trắng!');
  const now = dayjs();
  let filePath: string | undefined;
  await uploadFilePDF(
    [picked],
    now.year(),
    now.month() + 1,
    ([sent]) => {
      filePath = sent?.filePath;
    },
    () => MessageInfo('Lỗi khi gửi tệp tin lên hệ thống, vui lòng thử lại sau!'),
    fileType,
  );
  return filePath ? { ...picked, filePath } : undefined;
}
