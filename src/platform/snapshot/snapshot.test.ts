import { captureRef } from 'react-native-view-shot';
import { snapshot } from './index.ts';

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));

test.each(['/private/var/tmp/a.jpg', 'file:///data/cache/a.jpg'])(
  '%s is returned as the address of a file',
  async (told) => {
    jest.mocked(captureRef).mockResolvedValue(told);
    expect(await snapshot({} as never, { quality: 1 })).toMatch(/^file:\/\/\/\w+.*\/a\.jpg$/);
  },
);
