import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { plainAlert } from '@/core/overlay/dialogs';
import { configureStore } from '@/core/state/store';
import { NumberEntry } from './NumberEntry';

jest.mock('@/core/overlay/dialogs');

const kept = jest.fn();
function Form({ isWhole }: { isWhole: boolean }) {
  const [value, setValue] = useState<string | number | null>(null);
  const keep = (next: string | number) => {
    kept(next);
    setValue(next);
  };
  return <NumberEntry editable label="Số lượng" isWhole={isWhole} value={value} onChange={keep} />;
}

test.each([
  ['1.5', true, [1, 1, 1], '1.5'],
  ['1.5', false, [1, '1.', 1.5], '1.5'],
  ['12a', true, [1, 12, ''], ''],
])('%s, typed key by key, with whole numbers only: %s', async (text, isWhole, values, shown) => {
  jest.clearAllMocks();
  await render(
    <Provider store={configureStore()}>
      <Form isWhole={isWhole} />
    </Provider>,
  );
  const field = screen.getByLabelText('Số lượng');
  for (let end = 1; end <= text.length; end++) await fireEvent.changeText(field, text.slice(0, end));
  expect(kept.mock.calls.flat()).toEqual(values);
  expect(field.props.value).toBe(shown);
  expect(plainAlert).toHaveBeenCalledTimes(shown ? 0 : 1);
});
