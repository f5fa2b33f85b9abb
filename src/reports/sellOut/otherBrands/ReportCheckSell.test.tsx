import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { today } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { configureStore } from '@/core/state/store';
import { Insert, UpGradeDB } from '@/storage/database';
import { products, trackingCompetitor } from '@/storage/tables';
import { ReportCheckSell } from './ReportCheckSell';

jest.mock('@/core/overlay/toasts');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

test('brands are in the tab of their category, also if its name differs, and a refusal leads there', async () => {
  await UpGradeDB();
  const tabs = ['Tivi', 'Tủ lạnh', 'Loa'].map((categoryName, index) => ({ categoryId: index + 1, categoryName }));
  await Insert(
    products,
    tabs.map((tab) => ({ ...tab, productId: tab.categoryId, productCode: 'A', report: 1 })),
  );
  await Insert(trackingCompetitor, [
    { competitorId: 2, competitorName: 'Hãng 2', categoryId: 1, categoryName: 'TV' },
    { competitorId: 3, competitorName: 'Hãng 3', categoryId: 2, categoryName: 'Fridge' },
  ]);
  const store = configureStore();
  store.dispatch({ type: 'SET_WORKINFO', workinfo: { shopId: 5, workId: 1, workDate: today() } });
  store.dispatch({ type: 'SET_KPIINFO', kpiinfo: { id: 213 } });
  await render(
    <Provider store={store}>
      <ReportCheckSell navigation={{} as Navigation} route={{ name: 'reportchecksell', params: {} }} />
    </Provider>,
  );
  const tab = (name: string, selected: boolean) => screen.getByRole('tab', { name, selected });
  await waitFor(() => tab('Tivi (1)', true));
  expect([tab('Tivi (1)', true), tab('Tủ lạnh (1)', false), tab('Loa', false)]).toHaveLength(3);
  await fireEvent.press(tab('Tủ lạnh (1)', false));
  await fireEvent.changeText(screen.getByLabelText('Tổng tiền Hãng 3'), '20000');
  await fireEvent.press(tab('Tivi (1)', false));
  await fireEvent.press(screen.getByRole('button', { name: 'Gửi' }));
  await waitFor(() => tab('Tủ lạnh (1)', true));
  expect(jest.mocked(ToastError).mock.lastCall?.[0]).toMatch(/Hãng: Hãng 3 - Ngành hàng : Tủ lạnh$/);
});
