import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { EvidenceStrip } from '@/photos/evidence/EvidenceStrip';
import { useEvidence } from '@/photos/evidence/useEvidence';
import { newPhoto } from '@/storage/photos/newPhoto';
import { getPhotoRawReport } from '@/storage/rawReports/rawReports';
import type { ReportVisit } from '@/storage/send/sendReport';

interface Props {
  visit: ReportVisit;
  isOpen: boolean;
  photoType: string;
  /** Shows only photos of exactly this type. Default: also those whose type contains it. */
  isExact?: boolean;
  /** Photos can't be chosen from the library. */
  byCamera?: boolean;
}

/**
 * The photos of one type in a report. If the phone has none, shows those that the server had when the report was
 * loaded.
 */
export function ReportPhotos({ visit, isOpen, photoType, isExact, byCamera }: Props) {
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const { shopId, workDate, reportId } = visit;
  const type = isExact ? { photoType } : { typeContains: photoType };
  const evidence = useEvidence({
    filter: { shopId, photoDate: workDate, reportId, ...type },
    newPhoto: () => newPhoto({ shop, day: workDate, reportId, photoType }),
  });
  const add = byCamera ? () => void evidence.take('camera') : evidence.add;
  const { data: sent = [] } = useLoaded(() => getPhotoRawReport({ shopId, reportId }, workDate), isOpen);
  const isMeant = (one: { photoType: string | null }) =>
    isExact ? one.photoType === photoType : !!one.photoType?.includes(photoType);
  const photos = evidence.photos.length ? evidence.photos : sent.filter(isMeant);
  return (
    <EvidenceStrip
      title={`Hình ảnh (${photos.length})`}
      name={photoType}
      photos={photos}
      columns={4}
      evidence={isOpen ? { ...evidence, add } : undefined}
    />
  );
}
