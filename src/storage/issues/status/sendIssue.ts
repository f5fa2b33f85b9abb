import { emit } from '@/core/events/events';
import type { ApiReply } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import type { PhotoFilter } from '../../photos/photoFilter';
import { photosOf } from '../../photos/photoReads';
import { asNotice, commonUpload, type ReportVisit, sendReport, type Way } from '../../send/sendReport';

const way: Way<ApiReply> = {
  ...commonUpload,
  endpoint: { ...commonUpload.endpoint, failure: ({ message }) => ({ statusId: 500, messager: message }) },
  told: asNotice,
};

/** Selects the unsent photos of an issue. */
export const photosOfIssue = ({ shopId, reportId, workDate }: ReportVisit, guid: string | undefined): PhotoFilter => ({
  shopId,
  reportId,
  photoDate: workDate,
  guid,
  unsent: 'record',
});

/**
 * Sends an issue with its own photos, but not those of other issues. Returns whether it was accepted. If the server has
 * or may have it, the lists load again.
 */
export async function sendIssue(visit: ReportVisit, guid: string, recordOf: (photos: PhotoInfo[]) => object) {
  const { isAccepted, isLost } = await sendReport(way, visit, async () => {
    const photos = await photosOf(photosOfIssue(visit, guid));
    return { data: recordOf(photos), photos };
  });
  if (isAccepted || isLost) emit('RELOAD_DATA_ISSUE');
  return isAccepted;
}
