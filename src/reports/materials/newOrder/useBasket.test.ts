import { act, renderHook } from '@testing-library/react-native';
import { MessageInfo } from '@/core/overlay/dialogs';
import { useStock } from '../stock/useStock';
import type { OrderItem } from './order';
import { useBasket } from './useBasket';

jest.mock('@/core/overlay/dialogs');

const item = (POPId: number) => ({ POPId, POPName: `P${POPId}`, Quantity: 10 }) as OrderItem;
const groups = [[1, 2], [3]].map((ids) => ({ name: 'G', items: ids.map(item) }));

test('entries keep their order, and a cleared one stays in the basket until it is removed', async () => {
  const { result } = await renderHook(() => {
    const stock = useStock<OrderItem>({ load: async () => groups, name: 'POPName' });
    return { stock, basket: useBasket(stock) };
  });
  const { entries: none } = result.current.basket;
  expect(none).toEqual([]);
  const run = (work: (basket: ReturnType<typeof useBasket>) => unknown) =>
    act(async () => void work(result.current.basket));
  const entries = () => result.current.basket.entries.map(({ POPId, UserInput }) => [POPId, UserInput]);

  await run(({ enter }) => enter(item(3), 10));
  await run(({ enter }) => enter(item(1), 2));
  await run(({ enter }) => enter(item(3), 11));
  expect(MessageInfo).toHaveBeenCalledTimes(1);
  expect(entries()).toEqual([
    [3, 10],
    [1, 2],
  ]);
  await run(({ change }) => change(item(3), 0));
  expect(entries()[0]).toEqual([3, null]);
  expect(result.current.stock.groups[1]?.items).toMatchObject([{ UserInput: null, QuantityEdit: null }]);
  await run(({ tidy }) => tidy());
  expect(entries()).toEqual([[1, 2]]);
  await run(({ enter }) => enter(item(2), 4));
  await run(({ enter }) => enter(item(1), null));
  expect(entries()).toEqual([[2, 4]]);
  await run(({ remove }) => remove(item(2)));
  expect([entries(), result.current.stock.groups[0]?.items[1]]).toMatchObject([[], { UserInput: null }]);
});
