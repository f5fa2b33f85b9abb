import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { CameraView } from './index.tsx';
import type { CameraHandle } from './types';

const mockShot = jest.fn();
jest.mock('expo-camera', () => {
  const { useEffect, useImperativeHandle, useRef } = jest.requireActual('react');
  return {
    CameraView({ ref, onCameraReady }: { ref: never; onCameraReady: () => void }) {
      const isShooting = useRef(false);
      const takePictureAsync = async () => {
        if (isShooting.current) throw new Error('Camera is not ready');
        isShooting.current = true;
        return mockShot().finally(() => {
          isShooting.current = false;
        });
      };
      useImperativeHandle(ref, () => ({ takePictureAsync }));
      useEffect(() => onCameraReady(), [onCameraReady]);
      return null;
    },
  };
});

test('a shot that the phone never answers fails, so that the user can take another', async () => {
  jest.useFakeTimers();
  const camera = createRef<CameraHandle>();
  await render(<CameraView ref={camera} lens="front" />);
  mockShot.mockReturnValueOnce(new Promise(() => undefined));
  const failed = jest.fn();
  camera.current?.takePicture({}).catch(failed);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(failed).toHaveBeenCalledWith(new Error('Máy ảnh đã đóng'));
  mockShot.mockResolvedValueOnce({ uri: 'file:///a.jpg', width: 3, height: 4 });
  expect(await camera.current?.takePicture({})).toMatchObject({ uri: 'file:///a.jpg' });
});
