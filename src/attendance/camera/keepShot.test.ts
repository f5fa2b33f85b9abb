import { resizeImage } from '@/photos/resizeImage';
import { keepShot } from './keepShot';

jest.mock('@/photos/resizeImage');

test('a photo has the time of the shot, however long the phone takes to make it smaller', async () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 4, 7, 59, 59) });
  jest.mocked(resizeImage).mockImplementation(async () => {
    jest.setSystemTime(new Date(2027, 0, 4, 8, 0, 2));
    return { uri: 'file://Camera/a.jpg', name: 'a.jpg' };
  });
  const photo = await keepShot({ uri: 'file:///shot.jpg', width: 3, height: 4 }, { reportId: 1, photoType: 0 });
  expect(photo).toMatchObject({ photoTime: 20270104075959, photoPath: 'file://Camera/a.jpg' });
});
