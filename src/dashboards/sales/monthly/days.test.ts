import { daysOf, type Entry, entriesOf, searchedDays, sellInTexts, sellOutTexts } from './days';

const line = (ShopId: number, ShopName: string, ProductName = '') => ({ ShopId, ShopName, ProductName });
const days = daysOf([
  {
    sellDate: '2',
    sellOutDetail: JSON.stringify([
      line(1, 'A', 'Quạt (nhỏ)'),
      line(2, 'B', 'Loa đức'),
      line(1, 'A', 'Tivi'),
      line(0, 'C'),
      line(0, 'C'),
    ]),
  },
  { sellDate: '1', sellOutDetail: 'no list' },
]);

const textOf = (entry: Entry) => {
  if ('day' in entry) return entry.day.sellDate;
  return 'row' in entry ? entry.row.ProductName : `> ${entry.heading}`;
};

test('an open day shows its sales under the names of their stores', () => {
  expect(entriesOf(days, []).map(textOf)).toEqual(['2', '1']);
  const shown = ['2', '> A', 'Quạt (nhỏ)', '> B', 'Loa đức', '> A', 'Tivi', '> C', '', '> C', '', '1'];
  expect(entriesOf(days, [0, 1]).map(textOf)).toEqual(shown);
});

test.each([
  ['', 5, 2],
  [' ', 5, 1],
  ['DUC', 1, 1],
  ['đức', 1, 1],
  ['(', 1, 1],
  ['.', 0, 0],
])('a search for "%s" finds %i sales on %i days', (search, sales, count) => {
  const found = searchedDays(days, search, ['ShopName', 'ProductName']);
  expect(found.flatMap(({ lines }) => lines)).toHaveLength(sales);
  expect(found).toHaveLength(count);
});

test.each([
  [{ ProductId: 0, ProductName: 'Tivi', Price: 5000, Incentive: 0 }, ['Ngành hàng: Chưa có']],
  [
    { ContactName: 'An', ProductId: 7, ProductName: 'Tivi', CategoryVN: 'TV', Price: 5000, Incentive: 1000 },
    ['Khách hàng: An', 'Sản phẩm: Tivi', 'Ngành hàng: TV', 'Giá: 5,000 VNĐ', 'Incentive: 1,000 VNĐ'],
  ],
])('what is known of a sale: %j', (sale, texts) => expect(sellOutTexts(sale)).toEqual(texts));

test('a sell-in names its prices when it has them', () => {
  const sale = {
    EmployeeName: 'An',
    ContactName: 'Kho',
    ProductName: 'Tivi',
    Price: 0,
    PriceNPP: 1000,
    SalePrice: 'KM',
  };
  const texts = ['Nhân viên : An', 'Nhà phân phối : Kho', 'Sản phẩm : Tivi', 'Giá NPP : 1,000', 'KM'];
  expect(sellInTexts(sale)).toEqual(texts);
});
