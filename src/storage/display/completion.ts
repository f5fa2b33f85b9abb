import type { PhotoInfo } from '@/core/state/types';
import { _competitorName } from '@/editions/config';
import { displayPhotoType } from './photoType';

// What the displays of a store still lack on a day.

type Photos = readonly Pick<PhotoInfo, 'photoType'>[];

const ownDisplay = displayPhotoType(_competitorName, '');
const needed = 4;

/** What the user reads while the own brand lacks photos, whichever report took them. */
export function missingOwnPhotos(photos: Photos): string {
  const count = photos.filter(({ photoType }) => photoType?.startsWith(ownDisplay) && photoType !== ownDisplay).length;
  return count < needed ? `Vui lòng chụp đầy đủ hình ảnh của ${_competitorName} (${count}/${needed})` : '';
}
