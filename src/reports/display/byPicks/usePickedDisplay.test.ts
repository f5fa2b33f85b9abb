import { act, renderHook, waitFor } from '@testing-library/react-native';
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { getDisplayResult } from '@/storage/display/entries';
import { historyDisplay, products } from '@/storage/tables';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { noPicks } from '../../kit/productPicks/picks';
import { usePickedDisplay } from './usePickedDisplay';

const visit = { workId: 9, shopId: 5, workDate: 20270101, reportId: 416 };
const report = { visit, isSent: false, isOpen: true } as VisitReport;

async function open() {
  const { result, unmount } = await renderHook(() => usePickedDisplay(report, noPicks, false));
  await waitFor(() => expect(result.current.rows).toBeDefined());
  /** Writes a note on the first product, as the user finds it. */
  const note = async (text: string) => {
    const [first] = result.current.rows ?? [];
    if (first) await act(async () => result.current.validateNote(first, text));
  };
  const noted = () => result.current.rows?.slice(0, 1).map(result.current.noteOf);
  return { note, noted, unmount };
}
const sent = async () =>
  (await getDisplayResult(visit)).map(({ productId, quanity, displayComment }) => [productId, quanity, displayComment]);

test.each([
  ['a product that was displayed', [{ shopId: 5, productId: 2, hDisplay: 4 }], [[2, 4, 'Kệ mới']]],
  ['the first product when none was', [], [[1, '', 'Kệ mới']]],
])('the note of a sub-category is sent with %s, and found again', async (_, history, rows) => {
  eraseDatabases();
  await UpGradeDB();
  const product = { type: _competitorId, division: 'B', categoryId: 1, category: 'Loa', productCode: 'P', subCatId: 0 };
  await Insert(
    products,
    [1, 2].map((productId) => ({ ...product, productId, productName: `T${productId}` })),
  );
  await Insert(historyDisplay, history);
  const { note, unmount } = await open();
  await note('Kệ mới');
  await waitFor(async () => expect(await sent()).toEqual(rows));
  await unmount();
  expect((await open()).noted()).toEqual(['Kệ mới']);
});
