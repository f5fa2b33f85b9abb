import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { Provider } from 'react-redux';
import { RowIndex } from '@/components/list/rowIndex';
import { configureStore } from '@/core/state/store';
import { FormGroup, type FormGroupProps } from './FormGroup';

const store = configureStore();
const field = (props: FormGroupProps) => (
  <Provider store={store}>
    <FormGroup title="Ghi chú" {...props} />
  </Provider>
);
const show = (props: FormGroupProps) => render(field(props));
const cross = () => screen.queryByLabelText('Xoá chữ');

test('the clear button reports an empty text and leaves the value to the caller', async () => {
  const cleared = jest.fn();
  await show({ editable: true, value: 'đi trễ', handleChangeForm: cleared });
  await fireEvent.press(screen.getByLabelText('Xoá chữ'));
  expect(cleared).toHaveBeenCalledWith('');
  expect(screen.getByLabelText('Ghi chú').props.value).toBe('đi trễ');
});

test.each([
  ['a read-only field', { value: 'a' }],
  ['a field without it', { value: 'a', editable: true, useClearAndroid: false }],
  ['an empty field', { value: '', editable: true }],
])('%s has no cross', async (_, props) => {
  await show(props);
  expect(cross()).toBeNull();
});

test.each<[FormGroupProps['index'], 'list' | 'full']>([
  ['1', 'list'],
  [1, 'list'],
  [0, 'full'],
  ['', 'full'],
])('with the index %p the text field is passed to the "%s" ref', async (index, place) => {
  const list = [createRef<TextInputInstance>(), createRef<TextInputInstance>()];
  const full = createRef<TextInputInstance>();
  await show({ index, inputRef: list, inputRefFull: full });
  expect([!!list[0]?.current, !!list[1]?.current, !!full.current]).toEqual([false, place === 'list', place === 'full']);
});

test('the end of editing reports the current text, also of an uncontrolled field', async () => {
  const left = jest.fn();
  await show({ editable: true, defaultValue: 'a', onEndEditing: left });
  await fireEvent(screen.getByLabelText('Ghi chú'), 'blur');
  await fireEvent.changeText(screen.getByLabelText('Ghi chú'), 'ab');
  await fireEvent(screen.getByLabelText('Ghi chú'), 'blur');
  expect(left.mock.calls).toEqual([['a'], ['ab']]);
});

test('the end of editing reports a letter that a busy phone delivers together with it', async () => {
  const left = jest.fn();
  await show({ editable: true, value: 'đi tr', onEndEditing: left });
  const { onChangeText, onBlur } = screen.getByLabelText('Ghi chú').props;
  await act(async () => {
    onChangeText('đi trễ');
    onBlur();
  });
  expect(left).toHaveBeenCalledWith('đi trễ');
});

test('a field keeps the typed text until its caller has one, and is empty when the caller clears that', async () => {
  const shown = () => screen.getByLabelText('Ghi chú').props.value;
  await show({ editable: true, value: null });
  await fireEvent.changeText(screen.getByLabelText('Ghi chú'), 'đi trễ');
  expect(shown()).toBe('đi trễ');
  for (const [value, text] of [
    ['về sớm', 'về sớm'],
    [null, ''],
  ] as const) {
    await screen.rerender(field({ editable: true, value }));
    expect(shown()).toBe(text);
  }
});

test('a field that a list reuses for another row loses the focus', async () => {
  const inputRefFull = createRef<TextInputInstance>();
  const inRow = (index: number, value: string) => (
    <RowIndex value={index}>{field({ editable: true, value, inputRefFull })}</RowIndex>
  );
  await render(inRow(0, 'a'));
  const blur = jest.spyOn(inputRefFull.current as TextInputInstance, 'blur');
  await screen.rerender(inRow(0, 'ab'));
  expect(blur).not.toHaveBeenCalled();
  await screen.rerender(inRow(9, ''));
  expect(blur).toHaveBeenCalledTimes(1);
});

test('a field selects its text when it gets the focus, but not again while the user types', async () => {
  await show({ editable: true, value: '5', selectTextOnFocus: true });
  const selects = () => screen.getByLabelText('Ghi chú').props.selectTextOnFocus;
  expect(selects()).toBe(true);
  await fireEvent(screen.getByLabelText('Ghi chú'), 'focus');
  expect(selects()).toBe(false);
  await fireEvent(screen.getByLabelText('Ghi chú'), 'blur');
  expect(selects()).toBe(true);
});
