import { type AmountRule, faultOf } from '@/components/number/rules';
import type { Check, Checks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import type { PricedProduct } from '@/storage/prices/promotionPrices';
import { isShortNote } from '../../kit/rules/entries';
import { eachRow, has, isPositive, someRow } from '../../kit/rules/rows';
import { amount, lastQuestion, nothing } from '../../kit/rules/usual';

/** Kinds of a promotion; 0 is none. */
export const kinds = [
  { id: 1, name: 'Khuyến mãi' },
  { id: 2, name: 'Tặng quà' },
] as const;
const [lowerPrice, gift] = [1, 2];
export const isGift = ({ promotionType }: PricedProduct) => promotionType === gift;

export const shortGift = 'Tên quà tặng quá ngắn, tối thiểu 5 kí tự!';

type Price = 'retailPrice' | 'discountPrice';

const usual: AmountRule = {
  ...amount,
  texts: {
    low: { text: 'Nhập giá không được nhỏ 10.000!', title: 'Lỗi' },
    odd: { text: 'Nhập giá không được lẻ!', title: 'lỗi' },
  },
};
const aboveDiscount = { text: 'Nhập giá niêm yết phải lớn hơn giá Khuyến mãi!', title: 'lỗi' };
const belowListed = { text: 'Nhập giá Khuyến mãi không được lớn hơn giá niêm yết!', title: 'lỗi' };

/** The rule for a price, checked when its field is left. A valid price is also compared with the other one. */
export function ruleOf(row: PricedProduct, price: Price): AmountRule {
  const { retailPrice, discountPrice } = row;
  if (retailPrice === null || discountPrice === null || faultOf(Number(row[price]), amount)) return usual;
  return price === 'retailPrice'
    ? { min: discountPrice, texts: { low: aboveDiscount } }
    : { max: retailPrice, texts: { high: belowListed } };
}

/** What is checked before the prices are sent. */
export interface Facts {
  rows: readonly PricedProduct[];
  /** There are several categories, so a refusal names that of the product. */
  hasCategories: boolean;
}

const isPriced = ({ retailPrice, discountPrice }: PricedProduct) => has(retailPrice) || has(discountPrice);
const areBothThere = ({ retailPrice, discountPrice }: PricedProduct) => has(retailPrice) && has(discountPrice);

const refuse = (field: string, text: string, isWrong: (row: PricedProduct) => boolean): Check<Facts> =>
  eachRow<Facts>((row, { hasCategories }) => {
    const category = hasCategories ? phrase` - Ngành hàng : ${row.categoryName}` : '';
    return (
      isWrong(row) && {
        text: phrase`${text}${category}\n- Sản phẩm: ${row.productName}`,
        title: 'Chú ý',
        by: 'info',
        at: { field },
      }
    );
  });

export const rules: Checks<Facts> = [
  refuse(
    'retailPrice',
    'Vui lòng nhập giá đúng định dạng.',
    (row) =>
      areBothThere(row) && [row.retailPrice, row.discountPrice].some((price) => !!faultOf(Number(price), amount)),
  ),
  refuse(
    'discountPrice',
    'Bạn đã nhập Niêm yết nhưng chưa nhập Khuyến mãi.',
    ({ retailPrice, discountPrice, promotionType }) =>
      isPositive(retailPrice) && promotionType === lowerPrice && !has(discountPrice),
  ),
  refuse(
    'retailPrice',
    'Bạn đã nhập Khuyến mãi nhưng chưa nhập Niêm yết.',
    ({ retailPrice, discountPrice }) => !has(retailPrice) && isPositive(discountPrice),
  ),
  refuse(
    'retailPrice',
    'Nhập giá niêm yết phải lớn hơn giá Khuyến mãi!.',
    (row) => areBothThere(row) && Number(row.retailPrice) < Number(row.discountPrice),
  ),
  refuse('promotionType', 'Bạn chưa chọn loại khuyến mãi!.', (row) => isPriced(row) && !row.promotionType),
  refuse(
    'retailPrice',
    'Bạn đã chọn loại khuyến mãi nhưng chưa nhập giá!.',
    (row) => !isPriced(row) && !!row.promotionType,
  ),
  refuse('giftName', `${shortGift}.`, (row) => isGift(row) && isShortNote(row.giftName ?? '')),
  refuse('giftName', 'Bạn chọn tặng quà nhưng chưa nhập tên quà tặng!.', (row) => isGift(row) && !row.giftName),
];

export const checks: Checks<Facts> = [
  someRow<Facts>(() => true, nothing),
  ...rules,
  someRow<Facts>(({ retailPrice }) => has(retailPrice), nothing),
  ...lastQuestion,
];
