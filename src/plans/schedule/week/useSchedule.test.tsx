import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Navigation } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { configureStore } from '@/core/state/store';
import { WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import type { Change } from './schedule';
import { useSchedule } from './useSchedule';

jest.mock('@/core/navigation/leaving');
jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

test('changes are sent as they are now, until the server has accepted them', async () => {
  jest.mocked(confirm).mockResolvedValue(true);
  jest.spyOn(WorkingPlanAPI, 'GetCalendar').mockResolvedValue([]);
  const upload = jest.spyOn(WorkingPlanAPI, 'uploadPlanbyWeek');
  const { result } = await renderHook(() => useSchedule({} as Navigation), {
    wrapper: ({ children }) => <Provider store={configureStore()}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.month.data).toBeDefined());
  const change: Change = { shiftMode: 'ON', shopId: 1, workDate: '2027-03-04', totalMinute: 0, note: null };
  for (const [timeIn, isAccepted, isLost] of [
    ['08:00', false, true],
    ['09:00', false, false],
    ['09:00', true, false],
  ] as const) {
    await act(async () => result.current.add({ ...change, timeIn }));
    upload.mockResolvedValue({ isAccepted, isLost, text: '' });
    await act(() => result.current.sendScheduleChanges());
    expect(upload.mock.lastCall?.[0]).toMatchObject([{ timeIn: `${timeIn}:00` }]);
  }
  await act(() => result.current.sendScheduleChanges());
  expect(upload).toHaveBeenCalledTimes(3);
});
