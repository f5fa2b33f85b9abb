import { addStandIns } from './addStandIns';

jest.mock('./drawnCamera', () => ({ drawnCamera: () => 'drawn' }));

const never = () => new Promise<never>(() => undefined);
const fails = (name: string) => async () => {
  throw Object.assign(new Error(name), { name });
};

/** A browser in which `ask` answers the requests for the camera and the position. */
function browser(ask: () => Promise<unknown>) {
  const made = {
    geolocation: {
      getCurrentPosition: (tell: (found: unknown) => void, fail: () => void) => void ask().then(tell, fail),
      watchPosition: () => 1,
    },
    mediaDevices: { getUserMedia: ask },
    permissions: { query: async () => ({ state: 'denied' }) },
  };
  const onPlace = jest.fn();
  addStandIns(made as unknown as Navigator, onPlace);
  const position = new Promise((tell) => made.geolocation.getCurrentPosition(tell, () => tell('failed')));
  return { camera: made.mediaDevices.getUserMedia(), position, onPlace };
}

test('a real camera and a real position stay in use', async () => {
  const { camera, position, onPlace } = browser(async () => 'real');
  expect([await camera, await position, onPlace.mock.calls.length]).toEqual(['real', 'real', 0]);
});

test.each([
  ['refuses', fails('NotAllowedError')],
  ['never answers', never],
])('a user who %s gets a drawn picture and the position of the first store', async (_, ask) => {
  jest.useFakeTimers();
  const { camera, position, onPlace } = browser(ask);
  await jest.advanceTimersByTimeAsync(8000);
  expect(await camera).toBe('drawn');
  expect(await position).toMatchObject({ coords: { latitude: 10.7769, longitude: 106.7009 } });
  expect(onPlace).toHaveBeenCalled();
  jest.useRealTimers();
});

test('there is no stand-in when only the camera on the requested side is missing', async () => {
  await expect(browser(fails('OverconstrainedError')).camera).rejects.toThrow('Overconstrained');
});
