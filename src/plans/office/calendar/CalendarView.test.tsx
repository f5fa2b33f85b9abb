import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { CalendarView } from './CalendarView';

test('the pressed day opens, not the one with the same number in the month before', async () => {
  const [before, own] = ['before', 'own'].map((ShiftType) => ({ DayOfWeek: 2, DayValue: 30, ShiftType }));
  const weeks = [before, own].map((day) => ({ dataWeek: JSON.stringify([day]) }));
  jest.spyOn(WorkingPlanAPI, 'PlanOfficeByMonth').mockResolvedValue(weeks);
  const details = jest.spyOn(WorkingPlanAPI, 'PlanOfficeDetailByDay').mockResolvedValue([]);
  await render(
    <Provider store={configureStore()}>
      <CalendarView />
    </Provider>,
  );
  await fireEvent.press(await screen.findByText('own'));
  expect(details.mock.calls).toEqual([[own]]);
});
