import { act, renderHook, waitFor } from '@testing-library/react-native';
import { ToastSuccess } from '@/core/overlay/toasts';
import { UpGradeDB } from '@/storage/database';
import { readDraft } from '@/storage/drafts/drafts';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { hasEntries } from '@/storage/visits/reportState';
import { useLines } from './useLines';

jest.mock('@/core/overlay/toasts');

test('saving a new line ends its draft in the same write, because the application may end then', async () => {
  await UpGradeDB();
  const visit = { shopId: 5, workDate: 20270101, reportId: 12 };
  const { result } = await renderHook(() => useLines(visit));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  await act(async () => result.current.add());
  await act(async () =>
    result.current.form?.edit({ dealerId: 1, competitorId: 900, categoryId: 2, quantityValue: 12 }),
  );
  const then = jest.fn();
  jest.mocked(ToastSuccess).mockImplementationOnce(() => {
    then(Promise.all([readDraft(draftOfDay(visit, 'SELLIN')), hasEntries(visit)]));
  });
  await act(async () => result.current.form?.save());
  expect(await then.mock.lastCall?.[0]).toEqual([undefined, true]);
  expect(result.current.rows).toMatchObject([{ quantityValue: 12 }]);
});
