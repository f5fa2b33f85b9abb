import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { GroupedList } from './GroupedList';

const rows = [
  { id: 1, name: 'Điện máy Đại Việt', province: 'Hà Nội', district: 'Quận 1' },
  { id: 2, name: 'Minh Anh', province: 'Hà Nội', district: 'Quận 2' },
  { id: 3, name: 'Đại Việt 2', province: 'Huế', district: 'Quận 2' },
];
const store = configureStore();

const show = (search: string, whole?: typeof rows) => (
  <Provider store={store}>
    <GroupedList
      rows={rows}
      whole={whole}
      levels={[{ by: 'province' }, { by: 'district', title: ({ district }) => `${district}:` }]}
      search={search}
      searchIn={['name']}
      renderRow={(row, index) => <AppText>{`${index + 1}. ${row.name}`}</AppText>}
    />
  </Provider>
);
const texts = () => screen.getAllByText(/./).map((text) => text.props.children);

test('each group has a heading, also in the results of a search', async () => {
  const { rerender } = await render(show(''));
  expect(texts()).toEqual([
    'Hà Nội',
    'Quận 1:',
    '1. Điện máy Đại Việt',
    'Quận 2:',
    '2. Minh Anh',
    'Huế',
    'Quận 2:',
    '3. Đại Việt 2',
  ]);
  await rerender(show('dai viet'));
  expect(texts()).toEqual(['Hà Nội', 'Quận 1:', '1. Điện máy Đại Việt', 'Huế', 'Quận 2:', '2. Đại Việt 2']);
});

test('a group that starts earlier in the whole list has no heading', async () => {
  const before = { id: 0, name: 'Thành Công', province: 'Hà Nội', district: 'Quận 1' };
  await render(show('', [before, ...rows]));
  expect(texts().slice(0, 3)).toEqual(['1. Điện máy Đại Việt', 'Quận 2:', '2. Minh Anh']);
});

test('a list that got shorter ignores the size of a row that is gone', async () => {
  const { rerender } = await render(show(''));
  const last = screen.getByText('3. Đại Việt 2').parent;
  await rerender(show('dai viet'));
  last?.props.onLayout({ nativeEvent: { layout: { x: 0, y: 0, width: 400, height: 80 } } });
});
