import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { Button } from './Button';

test('a second press during a send does nothing; after a failure the button works again', async () => {
  let fail: (why: Error) => void = () => undefined;
  const send = jest.fn(
    () =>
      new Promise((_, reject) => {
        fail = reject;
      }),
  );
  await render(
    <Provider store={configureStore()}>
      <Button title="Gửi" onPress={() => send().catch(() => undefined)} />
    </Provider>,
  );
  const press = () => fireEvent.press(screen.getByText('Gửi'));
  await press();
  await press();
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => fail(new Error('offline')));
  await press();
  expect(send).toHaveBeenCalledTimes(2);
});
