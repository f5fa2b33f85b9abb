// The figures that the homes of some editions show above the menu.
import { type Call, editionOf } from '../../request.ts';
import { ownTargets, routing } from './home.ts';

const json = JSON.stringify;

/**
 * The periods share the same figures. Detail is JSON text inside chartData, which is text again,
 * so it has to be parsed after the outer list.
 */
const sales = ['Tháng này', 'Quý này', 'Năm nay'].map((Type) => {
  const Detail = json([
    { Category: 'Tivi', Target: '1,050,000,000', Actual: '892,500,000', Percent: '85%' },
    { Category: 'Tủ lạnh', Target: '200,000,000', Actual: '95,000,000', Percent: '48%' },
  ]);
  return { Type, Target: '1,250,000,000', Actual: '987,500,000', Percent: '79%', Detail };
});
const sellOut = { pageName: 'SELLOUT', chartName: 'Doanh số', chartData: json(sales) };
const sellIn = { pageName: 'SELLIN', chartName: 'Số nhập', chartData: null };

/**
 * The amount and the percentage rise together: 625, 725 and 825 million of 1,250 million are 50,
 * 58 and 66 percent.
 */
const paced = ['Doanh số', 'Trưng bày', 'Khách hàng'].map((chartName, index) => ({
  pageName: 'KPI',
  chartName,
  chartData: json([
    { Target: '1,250,000,000', Actual: `${6 + index}25,000,000`, Percent: 50 + 8 * index, RTime: 'Tháng này' },
  ]),
}));

/**
 * The lengths 4, 3 and 2 give nine sales, which have to match the quantities by category below.
 */
const sold = ['Tivi', 'Tủ lạnh', 'Máy giặt'].flatMap((category, categoryIndex) =>
  Array.from({ length: 4 - categoryIndex }, (_, index) => ({
    category,
    productName: `Model ${categoryIndex + 1}${index}A`,
    imei: `35${categoryIndex}00${index}4471`,
    moreinfo: index ? undefined : 'Bán trong ngày hôm nay',
  })),
);
const byCategory = [
  { title: 'Số bán trong tháng', quantity: sold.length, unit: 'Đã bán', details: json(sold) },
  { category: 'Tivi', quantity: 4, amount: '1,062,000,000' },
  { category: 'Tủ lạnh', quantity: 3, amount: '641,000,000' },
  { category: 'Máy giặt', quantity: 2 },
];

const rosk = () => [sellOut, sellIn];
const itemsOf: Record<string, (call: Call) => object[]> = {
  rosk,
  sorvel: rosk,
  quira: () => [sellOut],
  // Takes the summaries out of their chart: the text is parsed and its list flattened, so the
  // answer holds the summary objects themselves.
  nolwen: (call) => routing(call).flatMap(({ chartData }) => JSON.parse(chartData)),
  // The routing chart has no pageName of its own, so it is added here.
  ardwen: (call) => [
    ...routing(call).map((item) => ({ ...item, pageName: 'ROUTING' })),
    sellIn,
    { pageName: 'TARGETBY', chartName: 'Chỉ tiêu', chartData: null },
  ],
  dunmaro: () => paced,
  lumora: () => byCategory,
};

/**
 * An edition without an entry gets the employee's own targets.
 */
export const homeItems = (call: Call) => itemsOf[editionOf(call)]?.(call) ?? ownTargets();
