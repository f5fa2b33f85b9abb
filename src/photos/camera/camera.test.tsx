/*
 * Tests the camera and the review together, with fake timers and a fake camera view. The first
 * test runs both in a real navigator to check when each closes. The second renders them one after
 * the other with a mocked `navigate` and follows `photoinfo` in the store from the shot to the
 * review. The last one checks the zoom steps alone.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import type { Navigation } from '@/core/navigation/navigation';
import { configureStore } from '@/core/state/store';
import { fakeCameraView } from '@/platform/cameraView/index.fake';
import { FaceCamera } from './FaceCamera';
import { zoomBy } from './options';
import { PhotoReview } from './PhotoReview';

/**
 * Shared by the tests, and needed by the second one: the camera writes the shot here and the
 * review, rendered separately, reads it.
 */
const store = configureStore();
const navigate = jest.fn();
const navigation = { navigate } as unknown as Navigation;
/**
 * The old `uri` must give way to the one of the shot, while `shopId` has to be carried along.
 */
const route = { name: 'x', params: { shopId: 5, uri: 'old' } };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Goes second by second, because `useCountdown` sets its next timer only after React has rendered
 * the new number. One jump of 40 seconds would fire a single timer of it.
 */
const seconds = async (count: number) => {
  for (let second = 0; second < count; second++) await act(() => jest.advanceTimersByTime(1000));
};

test('the camera and the review close by themselves after their time, whichever is on top', async () => {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, object | undefined>>();
  await render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="home">{() => null}</Stack.Screen>
          <Stack.Screen name="camera" component={FaceCamera as ComponentType} />
          <Stack.Screen name="reviewphoto" component={PhotoReview as ComponentType} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Names of the open screens, from the bottom of the stack to the top.
  const open = () => container.getRootState()?.routes.map(({ name }) => name);
  await act(() => container.navigate('camera'));
  await seconds(40);
  await act(() => container.navigate('reviewphoto'));
  await seconds(20);
  expect(open()).toEqual(['home', 'camera', 'reviewphoto']);
  // Second 61 of the camera and 21 of the review. The camera has to leave from below the review
  // without closing the screen on top.
  await seconds(1);
  expect(open()).toEqual(['home', 'reviewphoto']);
  await seconds(9);
  expect(open()).toEqual(['home', 'reviewphoto']);
  // Second 31 of the review: 20 + 1 + 9 + 1.
  await seconds(1);
  expect(open()).toEqual(['home']);
});

test('the review gets the picture and parameters of the camera, and drops the content of the picture', async () => {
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
  // Mounting the review is enough to drop the base64 content; nothing is pressed.
  expect(taken()).toEqual({ shopId: 5, uri: fakeCameraView.shot.uri, width: 1200, height: 1600 });
});

test('ten steps reach the full zoom', () => {
  const steps = Array.from({ length: 12 }).reduce((zoom: number) => zoomBy(zoom, 1), 0);
  expect([steps, zoomBy(0.3, -1), zoomBy(0, -1)]).toEqual([1, 0.2, 0]);
});
