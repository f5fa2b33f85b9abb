import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Navigation } from '@/core/navigation/navigation';
import { configureStore } from '@/core/state/store';
import { fakeCameraView } from '@/platform/cameraView/index.fake';
import { FaceCamera } from './FaceCamera';
import { zoomBy } from './options';
import { PhotoReview } from './PhotoReview';

const store = configureStore();
const [goBack, navigate] = [jest.fn(), jest.fn()];
const navigation = { goBack, navigate } as unknown as Navigation;
const route = { name: 'x', params: { shopId: 5, uri: 'old' } };

beforeEach(() => {
  jest.useFakeTimers();
  goBack.mockClear();
});
afterEach(() => jest.useRealTimers());

const seconds = async (count: number) => {
  for (let second = 0; second < count; second++) await act(() => jest.advanceTimersByTime(1000));
};

test.each([
  ['camera', FaceCamera, 61],
  ['review', PhotoReview, 31],
])('the %s closes by itself after its time, and not once it is left', async (_, Screen, time) => {
  const open = () =>
    render(
      <Provider store={store}>
        <Screen navigation={navigation} route={route} />
      </Provider>,
    );
  await open();
  await seconds(time - 1);
  expect(goBack).not.toHaveBeenCalled();
  await seconds(1);
  expect(goBack).toHaveBeenCalledTimes(1);

  const { unmount } = await open();
  await seconds(time - 1);
  await unmount();
  await seconds(5);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a picture goes to the review with what the camera was opened with, and leaves its content', async () => {
  await render(
    <Provider store={store}>
      <FaceCamera navigation={navigation} route={route} camOption={{ useFace: true }} />
    </Provider>,
  );
  const eyes = { rightEye: { x: 90, y: 120 }, leftEye: { x: 140, y: 120 } };
  await act(() => fakeCameraView.showFace({ x: 50, y: 60, width: 100, height: 120, ...eyes }));
  expect(screen.getByTestId('face')).toBeTruthy();
  await act(() => fakeCameraView.showFace(null));
  expect(screen.queryByTestId('face')).toBeNull();

  await fireEvent.press(screen.getByLabelText('Chụp hình'));
  expect(navigate).toHaveBeenCalledWith('reviewphoto');
  const taken = () => store.getState().GAppState.photoinfo;
  expect(taken()).toEqual({ shopId: 5, ...fakeCameraView.shot });
  await render(
    <Provider store={store}>
      <PhotoReview navigation={navigation} route={route} />
    </Provider>,
  );
  expect(taken()).toEqual({ shopId: 5, uri: fakeCameraView.shot.uri, width: 1200, height: 1600 });
});

test('ten steps reach the whole zoom', () => {
  const steps = Array.from({ length: 12 }).reduce((zoom: number) => zoomBy(zoom, 1), 0);
  expect([steps, zoomBy(0.3, -1), zoomBy(0, -1)]).toEqual([1, 0.2, 0]);
});
