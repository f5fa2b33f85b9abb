/*
 * Runs the whole list of training checks on small made-up reports and compares the text of the
 * first refusal. The helpers build contents, entries and a category through the same functions as
 * the form, so ids, photo types and JSON texts have their real shape. As only the first refusal is
 * seen, the rows of a case must satisfy the checks that come before the one it is about.
 */
import { firstStop } from '@/core/checks/checks';
import { trainingChecks } from './checks';
import { type Facts, photoSettings } from './facts';
import { type Content, type ContentItem, itemsOf, type SubCategory, type TrainingRow, withItem } from './rows';

/**
 * Items get the ids 1, 2, 3 and the names A, B, C unless they bring their own. `ref_Name` equals
 * `ref_Code`, so item 2 of a "CONTENT" has the photo type FSM_REPORT_0_CONTENT_2.
 */
const content = (name: string, ref_Code: string, items?: Partial<ContentItem>[], isRequired = 1): Content => ({
  name,
  ref_Code,
  ref_Name: ref_Code,
  isRequired,
  filterList: items ? JSON.stringify(items.map((item, at) => ({ id: at + 1, itemName: 'ABC'[at], ...item }))) : null,
});
/**
 * Enters the values one after another, each into the item at the same index. `entry(talk, 3)` has
 * no items and ends with `quantityFSM` 3, while `entry(talks, 1, 1)` keeps both values in
 * `filterList` and a null number.
 */
const entry = (of: Content, ...values: (number | null)[]) => {
  const enter = (rows: TrainingRow[], item: ContentItem, at: number) =>
    withItem(rows, of, item, () => ({ itemValue: values[at] }));
  return itemsOf([], of).reduce(enter, [])[0] as TrainingRow;
};
/**
 * Takes at most two sub-categories, as there are two names. `tv({}, led)` has LED without a number
 * and OLED with 2 trainees.
 */
const tv = (...list: Partial<SubCategory>[]): TrainingRow => ({
  id: 5,
  name: 'Tivi',
  listSubCate: JSON.stringify(list.map((one, at) => ({ id: at + 1, name: ['LED', 'OLED'][at], ...one }))),
});
const productList = '[{"id":9}]';

const products = content('Sản phẩm', 'PRODUCT');
const talk = content('Tư vấn', 'CONTENT');
/**
 * B needs two photos of its own, A none.
 */
const talks = content('Tư vấn', 'CONTENT', [{}, { constraintImage: 1, imageLimit: 2 }]);
/**
 * One rule per item: A must have a value, B has a photo limit and C accepts 0 as an answer.
 */
const quiz = content('Đố vui', 'QUIZ', [{ isRequired: 1 }, { imageLimit: 1 }, { isZero: 1 }]);
const gift = content('Quà', 'GIFT');
const optional = (of: Content) => ({ ...of, isRequired: 0 });

/**
 * Parts that are left out mean no contents, no photos and settings that ask for nothing.
 */
interface Case {
  contents?: Content[];
  rows: TrainingRow[];
  photos?: string[];
  settings?: Partial<Facts['settings']>;
}
const stopOf = ({ contents = [], rows, photos = [], settings }: Case) =>
  firstStop(trainingChecks, {
    rows,
    contents,
    photos: photos.map((photoType) => ({ photoType })),
    settings: { ...photoSettings, ...settings },
  });

/**
 * One photo is the minimum for the report and also for each entry with trainees.
 */
const byImage = { isConstrainImage: 1, image: 1 };
const other = content('Khác', 'CONTENT');
const single = content('Một', 'QUIZ', [{ isRequired: 1 }]);
const led = { quantityFSM: 2 };

/**
 * The texts are spelled out here instead of imported, so a change of wording makes the cases fail.
 */
const nothing = 'Bạn chưa điền thông tin cho bất kì nội dung nào!';
const missing = ({ name }: Content) => `Nội dung ${name} chưa nhập thông tin!`;
const uncounted = 'Ngành hàng LED bạn chưa điền số lượng FSM!';
const few = (what: string, taken: number, least: number) =>
  `${what} bạn phải chụp tối thiểu ${least} tấm hình!(${taken}/${least})`;
const empty = (names: string) => `Nội dung ${names} bạn chưa nhập giá trị.`;

// Several cases depend on the order of the checks. Products with a 0 get the text about the
// missing number, because the rules for required contents run before those for all categories.
// `tv(led)` is often there only to provide trainees, without which the very first check would
// refuse. The optional contents reach their rules through their entries: an entry of `other` is
// enough to make the first "CONTENT", `talk`, count as missing. Item photos are matched by
// containment, so FSM_REPORT_0_CONTENT_21 also counts for item 2 and makes it 2 of 2.
test.each<[when: string, refusal: string | undefined, Case]>([
  ['nothing is entered', nothing, { contents: [products], rows: [tv({ quantityFSM: 0 })] }],
  ['there are trainees', undefined, { contents: [products], rows: [tv({}, led)] }],

  ['nobody was trained on products', missing(products), { contents: [products], rows: [entry(talk, 3), tv({})] }],
  ['a number is gone', uncounted, { contents: [products], rows: [tv({ contentTraining: 'x' }, led)] }],
  ['products have 0', uncounted, { contents: [products], rows: [tv({ productList, quantityFSM: 0 }, led)] }],
  ['products have no number, required or not', uncounted, { rows: [tv({ productList }, led)] }],
  ['there is a 0', 'Ngành hàng LED số lượng học viên không được bằng 0!', { rows: [tv({ quantityFSM: 0 }, led)] }],
  [
    'a sub-category has photos of another',
    few('Ngành hàng LED', 0, 1),
    { rows: [tv(led)], photos: ['FSM_REPORT_5_11'], settings: { ...byImage, imageBySubCate: 1 } },
  ],
  ['sub-categories need none', undefined, { rows: [tv(led)], photos: ['FSM_REPORT_5_11'], settings: byImage }],

  ['a content is not opened', missing(talk), { contents: [talk], rows: [tv(led)] }],
  [
    'a content has no photo',
    few('Nội dung Tư vấn', 0, 1),
    { contents: [talk], rows: [entry(talk, 2)], photos: ['FSM_REPORT_5_1'], settings: byImage },
  ],
  [
    'an item has too few photos, whatever the settings',
    few('Nội dung B', 1, 2),
    { contents: [talks], rows: [entry(talks, 1, 1)], photos: ['FSM_REPORT_0_CONTENT_2'] },
  ],
  [
    'its photos have longer types',
    undefined,
    { contents: [talks], rows: [entry(talks, 1, 1)], photos: ['FSM_REPORT_0_CONTENT_2', 'FSM_REPORT_0_CONTENT_21'] },
  ],
  [
    'an item of the first content has 0',
    'Nội dung A không được bằng 0',
    { contents: [optional(talks)], rows: [entry(talks, 0, null), tv(led)] },
  ],
  ['the first content is missing', missing(talk), { contents: [talk, other].map(optional), rows: [entry(other, 1)] }],

  ['another kind is not opened', missing(quiz), { contents: [quiz], rows: [tv(led)] }],
  ['its required item is empty', empty('A'), { contents: [quiz], rows: [entry(quiz, null, 1, 1)] }],
  ['its required item has 0', empty('A'), { contents: [quiz], rows: [entry(quiz, 0, 1, 1)] }],
  ['one value is alone', empty('B/C'), { contents: [quiz], rows: [entry(quiz, 1, null, null)] }],
  ['the second value is a 0 that counts', undefined, { contents: [quiz], rows: [entry(quiz, 1, null, 0)] }],
  ['there is only one to enter', undefined, { contents: [single], rows: [entry(single, 1)] }],
  [
    'its item has no photo',
    few('Nội dung B', 0, 1),
    { contents: [quiz], rows: [entry(quiz, 1, 1, 0)], photos: ['FSM_REPORT_0_QUIZ_1'], settings: byImage },
  ],
  [
    'there are only gifts',
    'Bạn đã nhập nội dung Quà nhưng chưa nhập các nội dung khác!',
    { contents: [gift], rows: [entry(gift, 4), tv({})] },
  ],
  ['there is more than gifts', undefined, { contents: [gift], rows: [entry(gift, 4), tv(led)] }],

  [
    'the report has too few photos',
    'bạn phải chụp tối thiểu 3 tấm hình! (2/3)',
    { rows: [tv(led)], photos: ['a', 'b'], settings: { image: 3 } },
  ],
])('the check of the training report when %s: %s', async (_, refusal, facts) =>
  expect((await stopOf(facts))?.text).toBe(refusal),
);

test('a required item without a number field is answered by choosing rows', async () => {
  const teams = content('Nhóm', 'QUIZ', [{ isRequired: 1, isUseGroup: 1 }]);
  // The text is filled in both times, to show that it does not count as an answer. `tv(led)`
  // supplies the trainees, since this item has no number.
  const chosen = (groupValue: string | null) =>
    withItem([tv(led)], teams, { id: 1 }, () => ({ textValue: 'Đủ', groupValue }));
  // The refusal leads to `groupValue` instead of the number field because the item has
  // `isUseGroup` on. The category is the key of the content's tab.
  expect(await stopOf({ contents: [teams], rows: chosen(null) })).toMatchObject({
    text: empty('A'),
    at: { category: '0_Nhóm', field: 'groupValue' },
  });
  // One chosen row is enough: with a single item, the rule that a second value is needed does not
  // apply.
  expect(await stopOf({ contents: [teams], rows: chosen('[{"id":1}]') })).toBeUndefined();
});
