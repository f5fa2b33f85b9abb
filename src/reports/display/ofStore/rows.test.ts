import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { checksOf, type DisplayStockRow, entering, type Facts, listedRows } from './rows';

jest.mock('@/core/overlay/dialogs');
jest.mocked(confirm).mockResolvedValue(true);

const row = (ItemGroup: string, CategoryId: number, values: object = {}) =>
  ({ ItemGroup, CompetitorName: ItemGroup, CategoryId, GroupName: `Loại ${CategoryId}`, ...values }) as DisplayStockRow;
const settings = { isConstraint: 1, ImageByList: [{ code: 'K', numberIMG: 1 }] };
const both = [row('A', 1, { Display: '0' }), row('A', 10), row('B', 1, { QuanityStock: '2' })];

test.each<[string, rows: DisplayStockRow[], taken: string[], text?: string]>([
  [
    'a brand that is emptied',
    [row('A', 1, { Display: '1' }), row('B', 1, { Display: '' })],
    [],
    'Hoàn thành báo cáo B',
  ],
  ['a category without photos', both, ['A_10', 'B_1'], 'Chưa chụp đầy đủ hình Loại 1 của A (0/1 tấm)'],
  ['all photos', both, ['A_1', 'A_10', 'B_1']],
])('before a send: %s', async (_, rows, taken, ...[text]) => {
  const facts = { rows, photos: taken.map((photoType) => ({ photoType })) } as Facts;
  const stop = await firstStop(checksOf(settings), facts);
  expect(stop?.text?.slice(0, text?.length)).toBe(text);
});

test('an entry changes only its row, even without product codes, and a refusal leads to the right row', async () => {
  const rows = [row('A', 1), row('A', 1), row('B', 1)];
  const entered = entering(1, { Display: '1' })(rows);
  expect(entered).toEqual([rows[0], { ...rows[1], Display: '1' }, rows[2]]);
  const stop = await firstStop(checksOf(settings), { rows: listedRows(entered, 'A'), photos: [] });
  expect(stop?.at?.row).toMatchObject({ place: 2 });
});
