import { phrase } from '@/core/format/text';
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { _competitorName } from '@/editions/config';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { photosOf } from '../photos/photoReads';
import { getMasterlist } from '../queries/masterLists';
import { displayPhotoType } from './photoType';

// What the displays of a store still lack on a day, and whether its sales are sent.

type Visit = Partial<WorkInfo>;
type Photos = readonly Pick<PhotoInfo, 'photoType'>[];

const ownDisplay = displayPhotoType(_competitorName, '');
const needed = 4;

/** What the user reads while the own brand lacks photos, whichever report took them. */
export function missingOwnPhotos(photos: Photos): string {
  const count = photos.filter(({ photoType }) => photoType?.startsWith(ownDisplay) && photoType !== ownDisplay).length;
  return count < needed ? `Vui lòng chụp đầy đủ hình ảnh của ${_competitorName} (${count}/${needed})` : '';
}

export const checkImageDisplay = async ({ shopId, workDate }: Visit) =>
  missingOwnPhotos(await photosOf({ shopId, photoDate: workDate }));

/** The names of the configured groups that lack photos, each with a comma behind it. */
export async function checkImageDravo(shopId: number, photoDate: number): Promise<string> {
  const photos = await photosOf({ shopId, photoDate });
  const groups = await getMasterlist('CAMERA_DISPLAY');
  return groups
    .filter(({ code, numberValue }) => {
      const taken = photos.filter(({ photoType }) => photoType?.startsWith('333') && photoType.slice(4) === code);
      return taken.length < Number(numberValue);
    })
    .map(({ name }) => phrase`${name},`)
    .join('');
}

/** 1: the sales of the visit are sent. */
export async function doneSelloutReport({ workId }: Visit): Promise<number> {
  const [first] = await query<{ upload: number }>(
    'SELECT IFNULL(upload, 0) AS upload FROM sellOut WHERE workId = ? LIMIT 1',
    valuesOf([workId]),
  );
  return first?.upload ?? 0;
}

/** Only sales, of kind 1, are known here. */
export const checkDoneReport = async (visit: Visit, kind: number) =>
  kind === 1 ? doneSelloutReport(visit) : undefined;
