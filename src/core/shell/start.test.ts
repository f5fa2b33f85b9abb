import { NativeCamera } from '@/photos/NativeCamera';
import { fakeCamera } from '@/platform/camera/index.fake';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { fakeUpdates } from '@/platform/updates/index.fake';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { countWindow, goOnForEmployee } from './start';

test('a new window behind an open camera keeps the shot, and restarts so that the camera can open again', async () => {
  countWindow();
  fakePermissions.set('camera', 'granted');
  fakeCamera.endsApplication = true;
  void NativeCamera.cameraStart(newPhoto({ shop: { shopId: 5 }, day: 20270101, reportId: 12 }), jest.fn());
  while (!fakeCamera.isOpen) await new Promise((later) => setTimeout(later, 1));
  countWindow();
  await goOnForEmployee();
  expect([fakeUpdates.restarts, await photosOf({ reportId: 12 })]).toMatchObject([1, [{ shopId: 5 }]]);
});
