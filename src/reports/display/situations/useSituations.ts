import type { RecordFacts } from '@/components/record/useRecordForm';
import type { Checks } from '@/core/checks/checks';
import { ToastSuccess } from '@/core/overlay/toasts';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import {
  getDataDisplaySituation,
  insertDisplaySituation,
  type Situation,
  updateDisplaySituation,
} from '@/storage/display/situations';
import type { ReportVisit } from '@/storage/send/sendReport';
import { useRecords } from '../../kit/records/useRecords';

/** A situation that is being written. A new one has no id yet. */
export type Entry = Partial<Situation>;

export const fields = [
  {
    name: 'issueDisplay',
    label: 'Thông tin / Vấn đề trưng bày',
    placeholder: 'Nhập thông tin',
    missing: 'Bạn chưa nhập thông tin / vấn đề trưng bày',
  },
  {
    name: 'displayItemName',
    label: 'Tên chương trình',
    placeholder: 'Nhập tên chương trình',
    missing: 'Bạn chưa nhập tên chương trình',
  },
  { name: 'note', label: 'Tình trạng', placeholder: 'Nhập tình trạng', missing: 'Bạn chưa nhập tình trạng' },
] as const;

const checks: Checks<RecordFacts<Entry>> = fields.map(
  ({ name, missing }) =>
    ({ entry }) =>
      !entry[name] && { text: missing, at: { field: name } },
);

/** The situations that a visit has noted on the displays, with photos. */
export function useSituations(visit: ReportVisit) {
  const { shopId = null, workId = null, workDate = null } = visit;
  const records = useRecords<Situation, Entry>({
    visit,
    code: 'DISPLAYSITUATION',
    load: () => getDataDisplaySituation(visit),
    id: 'id',
    checks,
    keep: async (entry) => {
      const isKept = entry.id
        ? await updateDisplaySituation(entry)
        : await insertDisplaySituation({ ...entry, shopId, workId, reportDate: workDate, upload: 0 });
      if (isKept) ToastSuccess('Lưu thành công!');
      return isKept;
    },
  });
  const { photos = [], take, remove: removePhotos } = usePhotoReport();
  const ofType = (type: string) => photos.filter(({ photoType }) => photoType === type);
  return {
    ...records,
    photoOf: (photoType: string) => ofType(photoType).at(-1),
    /** Takes a photo, which replaces the earlier one of its type. */
    shoot: (photoType: string, guid: string | null | undefined) => {
      const before = ofType(photoType);
      const photo = { photoType, photoDesc: `Display_${workId}`, guid };
      return take(photo, () => before.length && removePhotos(before));
    },
  };
}

export type Situations = ReturnType<typeof useSituations>;
