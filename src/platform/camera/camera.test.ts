import { launchCameraAsync } from 'expo-image-picker';
import { isPicking, takePicture } from './index.ts';

jest.mock('expo-image-picker', () => ({ CameraType: {}, launchCameraAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({}));

test('a double tap opens the camera once', async () => {
  const shot = { canceled: false, assets: [{ uri: 'file:///a.jpg', width: 4, height: 3 }] };
  jest.mocked(launchCameraAsync).mockImplementation(async () => shot as never);
  const onOpen = jest.fn();
  const [first, second] = await Promise.all([takePicture({}, onOpen), takePicture({}, onOpen)]);
  expect([first?.length, second, isPicking(), onOpen.mock.calls.length]).toEqual([1, null, false, 1]);
  expect((await takePicture())?.length).toBe(1);
  expect(launchCameraAsync).toHaveBeenCalledTimes(2);
});
