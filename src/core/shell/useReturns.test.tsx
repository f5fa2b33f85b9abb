import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { fakeApp } from '@/platform/appState/index.fake';
import { fakeCamera } from '@/platform/camera/index.fake';
import { fakeUpdates } from '@/platform/updates/index.fake';
import { holding, useUnsaved } from '../view/unsaved';
import { store } from './store';
import { useReturns } from './useReturns';

afterEach(() => jest.useRealTimers());

const later = (milliseconds: number) => () => new Promise((end) => setTimeout(end, milliseconds));

test.each([
  ['starts again', false, false, undefined, 1],
  ['starts again after a send of another day whose reply has arrived meanwhile', false, false, later(100), 1],
  ['goes on while a send waits for its reply', false, false, later(5000), 0],
  ['goes on while a photo is taken', true, false, later(100), 0],
  ['goes on with what is not sent yet', false, true, undefined, 0],
])('after a return in another hour, the application %s', async (_, isOpen, isUnsaved, send, restarts) => {
  jest.useFakeTimers({ now: new Date('2020-03-01T09:59:50') });
  fakeUpdates.restarts = 0;
  const screen = () => {
    useReturns(jest.fn());
    useUnsaved(isUnsaved);
  };
  const { unmount } = await renderHook(screen, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  fakeCamera.isOpen = isOpen;
  fakeApp.go('background');
  jest.setSystemTime(new Date('2020-03-01T10:00:10'));
  void (send && holding(send()));
  fakeApp.go('active');
  await jest.advanceTimersByTimeAsync(1000);
  expect(fakeUpdates.restarts).toBe(restarts);
  await unmount();
});
