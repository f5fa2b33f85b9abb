import { useAppState } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { type GroupSource, groupsOf, photoSettings, typeOf } from '@/photos/report/groups';
import { photosWith } from '@/photos/report/minimums';
import { usePhotoReport } from '@/photos/report/usePhotoReport';

export interface GroupParams {
  /** The state of the report to which the photos belong. 1: sent or locked. Sent photos alone do not close it. */
  Status?: number | null;
  /** The groups. Default: those of the current report's settings. */
  dataImageList?: GroupSource;
  /** The key of a category, which is a part of its photos' types. */
  keyPhoto?: string;
  /** The groups are a plain list although there is a category. */
  isTakeInOther?: boolean;
  /** The report to which the photos belong. Default: the current one. */
  kpiData?: Partial<MenuItem>;
}

/** The groups of a report with their photos. */
export function useGroups({ Status, dataImageList, keyPhoto, isTakeInOther, kpiData }: GroupParams) {
  const { ImageByList, isDrawInfo } = photoSettings(useAppState((state) => state.kpiinfo));
  const report = usePhotoReport(kpiData);
  const { photos } = report;
  const groups = groupsOf(dataImageList ?? ImageByList, isTakeInOther ? undefined : keyPhoto).map((group) => {
    const photoType = typeOf(group, keyPhoto);
    return { group, photoType, photos: photosWith(photos ?? [], photoType) };
  });
  return { report, groups, isDrawInfo, isSent: Status === 1, isOpen: !Status };
}

export type Groups = ReturnType<typeof useGroups>;
