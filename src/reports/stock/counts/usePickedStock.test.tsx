/*
 * Writes a note while the visit has no counted rows, closes the hook, adds a row and opens the
 * hook again. The note is expected both in the hook and in the added row. The visit and the report
 * id are put into a Redux store before the first render.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { getStockUpload, insertStockout } from '@/storage/stock/entries';
import { noPicks } from '../../kit/productPicks/picks';
import { usePickedStock } from './usePickedStock';

test('a note that is written before the first count outlasts the screen', async () => {
  eraseDatabases();
  await UpGradeDB();
  // One store serves both openings, so they concern the same visit.
  const store = configureStore();
  store.dispatch({ type: 'SET_KPIINFO', kpiinfo: { id: 253 } });
  store.dispatch({ type: 'SET_WORKINFO', workinfo: { workId: 9, shopId: 5, workDate: 20270101 } });
  const open = async () => {
    const { result, unmount } = await renderHook(() => usePickedStock(noPicks, false, false), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
    await waitFor(() => expect(result.current.rows).toBeDefined());
    return { result, unmount };
  };
  const { result, unmount } = await open();
  await act(async () => result.current.writeNote('Kho khóa cửa'));
  await unmount();
  // The row comes with an empty comment, so the last expectation needs the second opening to copy
  // the note into it.
  await insertStockout({ workId: 9, productId: 1, quanity: 4, displayComment: '' });
  expect((await open()).result.current.note).toBe('Kho khóa cửa');
  expect((await getStockUpload(9)).map(({ displayComment }) => displayComment)).toEqual(['Kho khóa cửa']);
});
