/*
 * Draws Doughnut and Bars samples from figures that are computed by formula, so the charts look
 * the same on every run. The month labels and the series come from one twelve-item array, which
 * keeps each value at the position of its label. The same series are reused in grouped, stacked
 * and partly visible charts.
 */
import { Bars } from '@/components/charts/Bars';
import { Doughnut } from '@/components/charts/Doughnut';
import { Card } from '@/components/view/Card';
import { Example, Examples } from '../Examples';

const months = Array.from({ length: 12 }, (_, index) => `T${index + 1}`);
/**
 * Spreads values between size and just under twice size without random numbers. With seed 5 and
 * size 100, index 1 gives 100 + round(500 / 17) = 129, and index 4 wraps to 20 % 17 = 3, giving
 * 118. A seed that is a multiple of 17 would make every value equal to size.
 */
const some = (seed: number, size = 100) =>
  months.map((_, index) => size + Math.round((((index * seed) % 17) * size) / 17));
const target = { label: 'Target', color: '#336699', values: some(5) };
const actual = { label: 'Actual', color: '#FFAC1C', values: some(7) };
const confirm = { label: 'Confirm', color: '#6ec793', values: some(3) };
/**
 * With size 50 the values run from 50 to 97, so they stay below 100 as percentages. T2 is 50 +
 * round(550 / 17) = 82, which format writes as "82 %".
 */
const percent = {
  label: 'Percent',
  color: 'green',
  values: some(11, 50),
  format: (value: number) => `${value} %`,
};
/**
 * The values add up to 97, the number written by hand in the centre text of the first Doughnut.
 * Change both together.
 */
const shares = [
  { label: 'Quellora', value: 42, color: '#336699' },
  { label: 'Đối thủ A', value: 31, color: '#FFAC1C' },
  { label: 'Đối thủ B', value: 18, color: '#6ec793' },
  { label: 'Khác', value: 4, color: '#C02739' },
  { label: 'Chưa rõ', value: 2, color: '#9F2B68' },
];

/**
 * The last chart spreads actual into a new object to give it another colour, which leaves the
 * shared series as it is for the charts above.
 */
export const ChartsPage = () => (
  <Examples>
    <Example title="Doughnut: số bên ngoài, chú thích, chọn phần">
      <Card>
        <Doughnut slices={shares} size={240} hole={0.45} centre="Tổng 97" outside="percent" legend selected={2} />
      </Card>
    </Example>
    <Example title="Doughnut: đạt bao nhiêu">
      <Card>
        <Doughnut
          size={150}
          hole={0.7}
          centre="75%"
          centreStyle={{ fontSize: 18, color: '#d1380a' }}
          slices={[
            { label: 'Đạt', value: 75, color: '#085294' },
            { label: 'Còn', value: 25, color: '#ff6347' },
          ]}
        />
      </Card>
    </Example>
    <Example title="Bars: nhóm">
      <Card>
        <Bars labels={months} bars={[target, actual, confirm]} />
      </Card>
    </Example>
    <Example title="Bars: chồng, với đường trên trục phải">
      <Card>
        <Bars labels={months} bars={[actual, target]} stacked line={percent} showAxis noteColor="#f97122" />
      </Card>
    </Example>
    <Example title="Bars: năm cột một lần">
      <Card>
        <Bars
          labels={months.map((name) => `Điện máy Minh Anh ${name}`)}
          bars={[{ ...actual, color: '#5997f9' }]}
          inView={5}
          highlighted={[3, 6]}
          showLegend={false}
        />
      </Card>
    </Example>
  </Examples>
);
