import { type Answer, answersOf, detailsOf, inputsOf, isComplete } from './survey';

const items = [
  [1, 'A', 'R'],
  [2, 'A', 'R'],
  [3, 'A', 'C'],
  [4, 'A', 'T'],
  [5, 'B', 'T'],
].map(([id, questionName, fieldSetting]) => ({ id, questionName, fieldSetting, groupName: 'G', name: `${id}` }));
const begin = () => answersOf(items as Answer[]);

/** Answers the question with the id, by pressing one of its choices or by writing. */
function give(all: Answer[], key: number, pressed: number | string) {
  const [question] = inputsOf(
    all,
    all.filter(({ questionName }) => questionName === (key < 5 ? 'A' : 'B')),
  ).filter((one) => one.key === key);
  if (question?.kind === 'text') return question.write(String(pressed));
  if (question?.kind === 'choice' || question?.kind === 'choices')
    return question.write({ code: pressed, itemName: '' });
  throw new Error(`no question ${key}`);
}
const ticked = (answers: Answer[]) => answers.filter(({ check }) => check).map(({ id }) => id);

test('a press clears the single choice of the same question, but no other tick', () => {
  let answers = give(begin(), 3, 3);
  answers = give(answers, 1, 1);
  answers = give(answers, 1, 2);
  answers = give(answers, 1, 2);
  expect(ticked(answers)).toEqual([2, 3]);
  expect(ticked(give(answers, 3, 3))).toEqual([]);
});

test('two answers to one question do not count for another question', () => {
  const answers = give(give(begin(), 1, 1), 4, 'X');
  expect(isComplete(answers)).toBe(false);
  expect(isComplete(give(answers, 5, 'Y'))).toBe(true);
});

test('an entry of a list is sent by its id, as the list has it', () => {
  const item = { id: 1, fieldSetting: 'L', fieldValue: '[{"id":0,"name":"Quảng cáo"},{"id":"A","name":"Bạn bè"}]' };
  const given = ['0', 0, 'A'].map((code) => {
    const answers = answersOf([item as Answer]);
    const [question] = inputsOf(answers, answers);
    if (question?.kind !== 'pick') throw new Error('no list');
    return detailsOf(question.write({ code, itemName: '' }), 7, 'G')[0]?.FieldText;
  });
  expect(given).toEqual(['0', 0, 'A']);
});
