// What the homes show above their functions.
import { type Call, editionOf } from '../../request.ts';
import { ownTargets, routing } from './home.ts';

const json = JSON.stringify;

const sales = ['Tháng này', 'Quý này', 'Năm nay'].map((Type, place) => {
  const [Target, Actual] = [120 * (place + 1), 96 * (place + 1)];
  const Detail = json([
    { Category: 'Tivi', Target: '60 tr', Actual: '51 tr', Percent: '85%' },
    { Category: 'Tủ lạnh', Target: '60 tr', Actual: '45 tr', Percent: '75%' },
  ]);
  return { Type, Target: `${Target} tr`, Actual: `${Actual} tr`, Percent: '80%', Detail };
});
const sellOut = { pageName: 'SELLOUT', chartName: 'Doanh số', chartData: json(sales) };
const sellIn = { pageName: 'SELLIN', chartName: 'Số nhập', chartData: null };

const rosk = () => [sellOut, sellIn];
const itemsOf: Record<string, (call: Call) => object[]> = {
  rosk,
  sorvel: rosk,
  quira: () => [sellOut],
  nolwen: (call) => routing(call).flatMap(({ chartData }) => JSON.parse(chartData)),
  ardwen: (call) => [
    ...routing(call).map((item) => ({ ...item, pageName: 'ROUTING' })),
    sellIn,
    { pageName: 'TARGETBY', chartName: 'Chỉ tiêu', chartData: null },
  ],
};

export const homeItems = (call: Call) => itemsOf[editionOf(call)]?.(call) ?? ownTargets();
