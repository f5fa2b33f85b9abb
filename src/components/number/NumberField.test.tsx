import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { RowIndex } from '@/components/list/rowIndex';
import { configureStore } from '@/core/state/store';
import { NumberField } from './NumberField';

test('a field that a list reuses for another row is left first', async () => {
  const store = configureStore();
  const left = jest.fn();
  const inRow = (index: number, value: number, label = 'Giá Tivi 1') => (
    <Provider store={store}>
      <RowIndex value={index}>
        <NumberField label={label} value={value} onChange={jest.fn()} onLeave={left} />
      </RowIndex>
    </Provider>
  );
  await render(inRow(0, 5));
  await fireEvent(screen.getByLabelText('Giá Tivi 1'), 'focus');
  await screen.rerender(inRow(0, 6));
  expect(left).not.toHaveBeenCalled();
  await screen.rerender(inRow(9, 7));
  expect(left.mock.calls).toEqual([[6, false]]);

  // A filter can show another row with the same index.
  await fireEvent(screen.getByLabelText('Giá Tivi 1'), 'focus');
  await screen.rerender(inRow(9, 8, 'Giá Tivi 2'));
  expect(left).toHaveBeenCalledTimes(2);
});
