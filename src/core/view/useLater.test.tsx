import { FlashList } from '@shopify/flash-list';
import { act, render, screen } from '@testing-library/react-native';
import { use, useMemo } from 'react';
import { Text } from 'react-native';
import { useLater } from './useLater';

const stores = [{ name: 'Minh Anh' }, { name: 'Đại Việt' }, { name: 'Thành Công' }];
let goOn = () => {};
const pause = new Promise<void>((resolve) => {
  goOn = resolve;
});

/** The render of the other stores waits, so the next one begins before it has ended. */
function Store({ name }: { name: string }) {
  if (name !== 'Minh Anh') use(pause);
  return <Text>{name}</Text>;
}

function Stores({ search, typed }: { search: string; typed: number }) {
  const wanted = useLater(search);
  const found = useMemo(() => stores.filter(({ name }) => name.includes(wanted)), [wanted]);
  return <FlashList data={found} extraData={typed} renderItem={({ item }) => <Store name={item.name} />} />;
}

test('a list survives a key press before it has shown the results of the last one', async () => {
  const { rerender } = await render(<Stores search="Minh" typed={1} />);
  await rerender(<Stores search="" typed={2} />);
  await rerender(<Stores search="" typed={3} />);
  await act(async () => goOn());
  expect(screen.getAllByText(/./)).toHaveLength(stores.length);
});
