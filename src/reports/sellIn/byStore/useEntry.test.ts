import { act, renderHook, waitFor } from '@testing-library/react-native';
import { confirm } from '@/core/overlay/dialogs';
import { holdOrder, type Line, useHeld } from './order';
import { useEntry } from './useEntry';

jest.mock('@/core/overlay/dialogs');

const product = (id: number, categoryId: number, name: string) => ({ id, categoryId, name });
const store = {
  id: 5,
  name: 'Sorami',
  listProduct: JSON.stringify([product(1, 1, 'Tivi'), product(2, 1, 'Tivi 2'), product(3, 2, 'Quạt')]),
  listCategory: JSON.stringify([{ id: 1, name: 'Tivi' }]),
};

test('a search finds products outside the chosen categories, and hidden entries still count', async () => {
  const held = holdOrder();
  held.edit({ store, lines: [{ id: 3, quantityValue: 5 }] });
  const params = { typeSelect: 'TYPE_PRODUCTS' as const, listReport: { productByStore: 1 } };
  const { result } = await renderHook(() =>
    useEntry({ ...params, order: useHeld(held), onChange: held.edit, onPick: jest.fn() }),
  );
  const now = () => result.current;
  await waitFor(() => expect(now().list.data).toHaveLength(3));
  const shown = () => now().list.data?.map(({ id }) => id);
  const enter = (id: number, values: Line) => act(async () => now().enter({ id }, values));

  await act(async () => now().choose(1));
  expect(shown()).toEqual([1, 2, 3]);
  await act(async () => now().apply?.());
  expect(shown()).toEqual([1, 2]);
  await enter(1, { priceValue: 0 });
  await enter(2, { quantityValue: 4, percentValue: 2.5 });
  expect(held.now().lines.map(({ id }) => id)).toEqual([1, 2, 3]);

  const [onlyEntered, clear] = now().tools();
  await act(async () => onlyEntered?.onPress(true));
  expect(shown()).toEqual([1, 2, 3]);
  await act(async () => now().find('quat'));
  expect(shown()).toEqual([3]);
  jest.mocked(confirm).mockResolvedValue(true);
  await act(async () => clear?.onPress(true));
  expect(held.now().lines).toEqual([expect.objectContaining({ id: 2, quantityValue: null, percentValue: 2.5 })]);
});
