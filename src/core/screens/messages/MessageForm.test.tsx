import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { MessageForm, type MessageFormHandle } from './MessageForm';

const banner = createRef<MessageFormHandle>();
const pressed = jest.fn();

beforeEach(async () => {
  jest.useFakeTimers();
  pressed.mockClear();
  await render(
    <Provider store={configureStore()}>
      <MessageForm ref={banner} animation="slideY" callBack={pressed} />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

const show = (title: string, duration?: number) => act(() => banner.current?.showMessage(title, 'text', duration));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('a message leaves after its time, and a later one has its own', async () => {
  await show('first');
  await pass(1400);
  await show('second', 3000);
  await pass(2900);
  expect(screen.getByText('second')).toBeTruthy();
  await pass(100 + 550);
  expect(screen.queryByText('second')).toBeNull();
});

test('a press calls back, the close button does not', async () => {
  await show('first', 7000);
  await fireEvent.press(screen.getByText('first'));
  expect(pressed).toHaveBeenCalledTimes(1);
  await pass(550);
  expect(screen.queryByText('first')).toBeNull();
  await show('second', 7000);
  await fireEvent.press(screen.getByLabelText('Đóng'));
  await pass(550);
  expect([screen.queryByText('second'), pressed.mock.calls.length]).toEqual([null, 1]);
});
