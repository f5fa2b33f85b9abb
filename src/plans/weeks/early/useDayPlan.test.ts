import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { PLAN_uploadData, WORKINGPLAN_GetList } from '@/storage/plans/shiftPlans';
import type { DayPlanRow } from './dayPlan';
import { useDayPlan } from './useDayPlan';

jest.mock('@/core/navigation/leaving');
jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');
jest.mock('@/core/state/store', () => ({ useAppState: () => ({}) }));
jest.mock('@/storage/plans/shiftPlans');

test('a switch that is turned back after a lost send still has to be sent', async () => {
  const row = { stt: 0, shopId: 1, isWorking: 1 } as DayPlanRow;
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(WORKINGPLAN_GetList).mockResolvedValue([row]);
  jest.mocked(PLAN_uploadData).mockResolvedValue({ isAccepted: false, isLost: true, text: '' });
  const { result } = await renderHook(() => useDayPlan({} as Navigation));
  await waitFor(() => expect(result.current.rows).toHaveLength(1));
  for (const isWorking of [0, 1]) {
    await act(async () => result.current.turn(row));
    await act(() => result.current.save());
    expect(jest.mocked(PLAN_uploadData).mock.lastCall).toEqual([[{ ...row, isWorking }]]);
    expect(jest.mocked(useLeaving).mock.lastCall?.[0].hasEntries).toBe(true);
  }
});
