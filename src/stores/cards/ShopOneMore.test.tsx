import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { today } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { configureStore } from '@/core/state/store';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { storeList } from '@/storage/tables';
import { ShopOneMore } from './ShopOneMore';

test.each([
  [0, 0, false, true],
  [1, 1, false, true],
  [2, 2, false, true],
  [3, 2, true, true],
  [10, 2, true, false],
])('%i stores give %i cards, with a link to more: %s; in front: %s', async (count, cards, more, isInFront) => {
  eraseDatabases();
  await UpGradeDB();
  const rows = Array.from({ length: count }, (_, index) => ({ shopId: index + 1, shopCode: `S${index}` }));
  await Insert(
    storeList,
    [{ shopId: 99, shopCode: '1' }, ...rows].map((row) => ({ ...row, auditDate: today() })),
  );
  const store = configureStore();
  store.dispatch({ type: 'SET_USERINFO', userinfo: { employeeId: 1 } });
  const visited = { shopId: 7 };
  store.dispatch({ type: 'SELECT_SHOP', shopinfo: visited });
  const navigation = { isFocused: () => isInFront } as Navigation;
  await render(
    <Provider store={store}>
      <ShopOneMore navigation={navigation} shops={rows} />
    </Provider>,
  );
  await waitFor(() => expect(screen.queryAllByText(/^Mã CH:S/)).toHaveLength(cards));
  expect(screen.queryAllByText('Nhiều hơn')).toHaveLength(more ? 1 : 0);
  expect(store.getState().GAppState.shopinfo).toBe(isInFront ? null : visited);
});
