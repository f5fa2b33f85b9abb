/*
 * Tests `useStock` through a small harness, `open`, that renders the hook with a mocked load and
 * reads back the ids of the shown rows and the counts of the chips. The tests follow one rule from
 * several sides: the shown rows are fixed when a choice is made, while the counts follow each
 * entry at once.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type Group, useStock } from './useStock';

interface Item {
  id: number;
  name: string;
  count?: number;
}
const item = (id: number, name: string) => ({ id, name });
/**
 * Items 1 to 3 are in the first group and 4 is in the second. Only item 1 has a bracket in its
 * name.
 */
const groups = [
  { name: 'Giấy', items: [item(1, 'Tờ rơi (mới)'), item(2, 'Áp phích'), item(3, 'Tờ gấp')] },
  { name: 'Kệ', items: [item(4, 'Kệ tờ rơi')] },
];

/**
 * The reset before each test also drops one-time answers that an earlier test left in the queue.
 */
const load = jest.fn<Promise<Group<Item>[] | undefined>, []>();
beforeEach(() => load.mockReset().mockResolvedValue(groups));

async function open() {
  const { result } = await renderHook(() => useStock<Item>({ load, name: 'name', isEntered: ({ count }) => !!count }));
  // `edit` passes the items of all groups to the callback, so item 4 can be entered while the
  // first group is open.
  const enter = (id: number, count: number) =>
    act(() => result.current.edit((one) => (one.id === id ? { ...one, count } : one)));
  return {
    enter,
    // `result.current` is read when the step runs, so each step gets the handlers of the latest
    // render. Handlers of an older render would still see the old search and group.
    run: (work: (stock: typeof result.current) => unknown) => act(async () => void (await work(result.current))),
    seen: () => result.current.rows.map(({ id }) => id),
    counts: () => result.current.chips.map(({ count }) => count),
    stock: () => result.current,
  };
}

test('a search narrows the open group, and the next one too', async () => {
  const { run, seen, counts } = await open();
  await run((stock) => stock.find('TỜ'));
  expect([seen(), counts()]).toEqual([
    [1, 3],
    [2, 1],
  ]);
  await run((stock) => stock.open(1));
  expect(seen()).toEqual([4]);
  // The bracket is searched as plain text. The open group has no match, but the chip of the first
  // group still counts item 1.
  await run((stock) => stock.find('('));
  expect([seen(), counts()]).toEqual([[], [1, 0]]);
});

test('only entered items are shown, and one that is cleared stays until the next choice', async () => {
  const { run, enter, seen, counts, stock } = await open();
  await enter(2, 5);
  await enter(4, 1);
  await run((stock) => stock.toggleEntered());
  expect([seen(), counts()]).toEqual([[2], [1, 1]]);
  // Clearing the entry lowers the chip from 1 to 0, yet the row stays, because its index was
  // stored by the toggle.
  await enter(2, 0);
  expect([seen(), counts()]).toEqual([[2], [0, 1]]);
  await run((stock) => stock.open(1));
  await run((stock) => stock.open(0));
  expect(seen()).toEqual([]);
  // The search finds item 2 although its count is 0: `find` filters by the text alone, even while
  // only entered items are chosen.
  await run((stock) => stock.find('phích'));
  expect(seen()).toEqual([2]);
  await run((stock) => stock.toggleEntered());
  expect([seen(), stock().search]).toEqual([[1, 2, 3], '']);
});

test('a new load shows its whole first group, and a failed or empty one changes nothing', async () => {
  const { run, enter, seen, stock } = await open();
  await run((stock) => stock.open(1));
  await enter(4, 1);
  // Since a stock is already shown, the hook keeps it for both answers, with the open group and
  // the entry.
  for (const answer of [undefined, []]) {
    load.mockResolvedValueOnce(answer);
    await run((stock) => stock.reload());
    expect(stock().rows).toEqual([{ ...item(4, 'Kệ tờ rơi'), count: 1 }]);
  }
  await run((stock) => stock.find('gấp'));
  // This load succeeds, so its new identity resets the view to the first group without a filter.
  // The search text itself stays.
  await run((stock) => stock.reload());
  expect([seen(), stock().search]).toEqual([[1, 2, 3], 'gấp']);
});
