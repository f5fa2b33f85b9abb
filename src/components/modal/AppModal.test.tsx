import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { inFront } from '@/platform/windows';
import { AppModal } from './AppModal';

const store = configureStore();
const names = ['order', 'survey', 'message'];
const windows = (...open: string[]) => (
  <Provider store={store}>
    {names.map((name) => (
      <AppModal key={name} visible={open.includes(name)} onClose={jest.fn()}>
        <Text>{name}</Text>
      </AppModal>
    ))}
  </Provider>
);
const shown = () => names.filter((name) => screen.queryByText(name));

/** Returns the callback by which the phone reports that the window with this text has closed. */
function dismissal(text: string): () => void {
  let view = screen.getByText(text);
  while (!view.props.onDismiss && view.parent) view = view.parent;
  return view.props.onDismiss;
}

test('on an iPhone each window waits until the one in front has closed, also if that is a system window', async () => {
  jest.useFakeTimers();
  const unanswered = new Promise(() => undefined);
  await act(() => void inFront(unanswered));
  await render(windows('order'));
  expect(shown()).toEqual([]);
  const shot = Promise.resolve();
  await act(() => void inFront(shot));
  expect(shown()).toEqual([]);
  await act(() => jest.advanceTimersByTime(1000));
  expect(shown()).toEqual(['order']);

  await screen.rerender(windows('order', 'survey'));
  await screen.rerender(windows('order', 'survey', 'message'));
  expect(shown()).toEqual(['order']);
  const closed = dismissal('order');
  // A waiting window that is no longer wanted loses its turn.
  await screen.rerender(windows('message'));
  expect(shown()).toEqual([]);
  await act(closed);
  expect(shown()).toEqual(['message']);

  // A window that is wanted again while it is still closing waits, too.
  await screen.rerender(windows());
  await screen.rerender(windows('message'));
  expect(shown()).toEqual([]);
  await act(() => jest.advanceTimersByTime(1000));
  expect(shown()).toEqual(['message']);

  // A late report that the window closed earlier must not end its new turn.
  await screen.rerender(windows('message', 'survey'));
  await act(dismissal('message'));
  expect(shown()).toEqual(['message']);
  jest.useRealTimers();
});
