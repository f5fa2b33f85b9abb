import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { BottomConfirm, type BottomConfirmHandle } from './BottomConfirm';
import { ModalNotify } from './ModalNotify';

// Windows open at once here, and don't wait until those of an earlier test have closed.
jest.mock('@/platform/windows', () => jest.requireActual('@/platform/windows/index.ts'));

const store = configureStore();
const wrapper = ({ children }: { children: React.ReactNode }) => <Provider store={store}>{children}</Provider>;

test('a notice that was closed comes back only when it is asked for again', async () => {
  const closed = jest.fn();
  const view = await render(<ModalNotify visible messager="Đã lưu" handleVisibleModal={closed} />, { wrapper });
  await fireEvent.press(screen.getByText('OK'));
  expect(closed).toHaveBeenCalledWith(false);
  await view.rerender(<ModalNotify visible messager="Đã lưu" />);
  expect(screen.queryByText('Đã lưu')).toBeNull();
  await view.rerender(<ModalNotify visible={false} messager="Đã lưu" />);
  await view.rerender(<ModalNotify visible messager="Đã lưu" />);
  expect(screen.getByText('Đã lưu')).toBeTruthy();
});

test.each([
  ['a text', { messager: 'Lưu 3 hình?' }],
  ['a ready view', { messager: <Text>Lưu 3 hình?</Text> }],
  ['what draws one', { messager: () => <Text>Lưu 3 hình?</Text>, isMessageView: true }],
])('a notice shows %s', async (_, props) => {
  await render(<ModalNotify visible {...props} />, { wrapper });
  expect(screen.getByText('Lưu 3 hình?')).toBeTruthy();
});

test('"Đồng ý" leaves a notice open until its caller closes it', async () => {
  const agreed = jest.fn();
  await render(<ModalNotify visible isChoose titleConfirm="Đóng" messager="Gửi?" handleOnAgree={agreed} />, {
    wrapper,
  });
  await fireEvent.press(screen.getByText('Đồng ý'));
  expect(agreed).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Gửi?')).toBeTruthy();
  expect(screen.getByText('Từ chối')).toBeTruthy();
});

test('a confirmation is opened by its ref and closed by "Hủy"', async () => {
  const sheet = createRef<BottomConfirmHandle>();
  const confirmed = jest.fn();
  await render(<BottomConfirm ref={sheet} title="Xoá hình?" onConfirm={confirmed} />, { wrapper });
  expect(screen.toJSON()).toBeNull();
  await act(async () => sheet.current?.show());
  await fireEvent.press(screen.getByText('Đồng ý'));
  expect(confirmed).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('Hủy'));
  expect(screen.toJSON()).toBeNull();
});
