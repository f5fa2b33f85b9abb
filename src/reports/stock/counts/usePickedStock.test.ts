/*
 * Runs `usePickedStock` against a fake database to check what outlasts the screen: the note, the
 * filled-in last stock and cleared counts. `open` renders the hook and waits for its first rows,
 * so unmounting and calling it again stands for leaving the report and coming back. The database
 * is erased and built again before each test.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { today } from '@/core/format/dates';
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { getStockUpload, insertStockout } from '@/storage/stock/entries';
import { products, stockHistory } from '@/storage/tables';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { noPicks } from '../../kit/productPicks/picks';
import { usePickedStock } from './usePickedStock';

const visit = { workId: 9, shopId: 5, workDate: today(), reportId: 253 };

/**
 * A sent report is passed as not open. The cast allows a report with only these fields.
 */
async function open(isSent = false, workDate = visit.workDate) {
  const report = { visit: { ...visit, workDate }, isSent, isOpen: !isSent } as VisitReport;
  const { result, unmount } = await renderHook(() => usePickedStock(report, noPicks, false));
  // `rows` is undefined until the first load has ended, which includes filling in the last stock
  // and restoring the note.
  await waitFor(() => expect(result.current.rows).toBeDefined());
  return { result, unmount };
}

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
});

test('a note written before the first count is still there when the report is opened again', async () => {
  const { result, unmount } = await open();
  await act(async () => result.current.writeNote('Kho khóa cửa'));
  await unmount();
  // This row arrives with an empty comment. The second opening finds no stored note, takes the one
  // from the draft and writes it into the row.
  await insertStockout({ workId: 9, productId: 1, quanity: 4, displayComment: '' });
  expect((await open()).result.current.note).toBe('Kho khóa cửa');
  expect((await getStockUpload(9)).map(({ displayComment }) => displayComment)).toEqual(['Kho khóa cửa']);
});

test('opening the report fills in the last stock of the store, but clearing it or opening a sent one does not', async () => {
  await Insert(products, [{ productId: 1, type: _competitorId, division: 'B', productName: 'T', productCode: 'P' }]);
  await Insert(stockHistory, [{ shopId: 5, productId: 1, stock: 4 }]);
  const { result, unmount } = await open();
  // Missing and null quantities both become null, so the expectations needn't tell them apart.
  const counts = (rows = result.current.rows) => rows?.map(({ quanity }) => quanity ?? null);
  expect(counts()).toEqual([4]);
  await act(async () => void (await result.current.clear()));
  // Clearing loads the rows again in the same opened report, where the last stock is not filled in
  // a second time.
  expect(counts()).toEqual([null]);
  await unmount();
  // Opening a sent report skips the filling, so the count is still empty. The next line opens an
  // unsent one, which gets the 4 from the history again.
  expect(counts((await open(true)).result.current.rows)).toEqual([null]);
  expect(counts((await open()).result.current.rows)).toEqual([4]);
});

test('counts can be changed only on the day of the visit', async () => {
  // The report is open on both days, so the difference comes from the date alone.
  const isOpen = async (day: number) => (await open(false, day)).result.current.form.canEdit();
  expect([await isOpen(today()), await isOpen(today() - 1)]).toEqual([true, false]);
});
