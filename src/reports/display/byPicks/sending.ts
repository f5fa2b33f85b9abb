import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { ofEdition, zephApp } from '@/editions/config';
import type { getDisplayResult } from '@/storage/display/entries';
import { uploadDisplayData } from '@/storage/display/uploadDisplayData';
import { getAllPhotosUpload } from '@/storage/photos/photoReads';
import { uploadAllDataPhoto } from '@/storage/send/photoFiles';
import type { ReportVisit } from '@/storage/send/sendReport';
import { UploadController } from '@/storage/send/UploadController';

export type Entered = Awaited<ReturnType<typeof getDisplayResult>>;

/** The rows go to the address of displays, and the photo files follow once they are accepted. */
async function sendDisplay(rows: Entered, visit: ReportVisit) {
  const photos = await getAllPhotosUpload(visit.reportId ?? 0, visit.shopId ?? 0, visit.workDate ?? 0);
  const accepted = (text: string) => {
    alertNotify(text);
    return uploadAllDataPhoto(photos);
  };
  await uploadDisplayData(rows, photos, visit, accepted, alertError);
}

type Send = (rows: Entered, visit: ReportVisit) => Promise<unknown>;
/** One edition sends its display like most reports. */
export const send = ofEdition<Send>({ [zephApp]: UploadController.DataDisplay }, sendDisplay);
