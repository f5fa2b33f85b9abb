import { act, renderHook } from '@testing-library/react-native';
import { confirm } from '../overlay/dialogs';
import { ToastError } from '../overlay/toasts';
import { usePeriodData } from './usePeriodData';

jest.mock('../overlay/dialogs');
jest.mock('../overlay/toasts');

type Answer = (rows: string[] | undefined) => void;

/** A server whose answers the test gives, by month. */
async function opened() {
  const answers: Record<string, { resolve: Answer; reject: (error: Error) => void }> = {};
  const load = (month: string) =>
    new Promise<string[] | undefined>((resolve, reject) => {
      answers[month] = { resolve, reject };
    });
  const onError = jest.fn();
  const { result } = await renderHook(() => usePeriodData({ load, initialPeriod: 'May', onError }));
  const { choose } = result.current;
  await act(async () => answers.May?.resolve(['a day in May']));
  const show = (month: string) => act(async () => void result.current.show(month));
  /** Chooses in a sheet that was opened before any data had come. */
  const chooseEarly = (month: string) => act(async () => void choose(async () => month));
  return {
    answers,
    onError,
    show,
    chooseEarly,
    now: () => [result.current.period, result.current.data, result.current.isLoading],
  };
}

test('the latest choice wins over a late answer and a late failure', async () => {
  const { answers, onError, show, now } = await opened();
  await show('June');
  await show('July');
  await show('August');
  expect(now()).toEqual(['August', ['a day in May'], true]);
  await act(async () => answers.August?.resolve(['a day in August']));
  await act(async () => answers.June?.resolve(['a day in June']));
  await act(async () => answers.July?.reject(new Error('too late')));
  expect(now()).toEqual(['August', ['a day in August'], false]);
  expect(onError).not.toHaveBeenCalled();
});

test('a failed load keeps the old rows, under their own period', async () => {
  const { answers, onError, show, now } = await opened();
  await show('June');
  await act(async () => answers.June?.reject(new Error('no network')));
  expect(now()).toEqual(['May', ['a day in May'], false]);
  expect(onError).toHaveBeenCalledWith('no network');
});

test('a refusal is shown, even if the choice began before there were rows', async () => {
  const { answers, chooseEarly, now } = await opened();
  await chooseEarly('June');
  await act(async () => answers.June?.resolve(undefined));
  expect(now()).toEqual(['May', ['a day in May'], false]);
  expect(ToastError).toHaveBeenCalledWith('Chưa tải được dữ liệu');
});

test('a failure is shown even without `onError`', async () => {
  const load = () => Promise.reject(new Error('Kỳ này đã khoá'));
  await renderHook(() => usePeriodData({ load, initialPeriod: 'May' }));
  expect(ToastError).toHaveBeenCalledWith('Kỳ này đã khoá');
});

test('entries are not replaced without a question', async () => {
  const load = jest.fn(async (month: string) => month);
  const { result } = await renderHook(() =>
    usePeriodData({ load, initialPeriod: 'May', hasEntries: (text) => text.endsWith('typed') }),
  );
  await act(async () => result.current.change((text) => `${text}, typed`));
  jest.mocked(confirm).mockResolvedValueOnce(false).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await act(() => result.current.reload());
  await act(() => result.current.choose(async () => 'June'));
  expect([result.current.data, load.mock.calls.length]).toEqual(['May, typed', 1]);
  await act(() => result.current.choose(async () => 'June'));
  await act(() => result.current.reload());
  expect([result.current.data, jest.mocked(confirm).mock.calls.length]).toEqual(['June', 3]);
});
