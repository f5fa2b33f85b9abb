import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { MultipleShowImage, type ViewerProps } from './MultipleShowImage';

// The component for zooming gives Reanimated arguments that only count in a browser.
jest.spyOn(console, 'warn').mockReturnValue();

const closed = jest.fn();
const photos = [
  { photoPath: null },
  { photoPath: 'a.jpg', reportId: 12 },
  { photoPath: 'b.jpg', reportId: 1, PhotoID: 7 },
];
const show = (props: Partial<ViewerProps>) =>
  render(
    <Provider store={configureStore()}>
      <MultipleShowImage listItem={photos} indexItem={1} closeShowImage={closed} {...props} />
    </Provider>,
  );

test.each([
  ['a report photo', { isUseTool: true }, ['Chia sẻ', 'Lưu', 'Sửa', 'Xoá']],
  // A drawn copy would be a second mark.
  ['an attendance photo', { isUseTool: true, indexItem: 2 }, ['Chia sẻ', 'Lưu', 'Xoá']],
  ['a photo to look at', { isUseTool: true, useEditImage: false, useDeleteTool: false }, ['Chia sẻ', 'Lưu']],
  ['any photo without tools', {}, []],
])('%s offers its tools', async (_, props, tools) => {
  await show(props);
  const all = ['Chia sẻ', 'Lưu', 'Sửa', 'Xoá'];
  expect(all.filter((name) => screen.queryByText(name))).toEqual(tools);
});

test('the pressed photo is shown first, rows without a photo are left out, and the caller gets the choice', async () => {
  const choose = jest.fn();
  const choice = { isZaloButton: true, handlerSelectPhoto: choose, dataPhoto: [{ PhotoID: 7, isChoose: true }] };
  await show({ indexItem: 2, ...choice });
  expect(screen.getByText('2 / 2')).toBeTruthy();
  await fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  expect(choose).toHaveBeenCalledWith(7);
  await fireEvent.press(screen.getByRole('button', { name: 'Đóng' }));
  expect(closed).toHaveBeenCalled();
});
