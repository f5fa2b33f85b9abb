import { type Entry, entriesOf, productTexts } from './entries';
import type { DetailLine } from './rows';

const named = (names: string[]) =>
  names.map((n2, g2) => ({ g2, n2, isProductList: 1, DataSubGroup: [{ ProductName: n2 }] }));
const textOf = (entry: Entry) => {
  if (entry.kind === 'group') return entry.group.n1;
  if (entry.kind === 'subGroup') return `> ${entry.subGroup.n2}`;
  if (entry.kind === 'search') return `? ${entry.of}`;
  return [entry.kind === 'sale' && [entry.outer?.total, entry.inner?.total], entry.line.ProductName]
    .flat()
    .filter(Boolean)
    .join(' | ');
};

const few = { g1: 1, n1: 'Ít', dataSubGroup: JSON.stringify(named(['Tivi', 'Loa'])) };
const many = { g1: 2, n1: 'Nhiều', DataSubGroup: named([...'abcdefghi', 'Điều hoà']) };

test.each([
  ['nothing is open', {}, ['Ít', 'Nhiều']],
  ['a group shows what is in it', { group: few }, ['Ít', '> Tivi', '> Loa', 'Nhiều']],
  ['one inside it shows its lines', { group: few, subGroup: '1' }, ['Ít', '> Tivi', '> Loa', 'Loa', 'Nhiều']],
  ['a closed one shows nothing', { group: few, isClosed: true, subGroup: '1' }, ['Ít', 'Nhiều']],
  ['more than nine can be searched', { group: many, search: 'dieu HOA' }, ['Ít', 'Nhiều', '? search', '> Điều hoà']],
])('%s', (_, opened, texts) => expect(entriesOf([few, many], opened).map(textOf)).toEqual(texts));

test('sales have a heading with the total of each employee, and one for each of their days', () => {
  const sale = (EmployeeId: number, WorkDate: number, SaleValue: number): DetailLine => ({
    ...{ EmployeeId, WorkDate, SaleValue },
    ProductName: `${SaleValue}`,
    UnitPrice: 'VNĐ',
  });
  const lines = [sale(1, 1, 1000), sale(1, 1, 500), sale(1, 2, 1), sale(2, 2, 7)];
  const group = { g1: 1, n1: 'Bán', DataSubGroup: [{ g2: 1, n2: 'Tivi', isChoose: 1, DataSubGroup: lines }] };
  expect(entriesOf([group], { group }).slice(2).map(textOf)).toEqual([
    '1,501 VNĐ | 1,500 VNĐ | 1000',
    '500',
    '1 VNĐ | 1',
    '7 VNĐ | 7 VNĐ | 7',
  ]);
});

test('a product shows only the values that it has', () => {
  expect(productTexts({ Quantity: 0, Price: '5,000', UnitPrice: 'VNĐ' })).toEqual([
    'Số lượng: 0 ',
    'Giá: 5,000 VNĐ',
    false,
  ]);
  expect(productTexts({ Quantity: 2, DisplayArea: 'Kệ' })[0]).toBe('Số lượng: 2 - Kệ');
});
