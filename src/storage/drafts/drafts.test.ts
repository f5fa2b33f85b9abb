/*
 * Tests how drafts are written, read, removed and taken over from the key-value store, on a fake
 * database erased before each test.
 */
import { keyValue } from '@/platform/keyValue';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '../database';
import { readDraft, removeDraft, takeOverDrafts, writeDraft } from './drafts';

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
});

test('a draft holds what was written last, until it is removed', async () => {
  // The writes start together, so the result holds only if they are applied in the order of the
  // calls.
  await Promise.all([[1], [1, 2], [1, 2, 3]].map((lines) => writeDraft('5APPROACH20270101', lines)));
  await writeDraft('6APPROACH20270101', []);
  expect(await readDraft('5APPROACH20270101')).toBe('[1,2,3]');
  await removeDraft('5APPROACH20270101');
  expect(await Promise.all(['5', '6'].map((shop) => readDraft(`${shop}APPROACH20270101`)))).toEqual([undefined, '[]']);
});

test('to-do lists of an earlier build become drafts, but never replace a newer one', async () => {
  await writeDraft('TODOLIST 6', { tasks: ['new'] });
  for (const name of ['TODOLIST 5', 'TODOLIST 6', 'SETTINGS']) await keyValue.set(name, '{}');
  await takeOverDrafts();
  expect(await Promise.all([readDraft('TODOLIST 5'), readDraft('TODOLIST 6')])).toEqual(['{}', '{"tasks":["new"]}']);
  // The key of list 6 goes too, although its content was not used; SETTINGS lacks the prefix.
  expect(await keyValue.keys()).toEqual(['SETTINGS']);
});
