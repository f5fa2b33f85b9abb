import { act, renderHook } from '@testing-library/react-native';
import { fakeApp } from '@/platform/appState/index.fake';
import { fakePush } from '@/platform/push/index.fake';
import { emit } from './events';
import { useBackButton, useEvent, useForeground } from './hooks';
import { onPush } from './push';

test('listeners see the latest state of their component until it unmounts', async () => {
  const heard: unknown[] = [];
  const { rerender, unmount } = await renderHook(
    ({ name }: { name: string }) => {
      useEvent('JUMP_TOTAB', (page) => heard.push([name, page]));
      useBackButton(() => heard.push([name, 'back']) > 0);
    },
    { initialProps: { name: 'first' } },
  );
  emit('JUMP_TOTAB', 2);
  await rerender({ name: 'second' });
  emit('JUMP_TOTAB', 3);
  expect(fakeApp.pressBack()).toBe(true);
  await unmount();
  emit('JUMP_TOTAB', 4);
  expect(fakeApp.pressBack()).toBe(false);
  expect(heard).toEqual([
    ['first', 2],
    ['second', 3],
    ['second', 'back'],
  ]);
});

test('only a return to the foreground calls the listener, with the time when the application was left', async () => {
  jest.useFakeTimers({ now: new Date('2027-03-01T09:40:00') });
  const returned = jest.fn();
  await renderHook(() => useForeground(returned));
  await act(() => {
    fakeApp.go('inactive');
    fakeApp.go('background');
  });
  jest.setSystemTime(new Date('2027-03-01T10:05:00'));
  expect(returned).not.toHaveBeenCalled();
  fakeApp.go('active');
  expect(returned.mock.calls).toEqual([[new Date('2027-03-01T09:40:00')]]);
  fakeApp.go('active');
  expect(returned).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('root and home each get every message, and once the one that started the application', () => {
  const heard: string[] = [];
  const listen = (name: 'root' | 'home') =>
    onPush(name, {
      initial: (message) => heard.push(`${name} started by ${message?.data?.type}`),
      foreground: ({ data }) => heard.push(`${name} ${data?.type}`),
    });
  fakePush.startFrom({ data: { type: 'InApp' } });
  listen('root');
  const stop = listen('home');
  fakePush.deliver('foreground', { data: { type: 'A' } });
  stop();
  fakePush.deliver('foreground', { data: { type: 'B' } });
  listen('home');
  expect(heard).toEqual(['root started by InApp', 'home started by InApp', 'root A', 'home A', 'root B']);
});
