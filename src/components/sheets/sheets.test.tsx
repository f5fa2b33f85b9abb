import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { closeTopOverlay, OverlayHost } from '@/core/overlay/overlay';
import { configureStore } from '@/core/state/store';
import type { SheetFrame } from './SheetFrame';
import { hideSheet, registerSheet, type SheetProps } from './sheets';

// The frame's animations don't run in tests. Here a sheet closes at once, or as `mockSlideOut` says.
let mockSlideOut: ((done: () => void) => void) | undefined;
jest.mock('./SheetFrame', () => ({
  SheetFrame: ({ children, onSlideOut }: Pick<ComponentProps<typeof SheetFrame>, 'children' | 'onSlideOut'>) => {
    if (mockSlideOut) onSlideOut(mockSlideOut);
    return children;
  },
}));

const store = configureStore();
const show = () =>
  render(
    <Provider store={store}>
      <OverlayHost />
    </Provider>,
  );

const showStore = registerSheet('store', ({ payload }: { payload: string }) => <Text>{payload}</Text>);

test('a sheet returns the result that closed it first', async () => {
  await show();
  const events: unknown[] = [];
  let answer: Promise<unknown> | undefined;
  await act(async () => {
    answer = showStore('Cửa hàng 1', {
      onBeforeShow: () => events.push('before'),
      onClosed: (result) => events.push(result),
    });
  });
  expect(screen.getByText('Cửa hàng 1')).toBeTruthy();
  await act(async () => {
    hideSheet('store', 'first');
    hideSheet('store', 'second');
  });
  expect(await answer).toBe('first');
  expect(events).toEqual(['before', 'first']);
  expect(screen.queryByText('Cửa hàng 1')).toBeNull();
});

test('without an id the newest sheet closes', async () => {
  await show();
  await act(async () => {
    void showStore('under');
    void showStore('over');
  });
  await act(async () => hideSheet());
  expect(screen.queryByText('over')).toBeNull();
  expect(screen.getByText('under')).toBeTruthy();
  await act(async () => hideSheet());
});

test('the function that a registration returns opens its own sheet, even if another one has taken the id', async () => {
  const openFirst = registerSheet('day', () => <Text>first</Text>);
  registerSheet('day', () => <Text>second</Text>);
  await show();
  await act(async () => void openFirst());
  expect(screen.getByText('first')).toBeTruthy();
  await act(async () => hideSheet('day'));
});

test('the back button closes a sheet, but not while the sheet holds itself open', async () => {
  let hold: SheetProps['hold'] = () => {};
  const open = registerSheet('sending', (sheet: SheetProps) => {
    hold = sheet.hold;
    return <Text>Đang gửi</Text>;
  });
  await show();
  await act(async () => void open());
  const ask = jest.fn();
  for (const how of [true, ask, false]) {
    hold(how);
    await act(async () => void closeTopOverlay());
    expect(!!screen.queryByText('Đang gửi')).toBe(!!how);
  }
  expect(ask).toHaveBeenCalledTimes(1);
});

test('a sheet that slides out asks no more questions', async () => {
  const ask = jest.fn();
  const open = registerSheet('confirmed', ({ hold }: SheetProps) => {
    useEffect(() => hold(ask));
    return <Text>Xác nhận</Text>;
  });
  let done = () => {};
  mockSlideOut = (end) => {
    done = end;
  };
  await show();
  await act(async () => void open());
  hideSheet('confirmed');
  await act(async () => void closeTopOverlay());
  expect(ask).not.toHaveBeenCalled();
  await act(async () => done());
  expect(screen.queryByText('Xác nhận')).toBeNull();
  mockSlideOut = undefined;
});

test('whoever waits for a sheet gets undefined when the window around it closes', async () => {
  const { unmount } = await show();
  let answer: Promise<unknown> | undefined;
  await act(async () => {
    answer = showStore('in a modal');
  });
  await unmount();
  expect(await answer).toBeUndefined();
});

test('a sheet that cannot be drawn shows a notice, and whoever waits for it gets undefined', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  await show();
  let answer: Promise<unknown> | undefined;
  await act(async () => {
    answer = showStore({ name: 'Cửa hàng 1' } as never);
  });
  await fireEvent.press(screen.getByText('Đóng'));
  expect(await answer).toBeUndefined();
  expect(screen.queryByText('Đóng')).toBeNull();
});
