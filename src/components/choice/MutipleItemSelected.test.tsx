import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import type { ChosenEntry } from './chosen';
import { MutipleItemSelected } from './MutipleItemSelected';

const dataItems = [
  { itemName: 'An Giang', code: 1 },
  { itemName: 'Cần Thơ (TP.)', code: 2 },
];
type Item = (typeof dataItems)[number];
type Element = ReturnType<typeof screen.getByText>;

const store = configureStore();
const control = (props: Partial<Parameters<typeof MutipleItemSelected<Item>>[0]>) => (
  <Provider store={store}>
    <MutipleItemSelected dataItems={dataItems} onItemChoose={() => undefined} {...props} />
  </Provider>
);
const show = (props: Parameters<typeof control>[0]) => render(control(props));

test("presses, typed days and removals change the screen's own list, and only presses call onItemChoose", async () => {
  const trip: ChosenEntry<Item>[] = [];
  const told = jest.fn();
  const changed = jest.fn();
  await show({ mulipleChoose: true, defaultValueMulti: trip, onItemChoose: told, onChosenChange: changed });
  for (const name of ['An Giang', 'An Giang', 'Cần Thơ (TP.)']) {
    await fireEvent.press(screen.getByRole('button', { name }));
  }
  expect(told).toHaveBeenCalledTimes(3);
  expect(told.mock.lastCall[2]).toBe(trip);

  const days = () => screen.getAllByPlaceholderText('Lưu trú') as [Element, Element, Element];
  await fireEvent.changeText(days()[1], '3');
  await fireEvent.changeText(days()[2], '');
  await fireEvent.press(screen.getAllByRole('button', { name: 'Bỏ An Giang' })[0] as Element);
  expect(trip).toEqual([
    { itemName: 'An Giang', code: 1, idx: 1, numberDay: 3, eatDay: '' },
    { itemName: 'Cần Thơ (TP.)', code: 2, idx: 2, numberDay: 0, eatDay: '' },
  ]);
  expect(days()[0]).toHaveProp('defaultValue', '3');
  expect(told).toHaveBeenCalledTimes(3);
  expect(changed).toHaveBeenCalledTimes(3);
});

test('if the screen passes no list, the first press starts one, also after the screen has cleared its own', async () => {
  const told = jest.fn();
  const empty = { mulipleChoose: true, defaultValueMulti: null, onItemChoose: told };
  await show(empty);
  for (const _ of ['first', 'again']) {
    await fireEvent.press(screen.getByRole('button', { name: 'An Giang' }));
    const [, , list] = told.mock.lastCall;
    expect(list).toEqual([{ ...dataItems[0], idx: 0, numberDay: '', eatDay: '' }]);
    await screen.rerender(control({ ...empty, defaultValueMulti: list }));
    await screen.rerender(control(empty));
    expect(screen.queryByPlaceholderText('Lưu trú')).toBeNull();
  }
});

test('the filter takes its text literally and shows everything when nothing matches', async () => {
  await show({ isFilter: true });
  await fireEvent.changeText(screen.getByPlaceholderText('Tìm kiếm'), '(tp.');
  expect(screen.queryByRole('button', { name: 'An Giang' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Cần Thơ (TP.)' })).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByPlaceholderText('Tìm kiếm'), 'Huế');
  expect(screen.getByRole('button', { name: 'An Giang' })).toBeOnTheScreen();
});

test('an option without a name is left out, and the others are shown', async () => {
  await show({ dataItems: [{ code: 3 } as Item, ...dataItems], defaultValue: undefined });
  expect(screen.getAllByRole('button')).toHaveLength(2);
});

test('the chips of a sent report ignore presses', async () => {
  const told = jest.fn();
  await show({ isUploaded: true, onItemChoose: told });
  await fireEvent.press(screen.getByRole('button', { name: 'An Giang' }));
  expect(told).not.toHaveBeenCalled();
});
