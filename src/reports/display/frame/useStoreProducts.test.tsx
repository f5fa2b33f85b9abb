import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { useStoreProducts } from './useStoreProducts';

test('a server that does not answer keeps no report closed', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockReturnValue();
  globalThis.fetch = () => new Promise(() => {});
  const store = configureStore();
  const { result } = await renderHook(() => useStoreProducts(true), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(result.current).toEqual([]);
});
