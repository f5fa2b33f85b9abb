import { act, renderHook } from '@testing-library/react-native';
import { whileUnderway } from '@/storage/send/underway';
import { noteEntry } from '@/storage/visits/reportState';
import { useReportRows } from './useReportRows';

jest.mock('@/core/overlay/toasts');
jest.mock('@/storage/visits/reportState');

interface Row {
  id: number;
  count: number | null;
}

const visit = { shopId: 5, reportId: 12, workDate: 20270101 };
const save = jest.fn();
const found: Row[] = [
  { id: 1, count: null },
  { id: 2, count: 4 },
];
/** The functions that resolve the loads, in the order of the calls. */
let answers: ((rows: Row[]) => void)[] = [];
const load = () => new Promise<Row[]>((answer) => answers.push(answer));
const answer = (index: number, rows: Row[]) => act(async () => answers[index]?.(rows));

beforeEach(() => {
  jest.clearAllMocks();
  answers = [];
});

const open = (version: number, isSent = false) =>
  renderHook(
    (props: { version: number }) => useReportRows({ report: { visit, isSent }, load, id: 'id', save, ...props }),
    { initialProps: { version } },
  );

test('entries are shown and saved, except while the report is being sent', async () => {
  const { result } = await open(0);
  await answer(0, found);
  const type = (count: number) =>
    act(async () => {
      const [row] = result.current.rows ?? [];
      if (row) result.current.form.onChange(row, { count });
    });
  await type(1);
  let arrive = () => {};
  await act(async () => void whileUnderway(visit, () => new Promise<void>((end) => (arrive = end))));
  await type(2);
  expect([result.current.isFree, result.current.rows?.map(({ count }) => count)]).toEqual([false, [1, 4]]);
  await act(async () => arrive());
  await type(3);
  expect(save.mock.calls.map(([, values]) => values)).toEqual([{ count: 1 }, { count: 3 }]);
});

test('an entry that a sent report still accepts does not reopen it', async () => {
  const { result } = await open(0, true);
  await answer(0, found);
  await act(async () => {
    result.current.share(
      () => true,
      { count: 5 },
      () => save('note'),
    );
  });
  expect([result.current.form.canEdit(), result.current.rows?.map(({ count }) => count)]).toEqual([false, [5, 5]]);
  expect([save.mock.calls, jest.mocked(noteEntry).mock.calls]).toEqual([[['note']], []]);
});

test('after another choice, rows are closed until they are loaded, and an outdated load changes nothing', async () => {
  const { result, rerender } = await open(0);
  await answer(0, found);
  const isOpen = () => result.current.form.canEdit();
  expect(isOpen()).toBe(true);
  await rerender({ version: 1 });
  await rerender({ version: 2 });
  expect(isOpen()).toBe(false);
  await answer(2, [...found, { id: 3, count: 1 }]);
  await answer(1, []);
  expect([isOpen(), result.current.rows?.length]).toEqual([true, 3]);
});

test('an entry made while the rows are loaded again is kept; every other value is replaced', async () => {
  const { result } = await open(0);
  await answer(0, found);
  await act(async () => void result.current.rewrite(async () => {}));
  await act(async () => {
    const [row] = result.current.rows ?? [];
    if (row) result.current.edit(row, { count: 7 });
  });
  await answer(
    1,
    found.map((row) => ({ ...row, count: null })),
  );
  expect(result.current.rows?.map(({ count }) => count)).toEqual([7, null]);
});
