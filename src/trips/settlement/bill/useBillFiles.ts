import { confirm, MessageInfo } from '@/core/overlay/dialogs';
import type { PhotoInfo } from '@/core/state/types';
import type { PhotoSource } from '@/photos/ownPhotos';
import { useEntryPhotos } from '@/photos/useEntryPhotos';
import { usePhotos } from '@/photos/usePhotos';
import { pickPdfs } from '@/platform/documents';
import type { PickedPdf } from '@/platform/documents/types';
import { files as phoneFiles } from '@/platform/files';
import type { Draft } from '@/storage/drafts/useDraft';
import { ownPath } from '@/storage/photos/address';
import { withSlashes } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { sendPdfs } from '@/storage/send/documents';
import { PostFile } from '@/storage/send/photoFiles';
import { checkLinkInvoice } from '@/storage/trips/trips';
import { type BillFileEntry, fileTypes, type TripCostRecord } from '../bills';
import type { BillEntry } from './entry';
import { filesOf, isLink, waits } from './files';
import type { BillPlan } from './useBill';

interface Plan extends Pick<BillPlan, 'document' | 'tab' | 'run'> {
  saved: TripCostRecord;
  entry: BillEntry | undefined;
  draft: Draft<BillEntry>;
}

const reportId = 79;

/** The user keeps a copy of each photographed bill in the phone's gallery. */
const shot = { cameraType: 'back', quality: 1, saveToPhotos: true } as const;

const withSize = async (photo: PhotoInfo) => ({
  ...photo,
  size: await phoneFiles.size(ownPath(photo.photoPath) ?? '').catch(() => 0),
});

const noPdfs = (error: unknown): PickedPdf[] => {
  console.log(`documents: ${error}`);
  return [];
};

const notFetched =
  'Đường dẫn được gửi sai hoặc không hỗ trợ tải xuống. Bạn vui lòng tải về máy và gửi chứng từ bằng tệp tin. Xin cảm ơn!';

/** The files of a bill. PDFs and links are sent at once, photos may be sent later. */
export function useBillFiles({ document, tab, run, saved, entry, draft }: Plan) {
  const { detail, month } = document;
  const photoType = `BILL_FILE_${detail.workingScheduleId}_${detail.detailId}_${tab.ref_Name}`;
  const taken = useEntryPhotos({ photoType, draft }, { reportId, ...withSlashes, pickedAs: withSlashes });
  /** Photos whose files are unsent, including those of earlier sends. */
  const [waiting = []] = usePhotos(photosOf, { reportId, photoType, unsent: 'file' });

  const add = (files: BillFileEntry[]) => {
    const { added = [], removed = [] } = draft.now() ?? {};
    const isBack = (link: string) => files.some((file) => file.link === link);
    return draft.write({ added: [...added, ...files], removed: removed.filter((link) => !isBack(link)) });
  };

  return {
    list: entry ? filesOf(saved, entry, taken.photos) : [],
    now: async () => filesOf(saved, draft.now() as BillEntry, await Promise.all((await taken.all()).map(withSize))),
    waits: (file: BillFileEntry) => waits(file, waiting),

    async addPdfs() {
      const picked = await pickPdfs().catch(noPdfs);
      if (!picked.length) return;
      await run(async () => {
        const sent = await sendPdfs(picked, month, 'invoice');
        await add(sent.map(({ filePath, ...pdf }) => ({ type: fileTypes.pdf, link: filePath, ...pdf })));
      });
    },

    addPhotos: (source: PhotoSource) =>
      run(async () => {
        if (source === 'camera') return taken.add(source, { options: shot });
        await taken.add(source, { options: { quality: 1, selectionLimit: 10 } });
        await PostFile();
      }),

    /** `done` is called when the server has downloaded the file behind the link. */
    addLink: (url: string, done: () => void) =>
      run(async () => {
        if (!url) return MessageInfo('Bạn chưa nhập đường dẫn!');
        if (!isLink(url)) return MessageInfo('Sai định dạng đường dẫn!');
        const { isAccepted, isLost, text } = await checkLinkInvoice(url, month.year, month.month);
        // Without the path on the server, the bill would have no file to show.
        if (!isAccepted || !text) return MessageInfo(isLost ? text : notFetched);
        await add([{ type: fileTypes.link, link: text, name: url, url }]);
        done();
      }),

    /** Returns whether the files were removed. */
    async remove(files: readonly BillFileEntry[]): Promise<boolean> {
      if (!files.length) MessageInfo('Bạn chưa chọn tệp tin cần xoá bỏ!');
      const question = 'Bạn chắc chắn muốn xoá tệp tin chứng từ?';
      if (!files.length || !(await confirm('Xác nhận', question, 'Đồng ý', 'Huỷ'))) return false;
      const { removed = [] } = draft.now() ?? {};
      return draft.write({ removed: [...removed, ...files.map(({ link }) => link)] });
    },
  };
}
