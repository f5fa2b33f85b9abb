/*
 * Checks what happens when the answer to a confirmation is lost: the hook loads the month again
 * and accepts the day only if the month shows what was entered. Each case starts with an empty
 * database and one unsent photo, then looks at the callback, the alert, the photo's record and the
 * sending of files.
 */
import { act, renderHook } from '@testing-library/react-native';
import { plainAlert } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { PostFile } from '@/storage/send/photoFiles';
import type { DayEntry } from './monthRows';
import { useDayConfirmation } from './useDayConfirmation';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/send/photoFiles');

const entry = { employeeId: 7, workDate: '2027-01-05', shift: 'HC', color: '', ot: 0 } as DayEntry;

// In the second case shift and overtime already match what is entered, but nothing differs from
// `entry`, so the match proves nothing. In the third the colour has changed, yet the shift is "S"
// and not "HC".
test.each<[string, Partial<DayEntry> | undefined, boolean]>([
  ['the month shows it', { color: 'green' }, true],
  ['the month is as it was', {}, false],
  ['the month shows another one', { color: 'green', shift: 'S' }, false],
  ['the month does not come', undefined, false],
])('a confirmation whose answer is lost while %s', async (_, change, isConfirmed) => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await InsertPhotosItem({ photoType: 'PGTimeSheet', photoDesc: '7_2027-01-05', photoPath: 'file://Photo/a.jpg' });
  // Spreading undefined adds nothing, so the last case has a plain copy of `entry`, which is never
  // delivered because the month request fails too.
  const now = { ...entry, ...change };
  globalThis.fetch = async (address) => {
    // The confirmation fails in every case, the month only in the case without `change`. Any other
    // request gets the reply below, whose status 200 lets the check before the confirmation pass.
    const isLost = String(address).endsWith('/confirmday') || (!change && String(address).endsWith('/pgtimesheet'));
    if (isLost) throw new TypeError('Failed to fetch');
    return new Response(JSON.stringify({ statusId: 200, data: { table: [{ employeeId: 7, detail: [now] }] } }));
  };
  const onConfirmed = jest.fn();
  const { result } = await renderHook(() => useDayConfirmation({ entry, day: entry, onConfirmed }));
  await act(async () => {
    result.current.setShift('HC');
    result.current.setNote('Làm cả ngày');
  });
  // This needs an `act` of its own: `confirm` reads shift and note from the render that made it.
  // Called together with the setters, it would still see empty texts and stop at the first alert.
  await act(() => result.current.confirm());
  expect(onConfirmed.mock.calls).toEqual(isConfirmed ? [[now]] : []);
  expect(plainAlert).toHaveBeenCalledTimes(isConfirmed ? 0 : 1);
  expect(await photosOf({ photoType: 'PGTimeSheet', unsent: 'record' })).toHaveLength(isConfirmed ? 0 : 1);
  expect(PostFile).toHaveBeenCalledTimes(1);
});
