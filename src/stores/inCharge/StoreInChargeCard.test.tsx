import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { StoreInChargeCard } from './StoreInChargeCard';
import type { StoreInCharge } from './storeInCharge';

test('a card that is reused for another store shows only its facts', async () => {
  const state = configureStore();
  const card = (store: Partial<StoreInCharge>) => (
    <Provider store={state}>
      <StoreInChargeCard store={store as StoreInCharge} me={undefined} onAction={async () => undefined} />
    </Provider>
  );
  const { rerender } = await render(card({ shopId: 1, levelName: 'GT', shopFormat: 'GT' }));
  expect(screen.getAllByText('GT')).toHaveLength(2);
  await rerender(card({ shopId: 2, levelName: 'MT', shopFormat: 'A' }));
  expect(screen.queryAllByText('GT')).toHaveLength(0);
});
