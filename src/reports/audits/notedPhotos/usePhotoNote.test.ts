import { act, renderHook, waitFor } from '@testing-library/react-native';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { usePhotoNote } from './usePhotoNote';

const report = { shopId: 5, reportId: 204, workDate: 20270101 };
const open = (reportId = 204) => renderHook(() => usePhotoNote({ ...report, reportId }));

test('a typed text is restored in its own report until its photo is taken', async () => {
  eraseDatabases();
  await UpGradeDB();
  const first = await open();
  for (const text of ['Kệ', 'Kệ thiếu', 'Kệ thiếu giá']) await act(() => first.result.current.write(text));
  await first.unmount();
  const [other, again] = [await open(205), await open()];
  await waitFor(() => expect(again.result.current.text).toBe('Kệ thiếu giá'));
  expect(other.result.current.text).toBeUndefined();

  // The user begins the next text while the first photo is still being saved.
  await act(() => again.result.current.write('Kệ đổ'));
  await act(() => again.result.current.end('Kệ thiếu giá'));
  expect(again.result.current.text).toBe('Kệ đổ');
  await act(() => again.result.current.end('Kệ đổ'));
  await again.unmount();
  const last = await open();
  await act(() => new Promise((later) => setTimeout(later, 50)));
  expect(last.result.current.text).toBeUndefined();
});
