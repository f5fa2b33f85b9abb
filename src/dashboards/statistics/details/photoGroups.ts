import { groupedBy } from '@/core/format/lists';
import { listIn } from '@/core/format/read';

/** A photo that proves a figure. */
export interface DashboardPhoto {
  photoPath?: string | null;
  photoNote?: string | null;
  photoType?: string | null;
  /** The same for all photos of a promotion. */
  guiid?: string | null;
  /** As YYYYMMDD. */
  photoDate?: number | null;
}

export interface DashboardPhotoGroup {
  title: string;
  photos: DashboardPhoto[];
}

/** The photos in the JSON text. Rows without a path are left out. */
export const photosIn = (dataPhoto: unknown) =>
  (listIn<DashboardPhoto>(dataPhoto) ?? []).filter(({ photoPath }) => photoPath);

/** Groups the photos by a field, in the order in which its values first appear. The first photo names the group. */
export const groupDashboardPhotos = (
  photos: readonly DashboardPhoto[],
  field: keyof DashboardPhoto,
  titleOf: (first: DashboardPhoto) => string | null | undefined,
): DashboardPhotoGroup[] =>
  [...groupedBy(photos, field).values()].map((group) => ({
    title: (group[0] && titleOf(group[0])) ?? '',
    photos: group,
  }));
