import { renderHook, waitFor } from '@testing-library/react-native';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { getPhotoByType } from '@/storage/photos/photoReads';
import { photos } from '@/storage/tables';
import type { IssueDay } from './days';
import { photoType, useKeptEvidence } from './keptEvidence';

test('photos of sent proposals wait for their files, others go, and those of a withdrawn one come back once', async () => {
  eraseDatabases();
  await UpGradeDB();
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
