/*
 * Checks that a search text applies only to the rows for which it was typed.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSearch } from './useSearch';

test('new rows are all shown until the search text changes', async () => {
  const { result, rerender } = await renderHook((rows: string[]) => useSearch(rows), { initialProps: ['May'] });
  const now = () => [result.current.text, result.current.wanted];
  await act(async () => result.current.onChange('tivi'));
  expect(now()).toEqual(['tivi', 'tivi']);
  // Another array is passed, so the text stays in the field while the filter is empty.
  await rerender(['June']);
  expect(now()).toEqual(['tivi', '']);
  await act(async () => result.current.onChange('tiv'));
  expect(now()).toEqual(['tiv', 'tiv']);
});
