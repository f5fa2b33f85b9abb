import { act, renderHook } from '@testing-library/react-native';
import type { WorkingInfo } from '@/storage/visits/workingDay';
import { sendMark } from './sendMark';
import type { DayNotes } from './sheetChecks';
import { useDaySheet } from './useDaySheet';
import { useListDay } from './useListDay';

jest.mock('./sendMark', () => ({ ...jest.requireActual('./sendMark'), sendMark: jest.fn() }));
jest.mock('./useAddress', () => ({ useAddress: () => '1 Lê Lợi' }));
jest.mock('./sheetChecks', () => ({ lacksAttendance: async () => true, lastCheckOut: async () => ({}) }));
jest.mock('@/core/checks/confirmAndSend', () => ({ confirmAndSend: ({ send }: { send: () => unknown }) => send() }));

const position = { latitude: 10.7, longitude: 106.7, accuracy: 5, mocked: false, timestamp: 0 };
const begins: WorkingInfo = { isStartAction: false, isEndAction: false, isShow: true, note: null };
const runs: WorkingInfo = { ...begins, isStartAction: true };
const typed = { note: 'Nghỉ ốm', noteEarly: 'Khám bệnh' };

const sheetOf = (info: WorkingInfo, notes: { current: DayNotes }) =>
  renderHook(() => useDaySheet({ info, position, locate: async () => position, notes }, jest.fn()));
const listOf = (info: WorkingInfo, reason: { current: string }) =>
  renderHook(() => useListDay({ info, position, locate: jest.fn(), reason }));

/** The reasons that were sent with the last mark. */
const sent = () => {
  const { note, noteEarly } = jest.mocked(sendMark).mock.lastCall?.[0] ?? {};
  return [note, noteEarly];
};

test('the reasons for an unusual end are kept until the server has them, and not sent with another day', async () => {
  const notes = { current: typed as DayNotes };
  const sheet = await sheetOf(runs, notes);
  for (const isAccepted of [false, true]) {
    jest.mocked(sendMark).mockResolvedValueOnce(isAccepted);
    await act(() => sheet.result.current.mark('Z'));
    expect(sent()).toEqual([typed.note, typed.noteEarly]);
  }
  expect(notes.current).toEqual({});

  // No answer comes to the start of the next day.
  const left = { current: typed };
  for (const [info, code] of [
    [begins, '1'],
    [runs, 'Z'],
  ] as const) {
    const next = await sheetOf(info, left);
    await act(() => next.result.current.mark(code));
    expect(sent()).toEqual([null, undefined]);
  }
});

test('a day can start once the phone finds a position that was missing when the sheet opened', async () => {
  const locate = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue(position);
  const sheet = { info: begins, position: undefined, locate, notes: { current: {} } };
  const { result } = await renderHook(() => useDaySheet(sheet, jest.fn()));
  expect(result.current.position).toBeUndefined();
  await act(() => result.current.mark('1'));
  expect(result.current.position).toBe(position);
});

test('a reason that the server already has is sent again, and the user is not asked for another', async () => {
  const { result } = await sheetOf({ ...runs, note: 'Họp' }, { current: {} });
  expect(result.current.asks.note).toBe(false);
  await act(() => result.current.mark('Z'));
  expect(sent()).toEqual(['Họp', undefined]);
});

test('the store list does not send a reason with another day, either', async () => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-7 * 60);
  const reason = { current: typed.note };
  for (const [info, code, note] of [
    [runs, 'Z', typed.note],
    [begins, '1', null],
    [runs, 'Z', null],
  ] as const) {
    const { result } = await listOf(info, reason);
    await act(() => result.current.mark(code));
    expect(sent()[0]).toBe(note);
  }
});
