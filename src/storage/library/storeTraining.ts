import type { UploadReply } from '@/core/request/reply';
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { query } from '../database';
import { serverPath } from '../photos/address';
import type { PhotoFilter } from '../photos/photoFilter';
import { photosOf } from '../photos/photoReads';
import { getMasterlist } from '../queries/masterLists';
import { uploadAllDataPhoto } from '../send/photoFiles';
import { byToast, type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { workResults } from '../tables';
import { enteredValue } from '../visitRows/entered';
import { noteRows } from '../visitRows/saveValue';

// The training of a store's staff at a visit: how many took part, and photos of it.

/** What a training photo shows. */
export interface TrainingPhotoType {
  id: number | null;
  /** The type of its photos. */
  code: string | null;
  name: string | null;
}

export const everyType = 'Tất cả';

/** The types of training photos. The first one stands for all. */
export const getListImageAudit = async (): Promise<TrainingPhotoType[]> => [
  { id: 0, code: '', name: everyType },
  ...(await getMasterlist('CameraAudit')),
];

/** Only the photos of the training's report, because other reports may have photos of the same types. */
export const trainingPhotos = ({ shopId, workDate, reportId }: ReportVisit, more?: PhotoFilter) =>
  photosOf({ shopId, photoDate: workDate, reportId, ...more });

export const dataPhotoUpload = (visit: ReportVisit) => trainingPhotos(visit, { unsent: 'record' });

/** Saves how many people took part. */
export const updateFSMValue = ({ workId }: Partial<WorkInfo>, fsmValue: number | null) =>
  noteRows(workResults, { workId }, { fsmValue });

const recordOf = (photo: PhotoInfo, { shopId, guiid, reportId }: ReportVisit) => ({
  ShopId: shopId,
  PhotoDate: photo.photoDate,
  PhotoPath: serverPath(photo.photoDate, photo.photoPath),
  PhotoType: photo.photoType,
  PhotoTime: photo.photoFullTime,
  Latitude: photo.latitude,
  Longitude: photo.longitude,
  Accuracy: photo.accuracy,
  Guiid: guiid,
  ReportId: reportId,
});

const upload: Way<UploadReply> = {
  endpoint: {
    method: 'POST',
    address: 'training/uploaddata',
    failure: ({ message }) => ({ status: 0, messeger: `Error: ${message}` }),
  },
  body: (visit, count, photos) => ({
    FSMValue: count,
    dataPhoto: JSON.stringify(photos.map((photo) => recordOf(photo, visit))),
  }),
  told: byToast,
  files: false,
};

/** Sends the count and the records of the new photos, and tells the user the outcome. */
export const UploadDataTraining = (visit: ReportVisit) =>
  sendReport(upload, visit, async () => {
    const [now] = await query<WorkInfo>('SELECT fsmValue FROM workResults WHERE workId = ?', [visit.workId ?? null]);
    return { data: enteredValue(now?.fsmValue) ?? 0 };
  });

/** Starts to send the photo files that the server does not have. */
export const UploadPhotoTraining = async (visit: ReportVisit) =>
  uploadAllDataPhoto(await trainingPhotos(visit, { unsent: 'file' }));
