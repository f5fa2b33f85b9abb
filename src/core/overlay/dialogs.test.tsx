import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '../state/store';
import {
  alertConfirm,
  alertError,
  alertNotify,
  alertWarning,
  confirm,
  Message,
  MessageAction,
  MessageAction2,
} from './dialogs';
import { OverlayHost } from './overlay';

const store = configureStore();
/** The application, with a modal window above it or without. */
const windows = (modal = false) => (
  <Provider store={store}>
    <OverlayHost />
    {modal && <OverlayHost />}
  </Provider>
);

const shown = () => screen.queryAllByText(/./).map((text) => text.children.join(''));
const press = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));
const beside = () => screen.getByLabelText('Đóng', { includeHiddenElements: true });
const nothing = () => undefined;

test.each([
  ['Lỗi|a|Đóng', () => alertError('a')],
  ['Chú ý|a|Đóng', () => alertWarning('a')],
  ['Thông báo|a|Đóng', () => alertNotify('a')],
  ['T|a|Huỷ|Ok', () => Message('T', 'a', nothing)],
  ['T|a|Thôi|Gửi', () => Message('T', 'a', nothing, nothing, 'Gửi', 'Thôi')],
  ['T|a|Không|Có', () => alertConfirm('T', 'a', nothing)],
  ['Xác nhận|a|Không|Đi đến', () => MessageAction('a', nothing, 'Không', 'Đi đến')],
  ['Xác nhận|a|Lấy lại vị trí|Chấm công', () => MessageAction2('a', nothing, nothing, 'Lấy lại vị trí', 'Chấm công')],
])('a dialog shows %s', async (texts, open) => {
  await render(windows());
  await act(open);
  expect(shown().join('|')).toBe(texts);
});

test('a question closes by its buttons only, and each runs its own action', async () => {
  const done: string[] = [];
  const ask = () => Message('T', 'a', () => done.push('ok'));
  await render(windows());
  await act(ask);
  await fireEvent.press(beside());
  expect(shown()).toContain('T');
  await press('Huỷ');
  expect([shown(), done]).toEqual([[], []]);
  await act(ask);
  await press('Ok');
  expect([shown(), done]).toEqual([[], ['ok']]);
});

test('of several dialogs one shows at a time', async () => {
  await render(windows());
  await act(() => {
    alertError('a');
    alertNotify('b');
  });
  expect(shown()).toEqual(['Thông báo', 'b', 'Đóng']);
  await press('Đóng');
  expect(shown()).toEqual(['Lỗi', 'a', 'Đóng']);
});

test('a message closes by a tap beside it', async () => {
  await render(windows());
  await act(() => alertError('a'));
  await fireEvent.press(beside());
  expect(shown()).toEqual([]);
});

test('a message stays when its window closes', async () => {
  await render(windows(true));
  await act(() => alertError('a'));
  await screen.rerender(windows());
  expect(shown()).toContain('a');
});

test('when the window below closes, a question is answered with no and a choice is not made', async () => {
  const choice = jest.fn();
  let answer: Promise<boolean> | undefined;
  await render(windows(true));
  await act(() => {
    answer = confirm('T', 'a');
    MessageAction2('a', choice, choice);
  });
  await screen.rerender(windows());
  expect(await answer).toBe(false);
  expect(choice).not.toHaveBeenCalled();
});
