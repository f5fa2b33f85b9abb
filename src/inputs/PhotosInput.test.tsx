import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { PhotosInput } from './PhotosInput';

test('a double tap takes one photo away, and not also the next one', async () => {
  const remove = jest.fn();
  const value = ['a', 'b'].map((name, id) => ({ id: id + 1, photoPath: `/${name}.jpg` })) as PhotoInfo[];
  await render(
    <Provider store={configureStore()}>
      <PhotosInput isOpen question={{ value, sources: [], add: jest.fn(), remove }} />
    </Provider>,
  );
  const [first, second] = screen.getAllByRole('button', { name: 'Xoá hình' });
  await fireEvent.press(first as never);
  await fireEvent.press(second as never);
  expect(remove.mock.calls).toEqual([[value[0]]]);
});
