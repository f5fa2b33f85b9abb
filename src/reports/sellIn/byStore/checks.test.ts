/*
 * Runs the checks of an order against a table of cases and compares the text of the first refusal.
 * Each case starts from a head with a store and a dealer and changes only what it needs, so one
 * reason decides the outcome.
 */
import { firstStop } from '@/core/checks/checks';
import { checksOf } from './checks';
import { type Line, newOrder, type OrderSettings } from './order';

/**
 * A case can take the store or dealer away by setting it to undefined, as the later spread wins.
 */
const head = { ...newOrder(), store: { id: 5, name: 'Sorami' }, dealer: { id: 1, name: 'Miền Nam' } };
/**
 * Passes all checks, the price included, since 2000 is a multiple of 1000.
 */
const tv = { id: 1, name: 'Tivi', quantityValue: 2, priceValue: 2000, percentValue: null };
const one = { isCheckPrice: 1 };
const several = { isMultiProduct: 1 };
const priced = { isMultiProduct: 1, isCheckPrice: 1 };

/**
 * An undefined refusal means that the order passes. The row objects at the end of a case become
 * the rows to check, and without them there are none.
 */
const cases: [refusal: string | undefined, settings: OrderSettings, order: object, ...rows: Line[]][] = [
  ['Bạn chưa chọn cửa hàng', one, { store: undefined, dealer: undefined }],
  ['Bạn chưa chọn nhà phân phối', several, { dealer: undefined }],
  ['Bạn chưa chọn sản phẩm', several, {}],
  ['Bạn chưa chọn sản phẩm', one, {}, { categoryId: 3, quantityValue: 2 }],
  ['Số lượng phải lớn hơn 0', one, {}, { ...tv, quantityValue: 0 }],
  ['Giá phải lớn hơn 0đ,hoặc bội số tối thiếu 1000đ', one, {}, { ...tv, priceValue: 1500 }],
  [undefined, {}, {}, { ...tv, priceValue: null }],
  [
    'Bạn đã nhập % nhưng chưa nhập số lượng. sản phẩm: Quạt',
    several,
    {},
    { ...tv, quantityValue: 0 },
    { id: 2, name: 'Quạt', percentValue: 2.5 },
  ],
  ['Bạn đã nhập giá nhưng chưa nhập số lượng. sản phẩm: Tivi', several, {}, { ...tv, quantityValue: null }],
  [
    'Giá phải lớn hơn 0đ, hoặc bội số tối thiếu 1000đ. sản phẩm: Quạt',
    priced,
    {},
    tv,
    { ...tv, name: 'Quạt', priceValue: null },
  ],
  [undefined, priced, {}, tv],
];

test.each(cases)('%s', async (refusal, settings, order, ...rows) => {
  expect((await firstStop(checksOf(settings), { ...head, ...order, rows }))?.text).toBe(refusal);
});
