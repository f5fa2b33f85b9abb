import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import { today } from '@/core/format/dates';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { NotedPhotos } from '../report/NotedPhotos';
import { NoteField, shortestNote } from '../report/NoteField';
import { useNote } from '../report/useNote';
import { mayGoOnline, usePhotoReport } from '../report/usePhotoReport';
import { viewPhotos } from '../viewer/viewPhotos';

/** A photo report in which each photo has a text. */
export function PhotoTag({ navigation }: ScreenProps) {
  const { menu, visit, photos = [], take, remove, send, busy } = usePhotoReport();
  const { text = '', write, end } = useNote({ ...visit, reportId: menu.id });
  const newest = photos.toReversed();
  const isToday = visit.workDate === today();
  const isLocked = newest.length > 0 && (!isToday || newest.every(({ dataUpload }) => dataUpload === 1));

  const shoot = () => {
    if (text.length < shortestNote) {
      return ToastError('Bạn chưa nhập nội dung hoặc nội dung quá ngắn (tối thiểu 5 kí tự)');
    }
    return take({ photoType: String(visit.workId), photoDesc: text }, () => end(text));
  };
  const mayGo = (taken: PhotoInfo[]) => {
    if (!taken.length) ToastError('Chưa có dữ liệu báo cáo');
    return taken.length > 0 && mayGoOnline();
  };
  return (
    <Page>
      <HeaderCustom
        title={menu.menuNameVN || 'Chụp hình'}
        leftFunc={() => navigation.goBack()}
        iconRight="cloud-upload-alt"
        rightFunc={!isLocked && (() => send({ mayGo, tell: 'dialog' }))}
        busy={busy}
      />
      {!isLocked && isToday && <NoteField text={text} maxLength={200} onChange={write} onShoot={shoot} />}
      <NotedPhotos
        photos={newest}
        isLocked={() => isLocked}
        onDelete={(photo) => remove([photo])}
        onOpen={(photo) => void viewPhotos(newest, newest.indexOf(photo))}
      />
    </Page>
  );
}
