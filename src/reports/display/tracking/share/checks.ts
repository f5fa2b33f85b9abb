import type { AmountRule } from '@/components/number/rules';
import { agrees, type Check, type Checks, online, type Place } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import type { ItemOfVisit } from '@/storage/tracking/items';
import { idsOf } from '@/storage/visitRows/ids';
import { has } from '../../../kit/rules/rows';
import { type Facts, isEntered } from '../checks';
import { isTotal } from '../settings';

export interface ShareSettings {
  /** The ids of the trackings in the two forms, and the titles of the forms. */
  DisplayShare?: string;
  InstoreShare?: string;
  title1?: string;
  title2?: string;
}

const noWayBack = 'Bạn có muốn gửi báo cáo không ? (Sau khi gửi dữ liệu sẽ không thể điều chỉnh)';

const refused = (text: string) => ({ text, title: 'Lỗi' });
const price: AmountRule = {
  min: 10_000,
  step: 1000,
  texts: { low: refused('Nhập giá không được nhỏ 10.000'), odd: refused('Nhập giá không được lẻ!') },
};

/** The rules for the numbers of an item. There are none unless the brand has a total in the item's category. */
export function rulesOf(row: ItemOfVisit, rows: readonly ItemOfVisit[]) {
  const group = rows.filter(
    ({ competitorId, categoryId }) => competitorId === row.competitorId && categoryId === row.categoryId,
  );
  if (!group.some(isTotal)) return {};
  if (!isTotal(row)) return { price };
  const min = group.reduce((sum, one) => sum + (isTotal(one) ? 0 : Number(one.display)), 0);
  const low = refused('Tổng số lượng không thể nhỏ hơn số lượng thành phần');
  return { price, display: { min, texts: { low } } };
}

/** The index of the form that an item belongs to. */
export const formOf =
  ({ InstoreShare }: ShareSettings) =>
  ({ row }: Place) =>
    idsOf(InstoreShare).includes(Number((row as ItemOfVisit | undefined)?.trackingId)) ? 1 : 0;

/** What is tested before both forms are sent. */
export function checksOf({ DisplayShare, InstoreShare, title1 = 'Display Share', title2 }: ShareSettings) {
  const forms = [DisplayShare, InstoreShare].map(idsOf);
  const inStore = title2 ?? 'Instore share';
  /** Refuses the first wrong row of a form. */
  const none =
    (form: number, isWrong: (row: ItemOfVisit) => boolean, say: (row: ItemOfVisit) => string): Check<Facts> =>
    ({ rows }) => {
      const row = rows.find((one) => forms[form]?.includes(Number(one.trackingId)) && isWrong(one));
      return row && { text: say(row), by: 'toast', at: { row, field: 'display' } };
    };
  const isEmpty = (row: ItemOfVisit) => !isEntered(row);
  const unfinished = (title: string) => () => `Bạn chưa hoàn thành báo cáo ${title}, vui lòng nhập tất cả thông tin!`;
  const checks: Checks<Facts> = [
    ({ rows }) =>
      rows.every(isEmpty) && {
        text: `Bạn chưa làm cả 2 báo cáo ${title1} và báo cáo ${title2 ?? 'Instore Share'}`,
        by: 'toast',
      },
    none(
      1,
      (row) => has(row.price) && !has(row.display),
      (row) => phrase`Báo cáo ${inStore} loại : ${row.category_viVN} bạn nhập giá nhưng không nhập số lượng!`,
    ),
    none(0, isEmpty, unfinished(title1)),
    none(1, isEmpty, unfinished(inStore)),
    agrees('Xác nhận', noWayBack, 'Đồng ý'),
    online('toast'),
  ];
  return checks;
}
