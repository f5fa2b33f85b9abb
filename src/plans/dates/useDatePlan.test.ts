import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Navigation } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { PLANSR_ACTION, SR_PLAN_GETLIST } from '@/storage/plans/shiftPlans';
import { type PlanRow, toggleStore } from './datePlan';
import { kinds } from './kinds';
import { useDatePlan } from './useDatePlan';

jest.mock('@/core/navigation/leaving');
jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');
jest.mock('@/storage/download/masterData');
jest.mock('@/storage/menus/downloadMenu');
jest.mock('@/storage/plans/shiftPlans');

const lost = { isAccepted: false, isLost: true, text: '' };

test.each([
  ['lost', lost, [1001, 'ADD']],
  ['a refusal', { ...lost, isLost: false }, undefined],
])('a store that is added back is sent only if its removal was lost: %s', async (_, answer, expected) => {
  const store = { shopId: 1001, status: 1, statusMain: 1, notes: 'kiểm kê' };
  jest.clearAllMocks();
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(SR_PLAN_GETLIST).mockResolvedValue({ table1: [{ shopId: 7 }, store], table: [], table2: [] });
  jest.mocked(PLANSR_ACTION).mockResolvedValue(answer);
  const { result } = await renderHook(() => useDatePlan(kinds.salesStaff, {} as Navigation));
  await waitFor(() => expect(result.current.canSend).toBe(true));
  const asked: unknown[] = [];
  for (const on of [false, true]) {
    await act(async () => result.current.plan.change((known) => toggleStore(known, known.rows[1] as PlanRow, on)));
    await act(() => result.current.sendPlanChanges());
    const [, item] = jest.mocked(PLANSR_ACTION).mock.lastCall?.[0] ?? [];
    asked.push(item && [item.ShopId, item.LastStatus]);
  }
  expect(asked).toEqual([[1001, 'DEL'], expected]);
});
