import { Album, Asset, requestPermissionsAsync } from 'expo-media-library';
import { saveToGallery } from './index.ts';

jest.mock('expo-media-library', () => ({
  Album: { get: jest.fn(async () => null), create: jest.fn() },
  Asset: { create: jest.fn() },
  requestPermissionsAsync: jest.fn(),
}));

const picture = 'file:///a.jpg';
const answer = (granted: boolean, accessPrivileges: string) =>
  jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted, accessPrivileges } as never);

test('an iPhone asks the user before the first picture', async () => {
  answer(true, 'all');
  await saveToGallery(picture, 'Quellora');
  expect(Album.create).toHaveBeenCalledWith('Quellora', [picture]);
  answer(false, 'none');
  await expect(saveToGallery(picture, 'Quellora')).rejects.toThrow('cho phép');
});

test('if the user shares only some pictures, new ones are saved outside the album', async () => {
  answer(true, 'limited');
  await saveToGallery(picture, 'Quellora');
  expect(Asset.create).toHaveBeenCalledWith(picture, undefined);
});
