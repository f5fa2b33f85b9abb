import { attendancePercent, type Line, linesOf, progressOf } from './progress';

const textOf = (line: Line) => {
  if (line.kind === 'employee') return `${line.employee.employeeName} ${line.employee.attendance?.actual ?? '-'}`;
  if (line.kind === 'store') return `> ${line.store.row.shopName}`;
  return 'cells' in line ? line.cells.join(' ') : line.kind;
};

const row = (employeeId: number, shopName: string, more = {}) => ({
  employeeId,
  employeeName: 'An',
  shopName,
  ...more,
});
const attendances = [{ employeeId: 2, actual: 20, target: 26 }];

test('two employees with the same name keep their own stores and attendance', () => {
  const categoryTarget = JSON.stringify([{ CategoryName: 'Tivi', Target: 2, Actual: 1 }]);
  const employees = progressOf([row(1, 'A'), row(1, 'B', { categoryTarget }), row(2, 'C')], attendances);
  const table = ['Ngành hàng Target Actual %', 'Tivi 2 1 0'];
  expect(linesOf(employees, []).map(textOf)).toEqual(['An -', '> A', 'gap', ...table, '> B', 'An 20', '> C']);
});

test('an opened store shows what is known of its sales', () => {
  const known = {
    productInfo: JSON.stringify([{ chartName: 'Tổng hợp' }, {}]),
    dataDetail: JSON.stringify([{ CategoryName: 'Loa', TQuantityByDay: 1, TQuantityByCate: 9 }]),
    ...{ tQuantityByDay: 1, tQuantityByShop: 9, tAmountByDay: 5, tAmountByShop: 45 },
  };
  const employees = progressOf([row(1, 'A', known), row(2, 'B', { productInfo: '{', dataDetail: null })], []);
  const opened = employees.flatMap(({ stores }) => stores);
  expect(linesOf(employees, opened).map(textOf)).toEqual([
    ...['An -', '> A', 'synthesis'],
    ...['Tiêu đề Hôm nay Tháng', 'Total (Số lượng) 1 9', 'Total (Amount) 5 45', 'Loa 1 9'],
    ...['An -', '> B'],
    ...['Tiêu đề Hôm nay Tháng', 'Total (Số lượng)  ', 'Total (Amount)  '],
  ]);
});

test.each([
  [20, 26, 77],
  [30, 26, 115],
  [5, 0, undefined],
])('%i of %i days', (actual, target, percent) =>
  expect(attendancePercent({ employeeId: 1, actual, target })).toBe(percent),
);
