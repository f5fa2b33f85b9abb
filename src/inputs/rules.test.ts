import type { Question } from './question';
import { faultIn } from './rules';

const ask = (question: Partial<Question<unknown>>) => ({ key: 1, write: () => ({}), ...question }) as Question<unknown>;
const choice = { itemName: 'A' };

test.each<[Partial<Question<unknown>>, string | undefined]>([
  [{ kind: 'text', value: '' }, undefined],
  [{ kind: 'text', value: '', isRequired: true }, 'missing'],
  [{ kind: 'text', value: 'abc', limit: { min: 4, max: null } }, 'low'],
  [{ kind: 'number', value: 0, isRequired: true }, undefined],
  [{ kind: 'number', value: '10', limit: { min: 9 } }, undefined],
  [{ kind: 'number', value: '10', limit: { max: '9' } }, 'high'],
  [{ kind: 'choices', value: [], isRequired: true }, 'missing'],
  [{ kind: 'choices', value: [choice], limit: { min: 2 } }, 'low'],
  [{ kind: 'yesNo', value: false, isRequired: true }, undefined],
  [{ kind: 'date', value: '2027-01-31', limit: { min: '2027-02-01' } }, 'low'],
  [{ kind: 'date', value: '2027-02-01', limit: { min: '2027-02-01', max: '2027-02-01' } }, undefined],
])('%j: %s', (question, fault) => {
  expect(faultIn(ask(question))).toBe(fault);
});
