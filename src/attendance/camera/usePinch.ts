import { useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';

/** Two fingers zoom the camera, from 0 to 1. */
export function usePinch() {
  const [zoom, setZoom] = useState(0);
  const first = useRef(0);
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(() => {
      first.current = zoom;
    })
    .onUpdate(({ scale }) => setZoom(Math.min(1, Math.max(0, first.current + (scale - 1) / 4))));
  return { zoom, pinch };
}
