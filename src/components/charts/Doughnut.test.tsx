import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { Doughnut } from './Doughnut';

const store = configureStore();
const chart = (...labels: string[]) => (
  <Provider store={store}>
    <Doughnut legend size={200} slices={labels.map((label) => ({ label, value: 1, color: 'red' }))} />
  </Provider>
);

test('new slices replace all earlier ones, also those that share a label', async () => {
  await render(chart('Tivi', 'Tivi', 'Loa'));
  await screen.rerender(chart('Loa', 'Tivi'));
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['Loa', 'Tivi']);
});
