import { agrees, type Checks, online } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { PhotoInfo } from '@/core/state/types';
import type { Count } from '@/photos/report/minimums';
import type { ItemOfVisit } from '@/storage/tracking/items';
import { enoughPhotos, photosBySettings, withNumbers } from '../../kit/rules/photos';
import { eachRow, has, someRow } from '../../kit/rules/rows';
import { ofOthers, type TrackingSettings } from './settings';

export interface Facts {
  rows: readonly ItemOfVisit[];
  photos: readonly Pick<PhotoInfo, 'photoType' | 'dataUpload'>[];
}

/**
 * Names all groups of a category that lack photos. Without a category, only the first thing that lacks them is named.
 */
const say = (missing: readonly Count[]) => ({
  text: (missing[0]?.category ? missing : missing.slice(0, 1)).map(withNumbers).join(''),
});

const categoriesOf = ({ rows }: Facts) =>
  [...new Set(rows.map(({ category }) => category ?? ''))].map((name) => ({ key: name, name }));

/** An entry has a count, a price or a text. */
export const isEntered = ({ display, price, textValue }: ItemOfVisit) => [display, price, textValue].some(has);

export const noWayBack = 'Bạn có muốn tiếp tục gửi báo cáo không ? (Sau khi gửi dữ liệu sẽ không thể điều chỉnh)';

/** What is tested before a report on trackings is sent. */
export const checksOf = (settings: TrackingSettings): Checks<Facts> => [
  online('toast'),
  someRow<Facts>(isEntered, {
    text: 'Vui lòng nhập dữ liệu đầy đủ trước khi gửi báo cáo lên hệ thống',
  }),
  isOn(settings.isCheckAll) &&
    eachRow<Facts>((row) => {
      const field = isOn(row.isInputText) ? 'textValue' : 'display';
      const category = isOn(settings.isOnlyItem) ? ofOthers : (row.category ?? '');
      return (
        !has(row[field]) && { text: phrase`Vui lòng nhập dữ liệu ${row.competitorName} - ${category}`, at: { field } }
      );
    }),
  enoughPhotos((facts) => photosBySettings(settings, categoriesOf(facts)), say),
  // The categories are checked above. The whole report needs its own number of photos, too.
  Number(settings.image) > 0 && enoughPhotos(() => photosBySettings({ ...settings, isTakeByCate: 0 }), say),
  agrees('Xác nhận', noWayBack, 'Đồng ý'),
];
