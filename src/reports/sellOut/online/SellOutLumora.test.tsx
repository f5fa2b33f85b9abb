import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { today } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { configureStore } from '@/core/state/store';
import { SellOutLumora } from './SellOutLumora';

jest.mock('@/components/swipe/GmailStyleSwipeableRow', () => ({
  GmailStyleSwipeableRow: ({ children }: { children: ReactNode }) => children,
}));

test('a sale that the server lists with the price 0 shows like any other', async () => {
  const sale = { id: 1, productId: 5, productCode: 'T5', contactName: 'Trần Thị Bình', price: 0, quantity: 2 };
  globalThis.fetch = async () => Response.json({ statusId: 200, data: [sale] });
  const store = configureStore();
  store.dispatch({ type: 'SET_WORKINFO', workinfo: { shopId: 5, workId: 1, workDate: today() } });
  await render(
    <Provider store={store}>
      <SellOutLumora navigation={{} as Navigation} route={{ name: 'selloutlumora', params: {} }} />
    </Provider>,
  );
  expect(await screen.findByText('Giá : 0 VNĐ')).toBeTruthy();
});
