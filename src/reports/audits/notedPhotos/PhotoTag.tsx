import { hasNoFault } from '@/core/checks/checks';
import { shortestNote } from '@/core/format/validation';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { UploadController } from '@/storage/send/UploadController';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { NotedPhotos } from './NotedPhotos';
import { PhotoNote } from './PhotoNote';
import { lastChecks, toldByDialog } from './sending';
import { usePhotoNote } from './usePhotoNote';

const checks = [
  hasNoFault((photos: PhotoInfo[]) => (photos.length ? undefined : 'Chưa có dữ liệu báo cáo')),
  ...lastChecks,
];

/** A photo report in which each photo has a text. */
export function PhotoTag({ navigation }: ScreenProps) {
  const { photos, load, take, remove } = usePhotoReport();
  const newest = photos?.toReversed() ?? [];
  const report = useVisitReport({
    isSent: photos && photos.length > 0 && photos.every(({ dataUpload }) => dataUpload === 1),
    read: load,
    checks,
    send: (_, { visit }) => UploadController.DataPhoto(visit, toldByDialog),
  });
  const { text = '', write, end } = usePhotoNote(report.visit);
  const isClosed = report.isClosed;

  const shoot = () => {
    if (text.length < shortestNote) {
      return ToastError('Bạn chưa nhập nội dung hoặc nội dung quá ngắn (tối thiểu 5 kí tự)');
    }
    return take({ photoType: String(report.visit.workId), photoDesc: text }, () => end(text));
  };
  return (
    <ReportPage navigation={navigation} report={report} title={report.menu.menuNameVN || 'Chụp hình'}>
      {!isClosed && <PhotoNote text={text} maxLength={200} onChange={write} onShoot={shoot} />}
      <NotedPhotos
        photos={newest}
        isLocked={() => isClosed}
        onDelete={(photo) => remove([photo])}
        onOpen={(photo) => void viewPhotos(newest, newest.indexOf(photo))}
      />
    </ReportPage>
  );
}
