import { alertError, alertNotify } from '@/core/overlay/dialogs';
import type { PhotoInfo } from '@/core/state/types';
import { _competitorName } from '@/editions/config';
import { uploadFirstDisplayData } from '@/storage/display/uploadDisplayData';
import { uploadDisplayCompetitor, uploadLastDisplayCompetitor } from '@/storage/otherBrands/sends';
import { getPhotoUploadByType } from '@/storage/photos/photoReads';
import { uploadAllDataPhoto } from '@/storage/send/photoFiles';
import type { ReportVisit } from '@/storage/send/sendReport';
import { type Facts, photoTypeOf } from './checks';

/** The callbacks that tell the user the result of one part. After an acceptance its photo files are sent. */
const told = (part: string, photos: PhotoInfo[]) =>
  [
    (text: string) => {
      alertNotify(`Dữ liệu ${part}: ${text}`);
      return uploadAllDataPhoto(photos);
    },
    (text: string) => alertError(`Dữ liệu ${part}: ${text}`),
  ] as const;

/**
 * Sends the own brand's part, then that of the others, even if the first one failed. The report counts as sent once
 * both parts are accepted.
 */
export async function sendBoth({ own, others }: Pick<Facts, 'own' | 'others'>, visit: ReportVisit) {
  const photosOf = (isOwn: boolean) =>
    getPhotoUploadByType(visit.reportId ?? 0, visit.shopId ?? 0, visit.workDate ?? 0, photoTypeOf(isOwn, ''));
  const ofOwn = await photosOf(true);
  const ofOthers = await photosOf(false);
  const hasOwn = await uploadFirstDisplayData(own, ofOwn, visit, ...told(_competitorName, ofOwn));
  const uploadOthers = hasOwn ? uploadLastDisplayCompetitor : uploadDisplayCompetitor;
  await uploadOthers(others, ofOthers, visit, ...told('đối thủ', ofOthers));
}
