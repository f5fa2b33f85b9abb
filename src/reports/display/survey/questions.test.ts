import type { SurveyAnswer } from '@/storage/display/survey';
import { firstOpen, pressed, questionOf } from './questions';

const row = (kpi1: number | string, more?: Partial<SurveyAnswer>) =>
  ({ id: 1, groupId: 2, kpi1, target: 1, quanity: null, posmValue: null, ...more }) as SurveyAnswer;

test.each([
  ['', 'A', 'A'],
  ['A', 'B', 'A, B'],
  ['A, B', 'A', 'B'],
  ['A, B, C', 'B', 'A, C'],
  ['B', 'B', ''],
  ['A, B', 'Đầy Đủ', 'Đầy Đủ'],
  ['Đầy Đủ', 'Đầy Đủ', ''],
  ['Đầy Đủ', 'A', 'A'],
  ['Loa kéo', 'Loa', 'Loa kéo, Loa'],
  ['Loa kéo, Loa', 'Loa', 'Loa kéo'],
])('the answer %j after a press on %s: %j', (answer, option, next) => {
  expect(pressed(answer, option)).toBe(next);
});

test('an option whose name is part of a chosen one is not chosen', () => {
  const options = ['Loa', 'Loa kéo'].map((productName) => row(-1, { itemName: 'PRODUCT', productName }));
  const question = questionOf(row(4, { posmValue: 'Loa kéo' }), options);
  expect(question?.value).toEqual([expect.objectContaining({ itemName: 'Loa kéo' })]);
});

test.each<[SurveyAnswer, input: unknown, object]>([
  [row(1), 'abc', { posmValue: 'abc', quanity: 0 }],
  [row(2), '1,500.7', { posmValue: '', quanity: 1500 }],
  [row('2'), '-3', { posmValue: '', quanity: 0 }],
  [row(2, { quanity: 5 }), '', { posmValue: '', quanity: null }],
  [row(3), { code: 'Yes' }, { posmValue: 'Yes' }],
  [row(3, { posmValue: 'Yes' }), { code: 'Yes' }, { posmValue: '' }],
  [row(3, { posmValue: 'Yes' }), { code: 'No' }, { posmValue: 'No' }],
])('the question %j with the input %j saves %j', (asked, input, change) => {
  const question = questionOf(asked, [asked]) as { write: (input: unknown) => object };
  expect(question.write(input)).toEqual(change);
});

test.each<[SurveyAnswer, isOpen: boolean]>([
  [row(1), true],
  [row(1, { posmValue: 'null' }), true],
  [row(1, { target: 0 }), false],
  [row(2), true],
  [row(2, { quanity: 0, posmValue: '' }), false],
  [row(5, { posmValue: '2027-01-01' }), false],
  [row(0), false],
  [row(-1), false],
  [row(9), false],
])('the question %j needs an answer: %s', (asked, isOpen) => {
  expect(!!firstOpen([asked])).toBe(isOpen);
});
