import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import type { PlanRow } from './datePlan';
import { ViewItemOFF } from './ViewItemOFF';

const store = configureStore();
const leaveOf = (day: Partial<PlanRow>) => (
  <Provider store={store}>
    <ViewItemOFF
      day={day as PlanRow}
      isOpen
      hasOwnReason={false}
      reasonLabel=""
      onPick={jest.fn()}
      onNote={jest.fn()}
      actionUnPlanOFF={jest.fn()}
    />
  </Provider>
);

test('the state of a request is not shown on the next day, even if the day had it twice', async () => {
  await render(leaveOf({ shiftStatus: 'Chờ duyệt', statusChangeShop: 'Chờ duyệt' }));
  await screen.rerender(leaveOf({ phepTon: 'Phép tồn: 3' }));
  expect(screen.queryByText('Chờ duyệt')).toBeNull();
});
