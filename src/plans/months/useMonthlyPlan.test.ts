import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { type MonthPlanDay, type MonthPlanEntry, WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { planDay } from './DayPlanSheet';
import { nothingChosen } from './dayChoice';
import { useMonthlyPlan } from './useMonthlyPlan';

jest.mock('@/core/navigation/leaving');
jest.mock('@/core/overlay/toasts');
jest.mock('@/core/state/store', () => ({
  useAppState: (select: (state: object) => unknown) => select({ userinfo: { employeeId: 12 }, kpiinfo: {} }),
}));
jest.mock('./DayPlanSheet', () => ({ planDay: jest.fn() }));

test('a refused day that is planned again is sent until the server has accepted it', async () => {
  const refused = { ShopId: 7, ShiftType: 'ON', ShiftCode: 'HC', Status: -1, Note: null } as MonthPlanEntry;
  const again = { ...refused, Status: 3 };
  const day = { dayInt: 20270201, date: '2027-02-01', planData: JSON.stringify([refused]) } as MonthPlanDay;
  jest.spyOn(WorkingPlanAPI, 'GetPlanByMonth').mockResolvedValue({ days: [day], shops: [], shifts: [] });
  const upload = jest.spyOn(WorkingPlanAPI, 'uploadPlanbyMonth');
  jest.mocked(planDay).mockResolvedValue({ choice: nothingChosen, entries: [again] });
  const { result } = await renderHook(() => useMonthlyPlan({} as Navigation));
  await waitFor(() => expect(result.current.plan).toBeDefined());
  await act(() => result.current.open(day));
  for (const isAccepted of [false, true]) {
    upload.mockResolvedValue({ isAccepted, isLost: !isAccepted, text: '' });
    await act(() => result.current.send());
    expect(upload.mock.lastCall?.[0]).toEqual([{ ...again, PlanDate: '2027-02-01' }]);
    expect(result.current.month.data?.isChanged).toBe(!isAccepted);
  }
  expect([ToastError, ToastSuccess, upload].map((told) => jest.mocked(told).mock.calls.length)).toEqual([1, 1, 2]);
});
