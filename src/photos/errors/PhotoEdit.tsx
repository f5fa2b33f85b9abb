import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { mayChange } from '../mayChange';
import { NotedPhotos } from '../report/NotedPhotos';
import { NoteField } from '../report/NoteField';
import { useNote } from '../report/useNote';
import { mayGoOnline, usePhotoReport } from '../report/usePhotoReport';
import { showOnTop } from '../viewer/showOnTop';
import { viewPhotos } from '../viewer/viewPhotos';
import { faultOfNote, faultOfPhotos, isMarked } from './faults';
import { ImageReviewEdit } from './ImageReviewEdit';

/** Faults found in a store: each is described, photographed and marked on its photo. */
export function PhotoEdit({ navigation }: ScreenProps) {
  const { menu, visit, photos = [], take, remove, send, busy } = usePhotoReport();
  const { text, write, end } = useNote({ ...visit, reportId: menu.id });

  const shoot = () => {
    const fault = faultOfNote(text);
    if (fault) return ToastError(fault);
    // Without a guid until the fault is marked.
    const photo = { photoType: String(visit.workId), photoDesc: text, guid: '' };
    return take(photo, () => end(text));
  };
  const open = (photo: PhotoInfo) => {
    if (isMarked(photo)) return void viewPhotos([photo]);
    if (mayChange([photo])) void showOnTop((close) => <ImageReviewEdit itemPhoto={photo} onClose={close} />);
  };
  const mayGo = (taken: PhotoInfo[]) => {
    const fault = faultOfPhotos(taken);
    if (fault) ToastError(fault);
    return !fault && mayGoOnline();
  };
  return (
    <Page>
      <HeaderCustom
        title={menu.menuNameVN || 'Chụp hình'}
        leftFunc={() => navigation.goBack()}
        iconRight="cloud-upload-alt"
        rightFunc={() => send({ mayGo, tell: 'dialog' })}
        busy={busy}
      />
      <NoteField text={text ?? ''} onChange={write} onShoot={shoot} />
      <NotedPhotos
        photos={photos.toReversed()}
        isLocked={({ dataUpload }) => dataUpload === 1}
        onDelete={(photo) => remove([photo])}
        onOpen={open}
        hintOf={(photo) => !isMarked(photo) && 'Bấm vào hình để vẽ'}
      />
    </Page>
  );
}
