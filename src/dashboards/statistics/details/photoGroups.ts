import { groupedBy } from '@/core/format/lists';
import { listIn } from '@/core/format/read';

/** A photo that proves a figure. */
export interface DashboardPhoto {
  photoPath?: string | null;
  photoNote?: string | null;
  photoType?: string | null;
  /** Photos of one promotion share it. */
  guiid?: string | null;
  /** As YYYYMMDD. */
  photoDate?: number | null;
}

export interface DashboardPhotoGroup {
  title: string;
  photos: DashboardPhoto[];
}

/** Rows without a picture are none. */
export const photosIn = (dataPhoto: unknown) =>
  (listIn<DashboardPhoto>(dataPhoto) ?? []).filter(({ photoPath }) => photoPath);

/** A group for each value of a field, in the order in which they first come; its first photo names it. */
export const groupDashboardPhotos = (
  photos: readonly DashboardPhoto[],
  field: keyof DashboardPhoto,
  titleOf: (first: DashboardPhoto) => string | null | undefined,
): DashboardPhotoGroup[] =>
  [...groupedBy(photos, field).values()].map((group) => ({
    title: (group[0] && titleOf(group[0])) ?? '',
    photos: group,
  }));
