import { type Checks, online } from '@/core/checks/checks';
import type { PhotoInfo } from '@/core/state/types';
import { _competitorName } from '@/editions/config';
import { missingOwnPhotos } from '@/storage/display/completion';
import type { DisplayRow } from '@/storage/display/entries';
import { displayPhotoType } from '@/storage/display/photoType';
import type { OtherBrand } from '@/storage/otherBrands/rows';
import { asksToSend } from '../../kit/rules/usual';

/** What is sent: the own brand's part, then that of the others. */
export interface Facts {
  own: DisplayRow[];
  others: OtherBrand[];
  /** Of the store and the day, whichever report took them. */
  photos: readonly Pick<PhotoInfo, 'photoType'>[];
}

/** Photos of the own brand have its name in their type. All other brands share one type for each category. */
export const photoTypeOf = (isOwn: boolean, category: number | string) =>
  displayPhotoType(isOwn ? _competitorName : 'COMPETITOR', category);

const incomplete = (brand: string) => ({
  text: `Vui lòng làm đẩy đủ báo cáo ${brand} trước khi gửi báo cáo`,
  title: 'Chú ý',
});

export const checks: Checks<Facts> = [
  ({ own }) => !own.length && incomplete(_competitorName),
  ({ photos }) => {
    const text = missingOwnPhotos(photos);
    return !!text && { text, title: 'Chú ý' };
  },
  ({ others }) => !others.length && incomplete('Đối thủ'),
  asksToSend('Gửi báo cáo'),
  online('info'),
];
