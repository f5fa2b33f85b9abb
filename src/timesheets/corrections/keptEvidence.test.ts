import { renderHook, waitFor } from '@testing-library/react-native';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { getPhotoByType } from '@/storage/photos/earlier';
import { deleteItemPhotoByType } from '@/storage/photos/photoWrites';
import { photos } from '@/storage/tables';
import { type DayChange, type IssueDay, UpdateSuggestTimeSheet } from './days';
import { photoType, useKeptEvidence } from './keptEvidence';

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
});

test('unsent photos are deleted, sent ones wait for their files, and withdrawn ones return once', async () => {
  await Insert(photos, [
    { photoType, photoDesc: '1_5', photoPath: 'file://Photo/waiting.jpg', dataUpload: 1, fileUpload: 0 },
    { photoType, photoDesc: '1_6', photoPath: 'file://Photo/never-sent.jpg', dataUpload: 0, fileUpload: 0 },
  ]);
  const entry = (name: string) => ({ photo: '', photoPath: `/uploaded/20270102/${name}.jpg` });
  const evidence = JSON.stringify([entry('waiting'), entry('arrived')]);
  const day = { tabId: 1, attendantId: 5, evidence } as IssueDay;
  const names = async () =>
    (await getPhotoByType(photoType)).map(({ photoPath, photoDate }) => `${photoPath} ${photoDate}`);

  const { rerender } = await renderHook((days: IssueDay[] | undefined) => useKeptEvidence(days), {
    initialProps: undefined,
  });
  await rerender([day]);
  const expected = ['file://Photo/waiting.jpg null', '/uploaded/20270102/arrived.jpg 20270102'];
  await waitFor(async () => expect(await names()).toEqual(expected));
  await rerender([{ ...day }]);
  expect(await names()).toEqual(expected);
});

test.each([
  ['nothing', () => Promise.reject(new TypeError('Failed to fetch')), 1],
  ['a refusal', async () => new Response('{"statusId":400}'), 0],
])('a photo whose proposal was answered by %s', async (_, answer, left) => {
  jest.spyOn(console, 'log').mockReturnValue();
  globalThis.fetch = answer;
  await Insert(photos, [{ photoType, photoPath: 'file://Photo/a.jpg', dataUpload: 0, fileUpload: 0 }]);
  await UpdateSuggestTimeSheet({ photos: await getPhotoByType(photoType) } as DayChange);
  // The screen does this when it opens.
  await deleteItemPhotoByType(photoType);
  expect(await getPhotoByType(photoType)).toHaveLength(left);
});
