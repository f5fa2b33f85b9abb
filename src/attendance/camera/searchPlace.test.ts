import { fakeLocation } from '@/platform/location/index.fake';
import type { DistanceRule } from './distanceRule';
import { type Place, searchPlace } from './searchPlace';

const store = { latitude: 10, longitude: 106, limit: 300 };
const near = { latitude: 10.001, longitude: 106 };
const far = { latitude: 10.02, longitude: 106 };

const onMocked = jest.fn();
const onFar = jest.fn();
let places: Place[];
const latest = () => places.at(-1);

function open(status: number) {
  const rule: DistanceRule = { ...store, status };
  const search = searchPlace(rule, { onPlace: (place) => places.push(place), onMocked, onFar });
  search.start();
  return search;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  places = [];
});
afterEach(() => jest.useRealTimers());
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

test.each([
  ['a store that refuses leaves it to the shot', 2, '', 0],
  ['a store that warns asks', 1, 'Vị trí bạn đang Checkin/Checkout cách vị trí cửa hàng lớn hơn 300m', 1],
  ['a store that is to be placed again asks', 3, 'Đang định lại vị trí, vui lòng đợi... ', 1],
])('still too far after five more tries: %s', async (_, status, message, questions) => {
  fakeLocation.move(far);
  open(status);
  await wait(4.9);
  expect(latest()).toMatchObject({ tries: 4 });
  expect(latest()?.message).not.toBe('');
  expect(onFar).not.toHaveBeenCalled();
  await wait(60);
  expect(latest()).toMatchObject({ tries: 5, message });
  expect(onFar).toHaveBeenCalledTimes(questions);
});

test('a user who comes near the store, or chooses to go on, can take the picture', async () => {
  fakeLocation.move(far);
  open(1);
  await wait(1.5);
  fakeLocation.move(near);
  await wait(1);
  expect(latest()).toMatchObject({ message: '', fix: near });

  fakeLocation.move(far);
  open(1);
  await wait(6);
  fakeLocation.fail('no signal');
  onFar.mock.lastCall?.[1]();
  await wait(0);
  expect(latest()).toMatchObject({ message: '', fix: far });
});

test('a missing position is reported after ten seconds, and another start may find one', async () => {
  fakeLocation.fail('no signal');
  const search = open(2);
  await wait(9);
  expect(latest()?.isLate).toBe(false);
  await wait(1);
  expect(latest()?.isLate).toBe(true);
  fakeLocation.move(near);
  search.start();
  await wait(0);
  expect(latest()).toMatchObject({ isLate: false, fix: near });
});

test('a fake position ends the search, and a stopped search reports nothing', async () => {
  fakeLocation.move({ ...near, mocked: true });
  open(2);
  await wait(0);
  expect([onMocked.mock.calls.length, latest()?.fix]).toEqual([1, undefined]);

  fakeLocation.move(far);
  const search = open(3);
  search.stop();
  const heard = places.length;
  await wait(60);
  expect([places.length, onFar.mock.calls.length]).toEqual([heard, 0]);
});
