import { choose, type Step, tick, write, writeNumber, writeOther } from './answers';
import {
  type AdhocQuestion,
  answersOf,
  goBack,
  goOn,
  hasNext,
  mayLeave,
  type OpenForm,
  openForm,
  otherIsMissing,
  questionOf,
  visited,
} from './path';

const options = (anwserType: number, ...steps: number[]) =>
  steps.map((nextStep, index) => ({ id: index ? index + 1 : 99, anwserType, nextStep, anwserValue: '' }));

/** Question 1 leads to 2, to 3, or to the end. */
const questions: Partial<AdhocQuestion>[] = [
  { anwserItem: options(5, -1, 3, 9999), required: true },
  { anwserItem: options(4, -1, -1), required: true },
  { anwserItem: options(3, -1), min: 1, max: null },
  { anwserItem: options(1, -1), required: true, min: null, max: null },
];
const begin = () =>
  openForm(questions.map((question, index) => ({ questionId: index + 1, indexRow: index + 1, ...question })));
const after = (...steps: Step[]): OpenForm => steps.reduce((form, step) => step(form), begin());

const ways: [string, Step[], number[]][] = [
  ['the questions in their order', [choose(1, 0), goOn, goOn, goOn], [1, 2, 3, 4]],
  ['a branch', [choose(1, 1), goOn, goOn], [1, 3, 4]],
  ['a branch taken back', [choose(1, 1), goOn, goOn, goBack, goBack, choose(1, 0), goOn], [1, 2]],
  ['the end in between', [choose(1, 0), goOn, goBack, choose(1, 2)], [1]],
];
test.each(ways)('the path follows %s', (_, steps, way) => {
  expect(visited(after(...steps)).map(({ questionId }) => questionId)).toEqual(way);
});

test('going back follows the path that was taken last', () => {
  const steps = [0, 1, 0].flatMap((option) => [
    choose(1, option),
    goOn,
    ...(option ? [goBack] : [goOn, goBack, goBack]),
  ]);
  expect(after(...steps, goOn, goOn, goBack).current).toBe(2);
});

test('the form ends where an answer says so, and after the last question', () => {
  expect(hasNext(after(choose(1, 2)))).toBe(false);
  expect(hasNext(after(choose(1, 1)))).toBe(true);
  expect(hasNext(after(choose(1, 1), goOn, goOn, write(4, 0, 'A')))).toBe(false);
});

const leaves: [string, number, Step[], boolean][] = [
  ['a required question without an answer', 4, [], false],
  ['an optional one without an answer', 3, [], true],
  ['a number below its minimum', 3, [writeNumber(3, 0, '0')], false],
  ['a number that fits', 3, [writeNumber(3, 0, ' 5 ')], true],
  ['a text that is taken back', 4, [write(4, 0, 'A'), write(4, 0, '')], false],
];
test.each(leaves)('%s (question %i): may the user go on?', (_, id, steps, expected) => {
  const question = questionOf(after(...steps), id);
  expect(question && !!mayLeave(question)).toBe(expected);
});

test('a required question keeps its last choice, and "other" needs its text', () => {
  const values = (form: OpenForm, id: number) =>
    questionOf(form, id)?.anwserItem?.map(({ anwserValue }) => anwserValue);
  expect(values(after(choose(1, 1), choose(1, 0), choose(1, 0)), 1)).toEqual(['true', 'false', '']);
  expect(values(after(tick(2, 0), tick(2, 1), tick(2, 0), tick(2, 1)), 2)).toEqual(['false', 'true']);
  const other = after(tick(2, 0));
  const lacks = (form: OpenForm) => otherIsMissing(questionOf(form, 2) as AdhocQuestion);
  expect([lacks(other), lacks(writeOther(2, 0, 'A')(other))]).toEqual([true, false]);
});

test('a question outside the path loses its choice, but keeps its text', () => {
  const form = after(choose(1, 0), goOn, tick(2, 0), goBack, choose(1, 2), write(4, 0, 'A'));
  const sent = answersOf({ ...form, pages: { 1: 0 } });
  expect(sent.map(({ anwserItem }) => anwserItem?.map(({ anwserValue }) => anwserValue).join())).toEqual([
    'false,,true',
    ',',
    '',
    'A',
  ]);
});
