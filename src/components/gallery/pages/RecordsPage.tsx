import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/core/navigation/navigation';
import { ChartDetail } from '@/dashboards/sales/ChartDetail';

const regions = ['Miền Bắc', 'Miền Trung', 'Tây Nguyên', 'Thành phố Hồ Chí Minh', 'Miền Tây'];
const Detail = regions.map((Name, index) => {
  const [Target, Actual] = [120 + 35 * index, 90 + 48 * index];
  const share = Math.round((Actual * 100) / Target);
  return { Name, Target, Actual, Percent: `${share} %`, HighLight: share < 80 ? '#F5C0C0' : '' };
});

export const RecordsPage = () => (
  <ChartDetail
    navigation={useNavigation<Navigation>()}
    route={{ name: 'chartdetail', params: { Detail, titlePage: ' theo miền' } }}
  />
);
