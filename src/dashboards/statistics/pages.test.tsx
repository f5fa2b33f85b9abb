import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Navigation } from '@/core/navigation/navigation';
import { configureStore } from '@/core/state/store';
import { SHOP_DASHBOARD_PAGE } from './pages';

jest.mock('@/editions/config', () => ({ ...jest.requireActual('@/editions/config'), _competitorName: 'Tovrin' }));
jest.mock('@/components/browser/useBrowser', () => ({ useBrowser: () => ({}) }));

/** The texts of a statistic below its title. */
async function textsOf(pageName: string, chartData: unknown) {
  const Statistic = SHOP_DASHBOARD_PAGE[pageName];
  const info = {
    pageName,
    chartName: 'Tên',
    chartData: typeof chartData === 'string' ? chartData : JSON.stringify(chartData),
  };
  await render(
    <Provider store={configureStore()}>
      {Statistic && <Statistic info={info} navigation={{} as Navigation} />}
    </Provider>,
  );
  return screen
    .getAllByText(/./)
    .map(({ props }) => String(props.children))
    .slice(1);
}

const row = { RTime: 'T1', Target: 10, Actual: 5, Sell: 2, Percent: 50 };
const totals = { totalTargetByCate: 20, totalActualByCate: 11, totalSellByCate: 4, totalPercentByCate: 55 };
const inGroups = { isShowSubCate: 1, ...totals };
const person = { FullName: 'Hà', CategoryName: 'Tivi', EmployeeId: 7, ShiftName: 'Ca sáng', TimeShift: '8h' };
const visit = { EmployeeCode: 'NV1', EmployeeName: 'Hà', EmployeeId: 1, timeWorking: '2h' };

test.each<[string, string, unknown, string[]]>([
  [
    'plain figures, as they come',
    'SELLOUT',
    [row, { RTime: 'T2', Percent: 0 }],
    ['Chỉ tiêu', 'Đã đạt', 'Tỷ lệ (%)', 'T1', '10', '5', '50', 'T2', '0'],
  ],
  [
    'a group may start again after another one, and missing figures are 0',
    'SELLOUT',
    ['A', 'A', 'B', 'A'].map((RGroup) => ({ RTime: 'T1', RGroup, isShowSubCate: '1', totalTargetByCate: 9 })),
    [
      ...['Chỉ tiêu', 'Thực tế', 'Tỷ lệ (%)'],
      ...['A', '9', '0', 'T1', '0', '0', 'T1', '0', '0'],
      ...['B', '9', '0', 'T1', '0', '0'],
      ...['A', '9', '0', 'T1', '0', '0'],
    ],
  ],
  [
    'displays in groups without a target, but with what was sold',
    'DISPLAY',
    [
      { ...row, ...inGroups, RGroup: 'A', isShowHaveSellout: 1 },
      { ...row, isShowhaveTarget: 1 },
    ],
    ['Thực tế', 'Đã bán', 'A', '11', '4', 'T1', '5', '2', 'T1', '5', '2'],
  ],
  [
    'stock in groups with a target, but without what was sold',
    'INVENTORY_TARGET',
    [{ ...row, ...inGroups, RGroup: 'A', isShowHaveSellout: 1, isShowhaveTarget: 1 }],
    ['Chỉ tiêu', 'Thực tế', 'Tỷ lệ (%)', 'A', '20', '11', '55', 'T1', '10', '5', '50'],
  ],
  [
    'a category whose first group has no name gets no heading',
    'DISPLAY_COMPETITOR',
    [
      {
        isMarketShare: 1,
        CategoryId: 1,
        CategoryName: 'Tivi',
        SubCatName: null,
        TotalH: 1,
        TotalC: 3,
        MarketShare: 25,
      },
      { CategoryId: 2, CategoryName: 'Loa', SubCatName: 'Thanh', TotalH: 0, TotalHByCate: 0, TotalPercentByCate: 0 },
    ],
    ['Tovrin', 'Đối thủ', 'Thị phần', '1', '3', '25%', 'Loa', '0', '0%', 'Thanh', '0', '%'],
  ],
  ['no figures', 'OOS', [], ['Chưa có dữ liệu doanh số']],
  ['unreadable figures', 'ISSUE', '{"a"', ['Chưa có dữ liệu báo cáo vấn đề']],
  [
    'shifts',
    'WORKINGPLAN',
    [person, { ...person, ShiftName: 'OFF' }, { ...person, TimeShift: '' }, { ...person, EmployeeId: 0 }],
    [
      ...['1. Hà', 'Tivi', 'Ca sáng: 8h'],
      ...['2. Hà', 'Tivi', 'OFF'],
      ...['3. Hà', 'Tivi', 'Ca sáng'],
      ...['4. Hà', 'Tivi'],
    ],
  ],
  [
    'visits, the latest first, and at most 100 %',
    'FREQUENCY',
    [
      {
        Actual: 4,
        Target: 3,
        percentValue: 133,
        lstAttendant: [
          { ...visit, DayWorking: '2027-01-01' },
          { ...visit, DayWorking: '2027-01-03' },
          { ...visit, DayWorking: '2027-01-02', EmployeeId: 2, EmployeeCode: 'NV2' },
          { ...visit, DayWorking: '2026-12-31', EmployeeId: null, EmployeeCode: 'NV3' },
          { ...visit, DayWorking: '2026-12-30', EmployeeId: null, EmployeeCode: 'NV4' },
        ],
      },
    ],
    [
      'Tần suất ghé thăm: 4/3 (100%)',
      ...['NV1 - Hà', '2027-01-03', '2h'],
      ...['NV2 - Hà', '2027-01-02', '2h'],
      ...['NV1 - Hà', '2027-01-01', '2h'],
      ...['NV3 - Hà', '2026-12-31', '2h'],
      ...['NV4 - Hà', '2026-12-30', '2h'],
    ],
  ],
  [
    'stock in large figures',
    'INVENTORY',
    [{ ALable: '', ALable2: '120', QLable: 'Tồn:', AQuantity: 35 }],
    ['120', 'Tồn:35'],
  ],
  [
    'products out of stock are counted, empty names between commas are not',
    'OOS_GROUP',
    [{ GroupMain: 'Tivi', OOSProducts: 'A,B,,C, ' }, { GroupMain: 'Loa' }, { GroupMain: 'Quạt', OOSProducts: 7 }],
    ['Chi tiết -->', 'Tivi: 3', 'A,B,,C, ', 'Loa: 0', 'Quạt: 1', '7'],
  ],
  [
    'three levels of shares, and no fourth',
    'DISPLAYSHARE_BYTYPE',
    [1, 2, 3, 4].reduceRight<object[]>(
      (dataGroup, level) => [
        { itemName: `Cấp ${level}`, actual: 1_000_000, target: -1, percentValue: 45.5, dataGroup },
      ],
      [],
    ),
    [
      ...['Tovrin', 'Đối thủ', 'Thị phần (%)'],
      ...['Cấp 1', '1,000,000', '0', '45.5%'],
      ...['Cấp 2', '1,000,000', '0', '45.5%'],
      ...['Cấp 3', '1,000,000', '0', '45.5%'],
    ],
  ],
])('%s', async (_, pageName, chartData, texts) => {
  expect(await textsOf(pageName, chartData)).toEqual(texts);
});
