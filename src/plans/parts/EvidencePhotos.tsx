import { FormGroup } from '@/components/form/FormGroup';
import { FaultPlace, useFault } from '@/components/form/fault';
import { runChecks } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { useEvidence } from '@/photos/evidence/useEvidence';
import { deletePhotosOfReport, type PhotoSource } from '@/photos/ownPhotos';
import { newPhoto } from '@/storage/photos/newPhoto';
import { byDialog, commonUpload } from '@/storage/send/sendReport';
import { UploadController } from '@/storage/send/UploadController';
import { PhotoCards } from './PhotoCards';

interface Props {
  /** 0 if the photos belong to no store. */
  shopId: number;
  shopCode?: string | null;
  /** YYYYMMDD */
  day: number;
  reportId: number;
  /** What the photos show. It is required before a photo is taken, and saved with it. */
  note?: { text: string; onChange: (text: string) => void };
  /** Asked before the photos are sent. */
  question?: string;
}

const needed: Record<PhotoSource, string> = {
  camera: 'Vui lòng nhập ghi chú trước khi chụp hình',
  library: 'Vui lòng nhập ghi chú trước khi chọn hình ảnh',
};

/** Takes, shows and sends the photos that prove the reasons given for a day. */
export function EvidencePhotos({ shopId, shopCode, day, reportId, note, question }: Props) {
  const [fault, showPlace] = useFault();
  const { photos, take } = useEvidence({
    filter: { shopId, photoDate: day, reportId },
    newPhoto: () =>
      newPhoto({ shop: { shopId, shopCode }, day, reportId, photoType: 'ISSUE_FILE', photoDesc: note?.text ?? null }),
  });
  const takeNoted = async (source: PhotoSource) => {
    const hasNote = () => !!note && !note.text && { text: needed[source], title: 'Chú ý', at: { field: 'note' } };
    if (await runChecks([hasNote], undefined, { showPlace })) await take(source);
  };
  const send = async () => {
    if (question && !(await confirm('Thông báo', question))) return;
    await UploadController.DataPhoto({ shopId, workDate: day, reportId }, { ...commonUpload, told: byDialog });
  };
  return (
    <FaultPlace value={fault}>
      <PhotoCards photos={photos} onTake={takeNoted} onRemove={(photo) => deletePhotosOfReport([photo])} onSend={send}>
        {note && (
          <FormGroup
            editable
            multiline
            name="note"
            iconName="comment"
            placeholder="Ghi chú"
            value={note.text}
            handleChangeForm={note.onChange}
          />
        )}
      </PhotoCards>
    </FaultPlace>
  );
}
