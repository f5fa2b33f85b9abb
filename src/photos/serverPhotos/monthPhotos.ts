import type { MonthChoice } from '@/components/calendar/monthChoice';
import { listIn } from '@/core/format/read';
import { configTexts } from '../report/configTexts';

export interface ServerPhoto {
  /** Its index in its group. */
  id: number;
  shopName: string | null;
  shopCode: string;
  photoPath: string;
  /** Shown on the photo. */
  photoDesc: string | null;
}

export interface ServerGroup {
  name: string;
  photos: ServerPhoto[];
}

interface GroupRow {
  GroupName: string;
  /** JSON text of the photos. */
  DataByGroup?: string;
}

/** The photos that the server has of a report in a month. Undefined when the server refuses or cannot be reached. */
export async function monthPhotos(reportId: number | null | undefined, { month, year }: MonthChoice) {
  const texts = await configTexts({ shopId: 0, reportId, month, year });
  return texts && (listIn<GroupRow>(texts.dataView) ?? []).map(groupOf);
}

type PhotoRow = Omit<ServerPhoto, 'id' | 'photoDesc'> & { imageTitle?: string | null };

const groupOf = ({ GroupName, DataByGroup }: GroupRow): ServerGroup => ({
  name: GroupName,
  photos: (listIn<PhotoRow>(DataByGroup) ?? []).map((photo, id) => ({
    ...photo,
    id,
    photoDesc: photo.imageTitle ?? null,
  })),
});
