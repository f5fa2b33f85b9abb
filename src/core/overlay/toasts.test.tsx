import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { configureStore } from '../state/store';
import { OverlayHost } from './overlay';
import { closeRead, ToastError, ToastSuccess } from './toasts';

beforeEach(() => {
  jest.useFakeTimers();
});

const store = configureStore();
/** The application, with a modal window above it or without. */
const windows = (modal = false) => (
  <Provider store={store}>
    <OverlayHost>
      <Text>Form</Text>
    </OverlayHost>
    {modal && <OverlayHost />}
  </Provider>
);
const messages = () => ['one', 'two'].filter((text) => screen.queryByText(text));
const after = (wait: number) => act(() => jest.advanceTimersByTime(wait));
const tap = () => fireEvent(screen.getByText('Form'), 'touchEnd');

test.each<[string, (step: number) => unknown]>([
  ['a tap', tap],
  ['another screen', () => closeRead()],
  ['another window', (step) => screen.rerender(windows(step === 1))],
])('%s ends a message that was read, but not one that has just come', async (_, goOn) => {
  await render(windows());
  await act(() => ToastError('one'));
  await after(100);
  await goOn(1);
  await after(2000);
  expect(messages()).toEqual(['one']);
  await goOn(2);
  await after(1000);
  expect(messages()).toEqual([]);
});

test('an error without a text shows a general one', async () => {
  await render(windows());
  await act(() => ToastError(''));
  expect(screen.getByText(/^Kết nối với hệ thống thất bại/)).toBeOnTheScreen();
});

test('while the user goes on tapping, nothing moves', async () => {
  await render(windows());
  await act(() => ToastError('one'));
  for (let taps = 0; taps < 10; taps++) {
    await after(500);
    await tap();
  }
  expect(messages()).toEqual(['one']);
  await after(1000);
  expect(messages()).toEqual([]);
});

test('a message replaces one that was read, and is shown beside one that was not', async () => {
  await render(windows());
  await act(() => ToastError('one'));
  await after(200);
  await act(() => ToastSuccess('two'));
  await after(1000);
  expect(messages()).toEqual(['one', 'two']);
  await act(() => ToastError('one'));
  await after(1000);
  expect(messages()).toEqual(['one']);
});
