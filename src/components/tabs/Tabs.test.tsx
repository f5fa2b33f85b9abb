import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Tabs } from './Tabs';

const store = configureStore();
const drawn = jest.fn();

function Report() {
  const [index, setIndex] = useState(0);
  const [search, setSearch] = useState('');
  return (
    <Provider store={store}>
      <AppText onPress={() => setSearch('tivi')}>Tìm</AppText>
      <Tabs
        tabs={['A', 'B', 'C'].map((key) => ({ key, title: key, count: 2 }))}
        index={index}
        onIndex={setIndex}
        renderPage={({ key }) => {
          drawn(key, search);
          return <AppText>{`${key}: ${search}`}</AppText>;
        }}
      />
    </Provider>
  );
}

test('a page is drawn when it is first shown, and not again while another one is shown', async () => {
  await render(<Report />);
  await fireEvent.press(screen.getByRole('tab', { name: 'B (2)' }));
  expect(drawn.mock.calls.map(([key]) => key)).toEqual(['A', 'B']);

  await fireEvent.press(screen.getByText('Tìm'));
  expect(drawn.mock.lastCall).toEqual(['B', 'tivi']);
  expect(drawn).toHaveBeenCalledTimes(3);

  await fireEvent.press(screen.getByRole('tab', { name: 'A (2)' }));
  expect(screen.getByText('A: tivi')).toBeOnTheScreen();
});
