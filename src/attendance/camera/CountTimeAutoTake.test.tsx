import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { alertConfirm } from '@/core/overlay/dialogs';
import { configureStore } from '@/core/state/store';
import { fakeApp } from '@/platform/appState/index.fake';
import { CountTimeAutoTake } from './CountTimeAutoTake';

jest.mock('@/core/overlay/dialogs');

test.each([
  ['takes the picture after its seconds', 'active', 1],
  ['ends when the user leaves the application', 'background', 0],
] as const)('the countdown %s', async (_, state, shots) => {
  jest.useFakeTimers();
  jest.mocked(alertConfirm).mockImplementation((_title, _text, start) => void start?.());
  const take = jest.fn();
  await render(
    <Provider store={configureStore()}>
      <CountTimeAutoTake cameraConfig={{ isChangeTake: 0 }} time={3} actionResult={take} />
    </Provider>,
  );
  await fireEvent.press(screen.getByLabelText('Chụp'));
  await act(() => fakeApp.go(state));
  for (let second = 0; second < 4; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(take).toHaveBeenCalledTimes(shots);
});
