import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { RowIndex } from '@/components/list/rowIndex';
import { configureStore } from '@/core/state/store';
import { NumberField } from './NumberField';
import { NumPad_V2 } from './NumPad_V2';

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

test.each([
  ['NumberField', <NumberField key="field" label="Giá" value={5} onChange={jest.fn()} />],
  ['NumPad_V2', <NumPad_V2 key="pad" placeholderText="Giá" value={5} />],
])('%s selects its number when it gets the focus, but not again while the user types', async (_, field) => {
  await render(<Provider store={configureStore()}>{field}</Provider>);
  const selects = () => screen.getByLabelText('Giá').props.selectTextOnFocus;
  expect(selects()).toBe(true);
  await fireEvent(screen.getByLabelText('Giá'), 'focus');
  expect(selects()).toBe(false);
  await fireEvent(screen.getByLabelText('Giá'), 'blur');
  expect(selects()).toBe(true);
});

/** Refuses more than 4. */
function Count() {
  const [value, setValue] = useState<number | null>(1);
  return <NumPad_V2 value={value} handerNumberChange={(_, next) => Number(next) <= 4 && setValue(next)} />;
}

test('each press on "+" counts, also if a busy phone delivers several together', async () => {
  await render(
    <Provider store={configureStore()}>
      <Count />
    </Provider>,
  );
  const press = (times: number) =>
    act(async () => {
      const { onClick } = screen.getByLabelText('Thêm').props;
      for (let time = 0; time < times; time++) onClick({});
    });
  await press(2);
  expect(screen.getByDisplayValue('3')).toBeTruthy();
  await press(3);
  expect(screen.getByDisplayValue('4')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Bớt'));
  expect(screen.getByDisplayValue('3')).toBeTruthy();
});
