import { alertConfirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { saveSettings } from '@/core/session/settings';
import { hasUnsaved } from '@/core/view/unsaved';
import { fakeCamera } from '@/platform/camera/index.fake';
import { files } from '@/platform/files';
import { fakeImageTools } from '@/platform/imageTools/index.fake';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { query, UpGradeDB } from '@/storage/database';
import { ownPath } from '@/storage/photos/address';
import { inSeconds, newPhoto, withSlashes } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { keepLostPictures, NativeCamera } from './NativeCamera';

jest.mock('@/core/overlay/toasts');
jest.mock('@/core/overlay/dialogs');

const template = newPhoto({ shop: { shopId: 5 }, day: 20270101, reportId: 12, photoType: 'A' });
const taken = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  Object.assign(fakeCamera, {
    next: ['T25l'],
    launches: [],
    endsApplication: false,
    isOpen: false,
    arrival: undefined,
  });
  fakePermissions.set('camera', 'granted');
  eraseDatabases();
  await UpGradeDB();
});

test('a shot is saved as a photo with the time of its template', async () => {
  await saveSettings({ exportPhotoReport: true });
  const held: boolean[] = [];
  taken.mockImplementationOnce(() => held.push(hasUnsaved()));
  await NativeCamera.cameraStart(template, taken);
  // The application must not restart before the photo is saved.
  expect([...held, hasUnsaved()]).toEqual([true, false]);
  const [photo] = await photosOf({ reportId: 12 });
  const { photoTime, guid } = template;
  expect(photo).toMatchObject({ shopId: 5, photoTime, guid, dataUpload: 0, fileUpload: 0 });
  expect(await files.read(ownPath(photo?.photoPath) ?? '')).toBe('T25l');
  expect(taken.mock.calls).toMatchObject([[{ statusId: 200, data: [{ photoPath: photo?.photoPath }] }]]);
  expect(fakeCamera.launches).toMatchObject([{ saveToPhotos: true }]);
  expect(fakeCamera.held.size).toBe(0);
});

test.each([
  [undefined, /^1\d{12}$/, /^\d{4}-\d\d-\d\d /],
  [withSlashes, /^1\d{12}$/, /^\d{4}\/\d\d\/\d\d /],
  [inSeconds, /^20\d{12}$/, /^\d{4}\/\d\d\/\d\d /],
])('the time of a picked picture has the format that its template asks for: %j', async (pickedAs, time, fullTime) => {
  await NativeCamera.imageGalleryLaunch({ ...template, pickedAs }, taken);
  const [photo] = await photosOf({ reportId: 12 });
  expect([String(photo?.photoTime), photo?.photoFullTime]).toEqual([
    expect.stringMatching(time),
    expect.stringMatching(fullTime),
  ]);
});

test('each picked picture is saved as a photo of its own, even if it cannot be resized', async () => {
  fakeCamera.next = ['AAAA', 'T25l', 'T3RoZXI='];
  fakeImageTools.unreadable = 'T25l';
  await NativeCamera.imageGalleryLaunch({ ...template, guid: null }, taken);
  const photos = await photosOf({ reportId: 12 });
  expect(new Set(photos.map(({ guid }) => guid)).size).toBe(3);
  const contents = await Promise.all(photos.map(({ photoPath }) => files.read(ownPath(photoPath) ?? '')));
  expect(contents).toEqual(fakeCamera.next);
  expect(taken.mock.calls.map(([{ data }]) => data.length)).toEqual([3, 3, 3]);
});

test('the callback is told about a cancelled library, but not about a cancelled camera', async () => {
  fakeCamera.next = null;
  await NativeCamera.cameraStart(template, taken);
  expect(taken).not.toHaveBeenCalled();
  await NativeCamera.imageGalleryLaunch(template, taken);
  expect(taken.mock.calls).toEqual([[{ statusId: 400, messager: "Photo isn't take", data: [] }]]);
});

test.each([
  ['blocked', 'blocked', 0, 1],
  ['blocked', 'granted', 1, 0],
  ['denied', 'denied', 0, 0],
  ['denied', 'granted', 1, 0],
] as const)('with permission %s, then %s, the camera opens %d times', async (state, answer, launches, questions) => {
  fakePermissions.set('camera', state, answer);
  await NativeCamera.cameraStart(template, taken, { cameraType: 'back' });
  expect([fakeCamera.launches.length, jest.mocked(alertConfirm).mock.calls.length]).toEqual([launches, questions]);
});

test('a picture of which a full phone keeps nothing is reported as an error', async () => {
  fakeCamera.next = [''];
  await NativeCamera.cameraStart(template, taken);
  expect([await photosOf({ reportId: 12 }), taken.mock.calls]).toEqual([[], []]);
  expect(ToastError).toHaveBeenCalledWith('Lỗi dữ liệu trong máy');
});

test('a photo that the database does not save is reported as an error', async () => {
  await query('DROP TABLE photos');
  await NativeCamera.cameraStart(template, taken);
  expect(taken).not.toHaveBeenCalled();
  expect(ToastError).toHaveBeenCalledWith('Lỗi dữ liệu trong máy');
});

test('the user is told when the phone does not return the pictures', async () => {
  fakeCamera.arrival = Promise.reject(new Error('no space left on device'));
  fakeCamera.arrival.catch(() => undefined);
  await NativeCamera.imageGalleryLaunch(template, taken);
  expect(ToastError).toHaveBeenCalled();
});

test('a shot is not lost when Android ends the application, even after a double tap', async () => {
  fakeCamera.endsApplication = true;
  void NativeCamera.cameraStart(template, taken);
  while (!fakeCamera.isOpen) await new Promise((later) => setTimeout(later, 1));
  await NativeCamera.cameraStart({ ...template, photoType: 'B' }, taken);
  await keepLostPictures();
  await keepLostPictures();
  expect(await photosOf({ reportId: 12 })).toMatchObject([{ guid: template.guid, photoType: 'A', fileUpload: 0 }]);
});

test('no incomplete copies are saved when Android ends the application while it copies pictures of the library', async () => {
  fakeCamera.endsApplication = true;
  void NativeCamera.imageGalleryLaunch(template, taken);
  while (!fakeCamera.isOpen) await new Promise((later) => setTimeout(later, 1));
  await keepLostPictures();
  expect(await photosOf({ reportId: 12 })).toEqual([]);
});

test('a shot that is saved after a restart keeps its own template, even if library pictures arrived meanwhile', async () => {
  let arrive = () => {};
  fakeCamera.arrival = new Promise<void>((end) => (arrive = end));
  const picking = NativeCamera.imageGalleryLaunch(template, taken);
  await new Promise((later) => setTimeout(later, 10));
  fakeCamera.endsApplication = true;
  void NativeCamera.cameraStart({ ...template, photoType: 'B' }, taken);
  while (!fakeCamera.isOpen) await new Promise((later) => setTimeout(later, 1));
  arrive();
  await picking;
  await keepLostPictures();
  expect(await photosOf({ reportId: 12 })).toMatchObject([{ photoType: 'A' }, { photoType: 'B' }]);
});
