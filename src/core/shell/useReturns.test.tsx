import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { fakeApp } from '@/platform/appState/index.fake';
import { fakeCamera } from '@/platform/camera/index.fake';
import { fakeUpdates } from '@/platform/updates/index.fake';
import { useUnsaved } from '../view/unsaved';
import { store } from './store';
import { useReturns } from './useReturns';

afterEach(() => jest.useRealTimers());

test.each([
  ['starts again', false, false, 1],
  ['goes on while a photo is taken', true, false, 0],
  ['goes on with what is not sent yet', false, true, 0],
])('after a return in another hour, the application %s', async (_, isOpen, isUnsaved, restarts) => {
  jest.useFakeTimers({ now: new Date('2027-03-01T09:59:50') });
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
  jest.setSystemTime(new Date('2027-03-01T10:00:10'));
  fakeApp.go('active');
  expect(fakeUpdates.restarts).toBe(restarts);
  await unmount();
});
