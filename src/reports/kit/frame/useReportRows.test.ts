import { act, renderHook } from '@testing-library/react-native';
import { whileUnderway } from '@/storage/send/underway';
import { useReportRows } from './useReportRows';

jest.mock('@/core/overlay/toasts');
jest.mock('@/storage/visits/reportState');

interface Row {
  id: number;
  count: number | null;
  upload: number;
}

const report = { shopId: 5, reportId: 12, workDate: 20270101 };
const save = jest.fn();
const found = (upload: number): Row[] => [
  { id: 1, count: null, upload },
  { id: 2, count: 4, upload },
];
/** Each is called when the file answers. */
let answers: ((rows: Row[]) => void)[] = [];
const load = () => new Promise<Row[]>((answer) => answers.push(answer));
const answer = (place: number, rows: Row[]) => act(async () => answers[place]?.(rows));

beforeEach(() => {
  jest.clearAllMocks();
  answers = [];
});

const open = (version: number) =>
  renderHook((props: { version: number }) => useReportRows({ report, load, id: 'id', save, ...props }), {
    initialProps: { version },
  });

test('what is typed shows and is kept, but not while the report is on its way', async () => {
  const { result } = await open(0);
  await answer(0, found(0));
  const type = (count: number) =>
    act(async () => {
      const [row] = result.current.rows ?? [];
      if (row) result.current.form.onChange(row, { count });
    });
  await type(1);
  let arrive = () => {};
  await act(async () => void whileUnderway(report, () => new Promise<void>((end) => (arrive = end))));
  await type(2);
  expect([result.current.isFree, result.current.rows?.map(({ count }) => count)]).toEqual([false, [1, 4]]);
  await act(async () => arrive());
  await type(3);
  expect(save.mock.calls.map(([, values]) => values)).toEqual([{ count: 1 }, { count: 3 }]);
});

test('after a send the rows stay closed until they are read again, and an old answer changes nothing', async () => {
  const { result, rerender } = await open(0);
  await answer(0, found(0));
  const isOpen = () => result.current.rows?.map(result.current.form.isOpen);
  expect(isOpen()).toEqual([true, true]);
  await rerender({ version: 1 });
  await rerender({ version: 2 });
  expect(isOpen()).toEqual([false, false]);
  await answer(2, [...found(0), { id: 3, count: 1, upload: 1 }]);
  await answer(1, []);
  expect(isOpen()).toEqual([true, true, false]);
});

test('what is typed while the rows are read again stays, and nothing else of the old ones', async () => {
  const { result } = await open(0);
  await answer(0, found(0));
  await act(async () => void result.current.rewrite(async () => {}));
  await act(async () => {
    const [row] = result.current.rows ?? [];
    if (row) result.current.edit(row, { count: 7 });
  });
  await answer(
    1,
    found(0).map((row) => ({ ...row, count: null })),
  );
  expect(result.current.rows?.map(({ count }) => count)).toEqual([7, null]);
});
