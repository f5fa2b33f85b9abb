import { hasNoFault } from '@/core/checks/checks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { mayChange } from '@/photos/mayChange';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { showOnTop } from '@/photos/viewer/showOnTop';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { UploadController } from '@/storage/send/UploadController';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { faultOfNote, faultOfPhotos, isMarked } from './faults';
import { ImageReviewEdit } from './ImageReviewEdit';
import { NotedPhotos } from './NotedPhotos';
import { PhotoNote } from './PhotoNote';
import { lastChecks, toldByDialog } from './sending';
import { usePhotoNote } from './usePhotoNote';

/** Faults found in a store: each is described, photographed and marked on its photo. */
export function PhotoEdit({ navigation }: ScreenProps) {
  const { photos = [], load, take, remove } = usePhotoReport();
  const report = useVisitReport({
    closedBy: [],
    isSent: false,
    read: load,
    checks: [hasNoFault(faultOfPhotos), ...lastChecks],
    send: (_, { visit }) => UploadController.DataPhoto(visit, toldByDialog),
  });
  const { text, write, end } = usePhotoNote(report.visit);

  const shoot = () => {
    const fault = faultOfNote(text);
    if (fault) return ToastError(fault);
    // The guid stays empty until the fault is marked on the photo.
    const photo = { photoType: String(report.visit.workId), photoDesc: text, guid: '' };
    return take(photo, () => end(text));
  };
  const open = (photo: PhotoInfo) => {
    if (isMarked(photo)) return void viewPhotos([photo]);
    if (mayChange([photo])) void showOnTop((close) => <ImageReviewEdit itemPhoto={photo} onClose={close} />);
  };
  return (
    <ReportPage navigation={navigation} report={report} title={report.menu.menuNameVN || 'Chụp hình'}>
      <PhotoNote text={text ?? ''} onChange={write} onShoot={shoot} />
      <NotedPhotos
        photos={photos.toReversed()}
        isLocked={({ dataUpload }) => dataUpload === 1}
        onDelete={(photo) => remove([photo])}
        onOpen={open}
        hintOf={(photo) => !isMarked(photo) && 'Bấm vào hình để vẽ'}
      />
    </ReportPage>
  );
}
