import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { LoadingDefault, type LoadingProps } from './LoadingDefault';
import { LoadingViewGLN, LoadingViewVelmar, LoadingViewZeph } from './looks';

const store = configureStore();
const wrapper = ({ children }: { children: React.ReactNode }) => <Provider store={store}>{children}</Provider>;

test.each([
  [LoadingDefault, '', 'Đang tải...'],
  [LoadingViewVelmar, undefined, 'Đang tải dữ liệu'],
  [LoadingViewVelmar, ' ', ' '],
])('%p titled "%s" reads "%s"', async (Look, title, text) => {
  await render(<Look isLoading title={title} />, { wrapper });
  expect(screen.getByText(text, { normalizer: (found) => found })).toBeTruthy();
});

test('each loading period counts down from 30 and stays at 0', async () => {
  jest.useFakeTimers();
  const view = await render(<LoadingViewZeph isLoading />, { wrapper });
  const show = (props: LoadingProps) => view.rerender(<LoadingViewZeph {...props} />);
  expect(screen.getByText('30')).toBeTruthy();
  for (let second = 0; second < 45; second++) await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getByText('0')).toBeTruthy();
  await show({ isLoading: false });
  expect(screen.toJSON()).toBeNull();
  await show({ isLoading: true });
  expect(screen.getByText('30')).toBeTruthy();
  jest.useRealTimers();
});

test('some editions show the countdown only on their home screen', async () => {
  const view = await render(<LoadingViewGLN isLoading />, { wrapper });
  expect(screen.queryByText('30')).toBeNull();
  await view.rerender(<LoadingViewGLN isLoading isHome />);
  expect(screen.getByText('30')).toBeTruthy();
});
