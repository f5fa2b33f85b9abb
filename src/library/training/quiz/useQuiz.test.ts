import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useLeaving } from '@/core/navigation/leaving';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { useQuiz } from './useQuiz';

jest.mock('@/core/navigation/leaving');
jest.mock('@/core/overlay/toasts');
jest.mock('./MissingSheet');

test.each([
  ['shows at once', true],
  ['shows when it is sent again', false],
])('a passed quiz that was lost but arrived is sent only once: its arrival %s', async (_, isSeen) => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(useLeaving).mockReturnValue(() => undefined);
  eraseDatabases();
  await UpGradeDB();
  const quiz = { examId: 1, questionId: 1, answerId: 1, correct: true, locked: 0 };
  let isOnline = true;
  const saves = jest.fn();
  globalThis.fetch = async (address) => {
    if (String(address).includes('exam/save')) {
      saves();
      quiz.locked = 1;
      isOnline = isSeen;
      throw new TypeError('Failed to fetch');
    }
    if (!isOnline) throw new TypeError('Failed to fetch');
    return new Response(JSON.stringify([quiz]));
  };
  const open = async () => {
    const screen = await renderHook(() => useQuiz({} as never));
    await waitFor(() => expect(screen.result.current.rows).toHaveLength(1));
    return screen;
  };
  const first = await open();
  await act(async () => first.result.current.tick(quiz as never, true));
  await first.unmount();

  // What was ticked is still there.
  const { result } = await open();
  await waitFor(() => expect(result.current.rows[0]?.answer).toBe(true));
  await act(async () => result.current.send?.());
  expect(ToastError).toHaveBeenCalledTimes(isSeen ? 0 : 1);
  isOnline = true;
  await act(async () => result.current.send?.());
  await waitFor(() => expect(ToastSuccess).toHaveBeenCalledTimes(1));
  expect([saves.mock.calls.length, result.current.send]).toEqual([1, undefined]);
});

test('a refused quiz that the server locks later is not reported as sent', async () => {
  jest.clearAllMocks();
  jest.mocked(useLeaving).mockReturnValue(() => undefined);
  eraseDatabases();
  await UpGradeDB();
  const quiz = { examId: 1, questionId: 1, answerId: 1, correct: true, locked: 0 };
  globalThis.fetch = async (address) =>
    Response.json(String(address).includes('exam/save') ? { statusId: 400, messager: 'Hết hạn' } : [quiz]);
  const { result } = await renderHook(() => useQuiz({} as never));
  await waitFor(() => expect(result.current.rows).toHaveLength(1));
  await act(async () => result.current.tick(quiz as never, true));
  await act(async () => result.current.send?.());
  quiz.locked = 1;
  await act(async () => result.current.reload());
  await waitFor(() => expect(result.current.isOpen).toBe(false));
  expect([jest.mocked(ToastError).mock.calls, jest.mocked(ToastSuccess).mock.calls]).toEqual([[['Hết hạn']], []]);
});
