/*
 * Runs the list from `checksOf` over two products of two categories. The first table pins the
 * message that stops a send, or that nothing does; the second pins the wording of the last
 * question. Dialogs and the history of the store are mocked, so a case depends on its settings and
 * facts.
 */
import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { getDataHistoryDisplayByShop } from '@/storage/display/history';
import type { DisplayedProduct } from '@/storage/display/products';
import type { DisplayFacts } from '../frame/checks';
import { checksOf } from './checks';
import type { RuleSettings } from './settings';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/display/history');
// The user always agrees, so a case that reaches the last question is not stopped by it.
jest.mocked(confirm).mockResolvedValue(true);
// Product 1 had 2 on display before and product 2 had 3. Whether a quantity in the tables counts
// as new depends on these numbers.
jest.mocked(getDataHistoryDisplayByShop).mockResolvedValue([
  { productId: 1, hDisplay: 2 },
  { productId: 2, hDisplay: 3 },
] as Awaited<ReturnType<typeof getDataHistoryDisplayByShop>>);

const tivi = { productId: 1, productName: 'T1', categoryId: 1, categoryName: 'Tivi', displayRef: 'TV' };
const fridge = { productId: 2, productName: 'L1', categoryId: 2, categoryName: 'Tủ lạnh', displayRef: 'TL' };

type Values = Partial<DisplayedProduct>;
/**
 * `taken` holds photo types separated by spaces: "K_TL" is one photo whose type contains the key
 * TL of the second category. The cast passes through `object` because the facts are only partly
 * filled.
 */
const factsOf = (first: Values, second: Values = {}, taken = '') =>
  ({
    products: [
      { ...tivi, ...first },
      { ...fridge, ...second },
    ],
    photos: taken.split(' ').map((photoType) => ({ photoType })),
    rows: [],
    visit: { shopId: 1 },
  }) as object as DisplayFacts;

/**
 * The order matters, since cases pick the quantity as index 0 and the price as index 1.
 */
const listInput = [
  { id: 1, name: 'Trưng bày', displayType: 'quanity', min: 1 },
  { id: 2, name: 'Giá', displayType: 'price', isRequired: 1 },
];
const listNote = [{ name: 'lý do', noteType: 'productComment', isRequired: 1, subCode: 2 }];
const notes = { listInput: listInput.slice(0, 1), listNote, isNoteBySKU: 1 };
/**
 * Only the group K has "Quầy kệ" in its name, so the shelves need its 2 photos and the 5 of group
 * F are not asked for. The category TV has no groups here.
 */
const shelves = {
  isNeedShelve: 1,
  ImageByList: {
    TL: [
      { code: 'F', nameVN: 'Mặt tiền', numberIMG: 5 },
      { code: 'K', nameVN: 'Quầy kệ', numberIMG: 2 },
    ],
  },
};
const perCategory = { isConstraint: 1, isTakeByCate: 1, imageByCate: 1, image: 1 };
const empty = 'Hoàn thành báo cáo trước khi gửi dữ liệu lên hệ thống';

// A row without a fourth value expects the report to pass. In the case without shelves, Tivi has a
// count of 0, which is a valid number and needs no photos. Tủ lạnh does hold 2 shelves, but
// nothing else is entered for it, so it does not count as filled and its number is still asked
// for.
test.each<[string, RuleSettings, DisplayFacts, text?: string]>([
  ['an empty report', { listInput }, factsOf({}), empty],
  ['an empty report that may be', { listInput, isDisplayBlank: 1 }, factsOf({})],
  ['a switch that counts only as a number', { listInput, isDisplayBlank: '1' }, factsOf({}), empty],
  ['a price alone', { listInput }, factsOf({ price: 2000 }), empty],
  ['the usual numbers', {}, factsOf({ quanity: 5, price: 500 })],
  ['a missing number', { listInput }, factsOf({ quanity: 5 }), 'Chưa nhập Giá sản phẩm T1 - Tivi'],
  ['a low number', { listInput }, factsOf({ quanity: 5, price: 5 }), 'Sai định dạng Giá sản phẩm T1 - Tivi'],
  ['a missing note', { ...notes, isCheckNote: 1 }, factsOf({ quanity: 1 }), 'Chưa nhập lý do T1 ngành hàng Tivi'],
  ['notes that are not tested', notes, factsOf({ quanity: 1 })],
  [
    'a gap in a product without entries',
    { listInput: [{ ...listInput[1], isRequired: 0 }, listInput[0]], listNote, isNoteBySKU: 1, isConstraintEmpty: 1 },
    factsOf({ quanity: 1, price: 2000 }),
    'Chưa nhập lý do L1 ngành hàng Tủ lạnh',
  ],
  [
    'a category without shelves',
    shelves,
    factsOf({ quanity: 1, quantityShelves: 0 }, { quantityShelves: 2 }),
    'Bạn chưa nhập quầy kệ ngành hàng : Tủ lạnh !!',
  ],
  [
    'shelves without photos',
    shelves,
    factsOf({ quanity: 1, quantityShelves: 0 }, { quanity: 1, quantityShelves: 2 }, 'K_TL'),
    'Tủ lạnh: Vui lòng chụp tối thiểu 2 tấm hình cho Quầy kệ!!',
  ],
  [
    'a new display without photos',
    { imageByCate: 1, isCheckByProduct: 1, numPhotoByProduct: 2 },
    factsOf({ quanity: 3 }, { quanity: 3 }, 'TV'),
    'Vui lòng chụp tối đa 2 tấm hình cho Tivi. (1/2)',
  ],
  [
    'a category without photos',
    perCategory,
    factsOf({ quanity: 1 }, {}, 'TV'),
    'Vui lòng chụp 1 tấm hình cho Tủ lạnh. (0/1)',
  ],
  ['a category without a display', { ...perCategory, isCheckByDisplay: 1 }, factsOf({ quanity: 1 }, {}, 'TV')],
])('before a send: %s', async (_, settings, facts, ...[text]) => {
  // The text is taken as a rest parameter to keep the function's length at 3. With a fourth plain
  // parameter, Jest would pass its `done` callback to the rows that have no text.
  expect((await firstStop(checksOf(settings), facts))?.text).toBe(text);
});

test.each<[RuleSettings, Values, Values, least?: number]>([
  [{ isCheckByProduct: 1, numCheckProduct: 0 }, { quanity: 3 }, {}, 3],
  [{ numCheckProduct: null }, {}, { quanity: 3 }],
  [{ numCheckProduct: 4 }, { quanity: 3 }, { quanity: 4 }, 4],
  [{}, { quanity: 9 }, {}],
])('the last question mentions new displays if %j says so', async (settings, first, second, ...[least]) => {
  // Drops the calls of earlier cases but keeps the agreed answer. Otherwise a question from an
  // earlier row could satisfy the expectation below.
  jest.mocked(confirm).mockClear();
  // Each row has one product with a quantity, because an empty report would stop before the
  // question.
  await firstStop(checksOf(settings), factsOf(first, second));
  // In the first row `numCheckProduct` is 0, so `leastNew` falls back to 3. In the third it is 4,
  // which the second product reaches with 4 against 3 in the history.
  const text = least
    ? `Sản phẩm trưng bày mới nhập có số lượng >= ${least}, bạn có chắc chắn muốn gửi không?`
    : 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?';
  expect(confirm).toHaveBeenCalledWith('Chú ý', text, 'Ok', 'Huỷ');
});
