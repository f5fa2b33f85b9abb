import { Directory, File } from 'expo-file-system';
import { launchCameraAsync } from 'expo-image-picker';
import { saveToGallery } from '../gallery';
import { isPicking, lostPictures, takePicture } from './index.ts';

jest.mock('expo-image-picker', () => ({
  CameraType: {},
  launchCameraAsync: jest.fn(),
  getPendingResultAsync: async () => null,
}));
jest.mock('expo-file-system', () => ({
  Paths: {},
  File: class {},
  Directory: class {
    exists = true;
    list() {}
  },
}));
jest.mock('../gallery');

const shot = { canceled: false, assets: [{ uri: 'file:///a.jpg', width: 4, height: 3 }] };

test('a double tap opens the camera once', async () => {
  jest.mocked(launchCameraAsync).mockImplementation(async () => shot as never);
  const onOpen = jest.fn();
  const [first, second] = await Promise.all([takePicture({}, onOpen), takePicture({}, onOpen)]);
  expect([first?.length, second, isPicking(), onOpen.mock.calls.length]).toEqual([1, null, false, 1]);
  expect((await takePicture())?.length).toBe(1);
  expect(launchCameraAsync).toHaveBeenCalledTimes(2);
});

test('the camera counts as open while the gallery asks for permission, and a refusal does not lose the shot', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(launchCameraAsync).mockResolvedValue(shot as never);
  const asked: boolean[] = [];
  jest.mocked(saveToGallery).mockImplementation(async () => {
    asked.push(isPicking());
    throw new Error('refused');
  });
  expect((await takePicture({ saveToPhotos: true }))?.length).toBe(1);
  expect([...asked, isPicking()]).toEqual([true, false]);
});

test('after Android has ended the whole process, the shot is found by its file', async () => {
  const file = (uri: string, size: number, modificationTime: number) =>
    Object.assign(new File(), { uri, size, modificationTime });
  const found = [file('earlier.jpeg', 9, 100), file('shot.jpeg', 9, 300), file('cancelled.jpeg', 0, 300)];
  jest.spyOn(Directory.prototype, 'list').mockReturnValue(found);
  expect(await lostPictures(200)).toMatchObject([{ uri: 'shot.jpeg' }]);
});
