import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { touch } from '@/Themes/tokens';
import { DateWheel } from './DateWheel';

const chosen = jest.fn();

/** Refuses days after March. */
function Chooser() {
  const [day, setDay] = useState('2027-01-31');
  chosen(day);
  return <DateWheel day={day} onChange={(next) => next < '2027-04' && setDay(next)} />;
}

const report = (wheel: string, row: number) =>
  fireEvent.scroll(screen.getByLabelText(wheel), { nativeEvent: { contentOffset: { y: row * touch } } });
const rest = () => act(async () => jest.runAllTimers());

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  await render(
    <Provider store={configureStore()}>
      <Chooser />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

test('a wheel that follows another one reports its way late, which changes nothing', async () => {
  await report('Tháng', 1);
  expect(chosen).toHaveBeenLastCalledWith('2027-02-28');
  await report('Tháng', 2);
  await report('Ngày', 27);
  expect(chosen).toHaveBeenLastCalledWith('2027-03-31');

  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo).mockClear();
  await rest();
  expect(scrollTo).toHaveBeenCalledWith({ y: 30 * touch, animated: false });
  await report('Ngày', 27);
  expect(chosen).toHaveBeenLastCalledWith('2027-03-28');
});

test('a wheel turns back if its new choice is refused', async () => {
  await report('Tháng', 2);
  await report('Tháng', 5);
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo).mockClear();
  await rest();
  expect(scrollTo.mock.calls).toEqual([[{ y: 2 * touch, animated: false }]]);
  expect(chosen).toHaveBeenLastCalledWith('2027-03-31');
});
