import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { GroupedRows } from './GroupedRows';
import { type GroupedRow, keysOf } from './grouping';

const products = [
  { ProductId: 1, ProductName: 'Tivi Zeph', CompetitorId: 5, CompetitorName: 'Zeph', CategoryName: 'Tivi' },
  { ProductId: 2, ProductName: 'Loa Zeph', CompetitorId: 5, CompetitorName: 'Zeph', CategoryName: 'Loa' },
  { ProductId: 3, ProductName: 'Loa Wexla', CompetitorId: 7, CompetitorName: 'Wexla', CategoryName: 'Loa' },
].map((row) => ({ ...row, isChooseTag: row.CompetitorId === 5 ? 1 : 0 }));

const store = configureStore();
function Report(more: Partial<ComponentProps<typeof GroupedRows>>) {
  const [rows, setRows] = useState<GroupedRow[]>(products);
  return (
    <Provider store={store}>
      <GroupedRows
        rows={rows as never}
        keys={keysOf({ keyTab: 'CategoryName' })}
        id="ProductId"
        placeholder="Tìm"
        searchIn={['ProductName']}
        onChoose={setRows}
        renderRow={({ ProductName }) => <AppText>{String(ProductName)}</AppText>}
        {...more}
      />
    </Provider>
  );
}
const tabs = () => screen.getAllByRole('tab').map((tab) => textOf(tab));
const textOf = ({ children }: { children: unknown[] }): string =>
  children.map((child) => (typeof child === 'string' ? child : textOf(child as never))).join('');

const isSpeaker = ({ ProductName }: Record<string, unknown>) => String(ProductName).startsWith('Loa');
test.each<[string, Parameters<typeof Report>[0], found: string[]]>([
  ['leaves the tabs as they are', {}, ['Tivi', 'Loa (1)']],
  ['leaves them with their counts', { countsEmpty: true }, ['Tivi (0)', 'Loa (1)']],
  ['takes empty tabs away', { searchesTabs: true }, ['Loa (1)']],
  ['finds the tabs of a filter', { filter: isSpeaker }, ['Loa (1)']],
  ['looks through all groups', { searchOrChoice: true, allWithoutChoice: true }, ['Tivi', 'Loa (2)']],
])('a search %s', async (_, more, found) => {
  await render(<Report {...more} />);
  await fireEvent.changeText(screen.getByPlaceholderText('Tìm'), 'loa');
  expect(tabs()).toEqual(found);
});

test.each([
  ['has its chip', {}, 1],
  ['has none where it is hidden', { hidesOnlyGroup: true }, 0],
])('a single group %s', async (_, more, chips) => {
  await render(<Report rows={products.slice(0, 2) as never} {...more} />);
  expect(screen.queryAllByRole('button', { name: /Zeph/ })).toHaveLength(chips);
});

test('choosing another group shows its first tab', async () => {
  await render(<Report />);
  await fireEvent.press(screen.getByRole('tab', { name: 'Loa (1)' }));
  expect(screen.getByText('Loa Zeph')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'Wexla (1)' }));
  expect(screen.getByText('Loa Wexla')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'Zeph (2)' }));
  expect(screen.getByRole('tab', { name: 'Tivi (1)', selected: true })).toBeOnTheScreen();
});
