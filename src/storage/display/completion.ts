import type { PhotoInfo } from '@/core/state/types';
import { _competitorName } from '@/editions/config';
import { displayPhotoType } from './photoType';

// What the displays of a store still lack on a day.

type Photos = readonly Pick<PhotoInfo, 'photoType'>[];

const ownDisplay = displayPhotoType(_competitorName, '');
const needed = 4;

/** The message that the own brand has too few photos, or "" if it has enough. Photos of all reports count. */
export function missingOwnPhotos(photos: Photos): string {
  const count = photos.filter(({ photoType }) => photoType?.startsWith(ownDisplay) && photoType !== ownDisplay).length;
  return count < needed ? `Vui lòng chụp đầy đủ hình ảnh của ${_competitorName} (${count}/${needed})` : '';
}
