import { firstStop } from '@/core/checks/checks';
import type { ProfileAnswer } from '@/storage/audits/accessories/answers';
import type { ProfileItem } from '@/storage/audits/accessories/items';
import { choicesIn } from './choices';
import { answerItem, chooseCategory, chooseType, emptyEntry, type Step } from './entry';
import { changeFault, entryChecks } from './rules';

const SHORT = 'Ghi chú ngắn, Vui lòng nhập ghi chú ít nhất 5 ký tự.';
const item = (kind: string, itemNameVN = 'A') =>
  ({ shopProfileId: 3, itemNameVN, [kind]: 1 }) as unknown as ProfileItem;
const entered = (...steps: Step[]) => steps.reduce((entry, step) => step(entry), emptyEntry);
const ofType = (...items: ProfileItem[]) => [chooseCategory(1), chooseType(3, items)];

test.each<[told: string | undefined, steps: Step[]]>([
  ['Bạn chưa chọn ngành hàng!', []],
  ['Bạn chưa chọn loại ngành hàng!', [chooseCategory(1)]],
  ['Bạn chưa chọn A!', ofType(item('dateValue'))],
  ['Bạn chưa chọn người bán!', ofType(item('selectValue', 'Vendor'))],
  [undefined, ofType(item('selectValue', 'Cũ'))],
  ['Bạn chưa nhập A!', [...ofType(item('numberValue')), answerItem(0, { numberVal: 0 })]],
  ['Bạn chưa nhập A!', [...ofType(item('decimalValue')), answerItem(0, { decimalVal: '0,0' })]],
  [undefined, [...ofType(item('decimalValue')), answerItem(0, { decimalVal: '0,5' })]],
  ['Bạn chưa nhập ghi chú!', ofType(item('textValue'))],
  [SHORT, [...ofType(item('textValue')), answerItem(0, { textVal: 'Tốt' })]],
  [`Bạn chưa chọn A!\n${SHORT}`, [...ofType(item('yearValue')), (entry) => ({ ...entry, note: 'Tốt' })]],
])('the check of new answers says: %s', async (told, steps) => {
  expect((await firstStop(entryChecks, { entry: entered(...steps) }))?.text).toBe(told);
});

test('a chosen answer applies to all items of its kind, a typed one to a single item, and pressing the type again keeps both', () => {
  const items = [item('dateValue'), item('numberValue'), item('dateValue'), item('numberValue')];
  const { answers } = entered(
    ...ofType(...items),
    answerItem(0, { dateVal: '2027-01-01' }),
    answerItem(1, { numberVal: 4 }),
    ...ofType(...items),
  );
  expect(answers.map(({ dateVal, numberVal }) => dateVal ?? numberVal)).toEqual(['2027-01-01', 4, '2027-01-01', null]);
});

test.each([
  [{ numberValue: 1, numberVal: 0 }, 'Nhập A không được bằng 0!'],
  [{ numberValue: 1, numberVal: null }, 'Bạn chưa nhập A'],
  [{ textValue: 1, textVal: '' }, SHORT],
  [{ textValue: 1, textVal: 'Còn tốt' }, undefined],
])('an answer changed to %j: %s', (answer, told) => {
  expect(changeFault({ itemNameVN: 'A', ...answer } as ProfileAnswer)).toBe(told);
});

const years = (first: string, end: string) => [
  { id: 1, name: first },
  { id: 2, name: end },
];
test.each([
  [{ dataSheet: { vendor: [{ nameVN: 'An' }], year: years('2023', '2026') } }, ['An'], ['2025', '2024', '2023']],
  [JSON.stringify({ dataSheet: { year: years('2026', '2026') } }), [], []],
  ['no JSON', [], []],
])('the settings %j offer %j and %j', (settings, vendors, offered) => {
  const choices = choicesIn(settings);
  expect([choices.vendors, choices.years].map((list) => list.map(({ itemName }) => itemName))).toEqual([
    vendors,
    offered,
  ]);
});
