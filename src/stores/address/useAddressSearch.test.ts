/*
 * Drives the address search with fake timers and a fake `fetch` whose replies the test releases by
 * search text, in the order it needs. `opened` renders the hook and returns the tools: `search`
 * types and waits out the pause, `answer` replies, and `now` reads the text and the listed
 * addresses.
 */
import { act, renderHook } from '@testing-library/react-native';
import { alertNotify } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { useAddressSearch } from './useAddressSearch';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const place = (formatted_address: string) => ({
  formatted_address,
  geometry: { location: { lat: 10.77, lng: 106.7 } },
});

/** Opens the search with a map service that replies when the test calls `answer`. */
async function opened() {
  jest.useFakeTimers();
  const answers = new Map<string, (places: object[]) => void>();
  globalThis.fetch = (_, options) =>
    new Promise((resolve) => {
      // The request body is the searched text as JSON, so it serves as the key. The reply holds
      // `content` as JSON text inside the JSON.
      answers.set(JSON.parse(String(options?.body)), (results) =>
        resolve(Response.json({ statusCode: 200, content: JSON.stringify({ results }) })),
      );
    });
  const { result } = await renderHook(() => useAddressSearch('', undefined));
  return {
    now: () => [result.current.text, result.current.found.map(({ address }) => address)],
    answers,
    choose: () => act(async () => result.current.found[0] && result.current.choose(result.current.found[0])),
    async search(text: string) {
      // The text needs an `act` of its own, because `search` reads it from the render that created
      // it.
      await act(async () => result.current.setText(text));
      // Not awaited, because it can't end before the timer below is advanced and the answer
      // arrives.
      await act(async () => void result.current.search());
      await act(async () => void (await jest.advanceTimersByTimeAsync(500)));
    },
    answer: (text: string, ...places: string[]) => act(async () => answers.get(text)?.(places.map(place))),
  };
}

afterEach(() => jest.useRealTimers());

// The answer to the first search comes when the counter is at 2 and is dropped. During the third
// search the old list remains, so its place can still be chosen.
test('only the places of the latest search are shown, and none that arrive after the choice', async () => {
  const { search, answer, choose, now } = await opened();
  await search('Lê Lợi 1');
  await search('Lê Lợi 2');
  await answer('Lê Lợi 2', '2 Lê Lợi');
  await answer('Lê Lợi 1', '1 Lê Lợi');
  expect(now()).toEqual(['Lê Lợi 2', ['2 Lê Lợi']]);
  await search('Lê Lợi 3');
  await choose();
  await answer('Lê Lợi 3', '3 Lê Lợi');
  expect(now()).toEqual(['2 Lê Lợi', []]);
});

// 'Lê Lo' has 5 characters, one too few, so no third request is made.
test('a search without results keeps the list, and a short text clears it without a search', async () => {
  const { search, answer, answers, now } = await opened();
  await search('Lê Lợi');
  await answer('Lê Lợi', '1 Lê Lợi');
  await search('Lê Lai');
  await answer('Lê Lai');
  expect(alertNotify).toHaveBeenCalledTimes(1);
  expect(now()).toEqual(['Lê Lai', ['1 Lê Lợi']]);
  await search('Lê Lo');
  expect([...answers.keys()]).toEqual(['Lê Lợi', 'Lê Lai']);
  expect(now()).toEqual(['Lê Lo', []]);
});

test('a search without a network shows an error, and the user can search again', async () => {
  const { search, answer, now } = await opened();
  jest.spyOn(console, 'log').mockReturnValueOnce();
  const { fetch } = globalThis;
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  await search('Lê Lợi 1');
  expect(ToastError).toHaveBeenCalledTimes(1);
  globalThis.fetch = fetch;
  await search('Lê Lợi 1');
  await answer('Lê Lợi 1', '1 Lê Lợi');
  expect(now()).toEqual(['Lê Lợi 1', ['1 Lê Lợi']]);
});
