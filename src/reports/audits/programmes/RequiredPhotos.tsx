import { phrase } from '@/core/format/text';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { PhotoGroups } from '../../kit/photoGroups/PhotoGroups';
import type { Audit } from './useAudit';

interface Props {
  audit: Audit;
  isOpen: boolean;
}

/** The kinds of photos that a programme requires. */
export function RequiredPhotos({ audit, isOpen }: Props) {
  const report = usePhotoReport();
  const groups = audit.kinds.map((group) => ({
    group,
    photoType: group.code,
    photoDesc: phrase`${audit.programme.name}_${group.code.slice(`${audit.programme.id}_`.length)}`,
    photos: report.photos?.filter(({ photoType }) => photoType === group.code) ?? [],
  }));
  return <PhotoGroups report={report} groups={groups} isSent={audit.report.isSent} isOpen={isOpen} />;
}
