import { refusalOf } from '@/components/number/rules';
import { firstStop } from '@/core/checks/checks';
import type { PricedProduct } from '@/storage/prices/promotionPrices';
import { ruleOf, rules } from './rules';

const row = (values: Partial<PricedProduct>) =>
  ({
    retailPrice: null,
    discountPrice: null,
    promotionType: 0,
    giftName: null,
    categoryName: 'Tivi',
    productName: 'P1',
    ...values,
  }) as PricedProduct;

test.each<[told: string | undefined, values: Partial<PricedProduct>]>([
  [undefined, {}],
  [undefined, { retailPrice: 10_000, discountPrice: 10_000, promotionType: 1 }],
  [undefined, { retailPrice: 20_000, promotionType: 2, giftName: 'Loa 1' }],
  // A listed price without a promotion price is only checked when its field is left.
  [undefined, { retailPrice: 9000, promotionType: 2, giftName: 'Loa 1' }],
  ['Vui lòng nhập giá đúng định dạng.', { retailPrice: 20_500, discountPrice: 10_000, promotionType: 1 }],
  ['Bạn đã nhập Niêm yết nhưng chưa nhập Khuyến mãi.', { retailPrice: 20_000, promotionType: 1 }],
  ['Bạn đã nhập Khuyến mãi nhưng chưa nhập Niêm yết.', { discountPrice: 20_000, promotionType: 1 }],
  ['Nhập giá niêm yết phải lớn hơn giá Khuyến mãi!.', { retailPrice: 10_000, discountPrice: 20_000 }],
  ['Bạn chưa chọn loại khuyến mãi!.', { retailPrice: 20_000 }],
  ['Bạn đã chọn loại khuyến mãi nhưng chưa nhập giá!.', { promotionType: 2 }],
  ['Tên quà tặng quá ngắn, tối thiểu 5 kí tự!.', { retailPrice: 20_000, promotionType: 2, giftName: 'Loa' }],
  ['Bạn chọn tặng quà nhưng chưa nhập tên quà tặng!.', { retailPrice: 20_000, promotionType: 2, giftName: '' }],
])('the refusal "%s" of %j', async (told, values) => {
  const stop = await firstStop(rules, { rows: [row({}), row(values)], hasCategories: true });
  expect(stop?.text).toBe(told && `${told} - Ngành hàng : Tivi\n- Sản phẩm: P1`);
});

test.each<
  [told: string | undefined, price: 'retailPrice' | 'discountPrice', listed: number | null, lower: number | null]
>([
  [undefined, 'retailPrice', null, 20_000],
  [undefined, 'retailPrice', 20_000, 20_000],
  ['Nhập giá không được nhỏ 10.000!', 'retailPrice', 9000, 20_000],
  ['Nhập giá không được lẻ!', 'discountPrice', 10_000, 12_500],
  ['Nhập giá niêm yết phải lớn hơn giá Khuyến mãi!', 'retailPrice', 10_000, 20_000],
  ['Nhập giá Khuyến mãi không được lớn hơn giá niêm yết!', 'discountPrice', 10_000, 20_000],
])('the refusal "%s" of the %s, with the prices %p and %p', (told, price, retailPrice, discountPrice) => {
  const prices = row({ retailPrice, discountPrice });
  expect(refusalOf(prices[price], ruleOf(prices, price))?.text).toBe(told);
});
