import type { IssueItem, IssueNote } from '@/storage/issues/ofStores/issues';
import { byStore, countComment, nextStatus, notesOf, photosIn, typesOf, withAnswer, withNote } from './issue';

const issue = { guiid: 'i', issueStatus: 1, serverField: 7 } as unknown as IssueItem;
const noteOf = (guiid: string, noteStatus: number) =>
  ({ guiid, noteStatus, status: 1, noteFeedBack: '[]' }) as IssueNote;
const answer = {
  guiidNote: 'a',
  guiidAnswer: 'x',
  answerContent: 'Đây',
  answerDate: '',
  employeePhoto: null,
  status: 1,
};

test('notes change the state of an issue, answers leave it, and both are counted', () => {
  expect([1, 3].map((issueStatus) => nextStatus({ ...issue, issueStatus }))).toEqual([2, 3]);
  const noted = withNote(withNote(issue, noteOf('a', 2)), noteOf('b', 5));
  const answered = withAnswer(withAnswer(noted, answer), { ...answer, guiidAnswer: 'y' });
  expect(answered).toMatchObject({ serverField: 7, issueStatus: 5, typeSend: 'ANSWER' });
  expect(notesOf(answered).map(({ noteFeedBack }) => JSON.parse(noteFeedBack ?? '').length)).toEqual([2, 0]);
  expect([issue, noted, answered].map(countComment)).toEqual([0, 2, 3]);
});

test('issues of all stores are sorted by store, and there from the oldest to the newest', () => {
  const rows = [
    [12, 20240105],
    [30, 20240101],
    [12, 20240102],
  ].map(([shopId, reportDate]) => ({ ...issue, shopId, reportDate }) as IssueItem);
  expect(byStore(rows).map(({ shopId, reportDate }) => [shopId, reportDate])).toEqual([
    [30, 20240101],
    [12, 20240102],
    [12, 20240105],
  ]);
});

test.each([
  ['Trưng bày, Hàng hoá', ['Trưng bày', 'Hàng hoá']],
  ['', []],
  [null, []],
  [5 as never, ['5']],
])('the types "%s" are %j', (issueType, types) => expect(typesOf({ issueType })).toEqual(types));

test('a photo in several lists is shown once, and anything else in them is left out', () => {
  expect(photosIn('[{"photoPath":"a"},5]', [{ photoPath: 'a' }, { photoPath: 'b' }], 'no JSON', undefined)).toEqual([
    { photoPath: 'a' },
    { photoPath: 'b' },
  ]);
});
