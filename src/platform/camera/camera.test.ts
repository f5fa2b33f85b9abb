import { launchCameraAsync } from 'expo-image-picker';
import { saveToGallery } from '../gallery';
import { isPicking, takePicture } from './index.ts';

jest.mock('expo-image-picker', () => ({ CameraType: {}, launchCameraAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({}));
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
