import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { EvidenceStrip } from '@/photos/evidence/EvidenceStrip';
import { useEvidence } from '@/photos/evidence/useEvidence';
import { newPhoto } from '@/storage/photos/newPhoto';
import { getPhotoRawReport } from '@/storage/reports/rawReports';
import type { ReportVisit } from '@/storage/send/sendReport';

interface Props {
  visit: ReportVisit;
  isOpen: boolean;
}

/** The photos of the report; those that another phone has sent while this one has none. */
export function StaffPhotos({ visit, isOpen }: Props) {
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const { shopId, workDate, reportId } = visit;
  const evidence = useEvidence({
    filter: { shopId, photoDate: workDate, reportId },
    newPhoto: () => newPhoto({ shop, day: workDate, reportId, photoType: 'FSM_REPORT' }),
  });
  const { data: sent = [] } = useLoaded(() => getPhotoRawReport({ shopId, reportId }, workDate), isOpen);
  const photos = evidence.photos.length ? evidence.photos : sent;
  return (
    <EvidenceStrip
      title={`Hình ảnh (${photos.length})`}
      photos={photos}
      columns={4}
      // They prove who was there: none comes from the library.
      evidence={isOpen ? { ...evidence, add: () => void evidence.take('camera') } : undefined}
    />
  );
}
