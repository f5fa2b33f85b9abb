import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { asksPosition, asksReason, checks, type DisplayReportRow, isNotShown, isShown } from './rows';

jest.mock('@/core/overlay/dialogs');

const row = (ProductName: string, more: Partial<DisplayReportRow>): DisplayReportRow => ({
  ProductId: 1,
  ProductName,
  ProductCode: null,
  CompetitorName: 'Zeph',
  CategoryName: 'Tivi',
  isPosition: 1,
  noteNoDisplay: 1,
  ...more,
});

const sending = ['Gửi dữ liệu'];
const [gaps, several] = [/^Vui lòng chọn ghi chú/, /^Danh sách sản phẩm có trưng bày từ 2/].map((title) =>
  expect.stringMatching(title),
);

test.each<[string, Partial<DisplayReportRow>[], told: unknown, asked: unknown[]]>([
  ['nothing', [{ Display: '' }, { Display: null }], 'Dữ liệu trống', []],
  ['prices alone', [{ Price: '5' }], undefined, sending],
  ['a gap without a reason beside a large count', [{ Display: '0' }, { Display: '3' }], gaps, []],
  ['a gap with its reason', [{ Display: '0', NoteProduct: 'Hết hàng' }], undefined, sending],
  ['a gap of another brand', [{ Display: '0', CompetitorName: 'Wexla' }], undefined, sending],
  ['a large count', [{ Display: '1' }, { Display: '2' }], undefined, [several, ...sending]],
])('sending a report with %s', async (_, entries, told, asked) => {
  jest.mocked(confirm).mockReset().mockResolvedValue(true);
  const stop = await firstStop(checks, { rows: entries.map((entry) => row('A', entry)) });
  expect(stop?.title).toEqual(told);
  expect(jest.mocked(confirm).mock.calls.map(([title]) => title)).toEqual(asked);
});

test('a question lists its products by brand and category', async () => {
  const rows = [
    row('A', { Display: '2' }),
    row('B', { Display: '3', CategoryName: 'Loa' }),
    row('C', { Display: '4' }),
    row('D', { Display: '5', CompetitorName: 'Wexla' }),
  ];
  jest.mocked(confirm).mockReset().mockResolvedValue(false);
  expect(await firstStop(checks, { rows })).toEqual({});
  expect(jest.mocked(confirm).mock.lastCall?.[1]).toBe(
    'Zeph - Tivi:\nA (2)\nC (4)\n\n Loa:\nB (3)\n\nWexla - Tivi:\nD (5)',
  );
});

test.each<[Partial<DisplayReportRow>, string[]]>([
  [{}, ['position']],
  [{ Display: null }, ['position']],
  [{ Display: '' }, ['reason']],
  [{ Display: '0' }, ['reason', 'not shown']],
  [{ Display: '2' }, ['position', 'shown']],
  [{ Price: '9' }, ['position', 'shown']],
])('a product with %j gets the right questions and filters', (entry, expected) => {
  const rules = { position: asksPosition, reason: asksReason, 'not shown': isNotShown, shown: isShown };
  const found = Object.entries(rules).filter(([, rule]) => rule(row('A', entry)));
  expect(found.map(([name]) => name)).toEqual(expected);
});
