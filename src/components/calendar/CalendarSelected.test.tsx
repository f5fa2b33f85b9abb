import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { CalendarSelected } from './CalendarSelected';

test('only days of the previous month can be chosen, though the calendar opens on the current one', async () => {
  jest.useFakeTimers({ now: new Date(2024, 4, 15), doNotFake: ['queueMicrotask'] });
  const choose = jest.fn();
  await render(
    <Provider store={configureStore()}>
      <CalendarSelected inMonth isBetween={false} minDate="2024-05-01" onChangeData={choose} />
    </Provider>,
  );
  await fireEvent.press(screen.getByLabelText('Thứ 5, 2 Tháng 5 2024'));
  expect(choose).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByLabelText('Tháng trước'));
  await fireEvent.press(screen.getByLabelText('Thứ 3, 30 Tháng 4 2024'));
  expect(choose).toHaveBeenCalledWith('2024-04-30');
});
