import { useEffect, useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { CameraViewProps, Face, Shot } from './types';

const open: CameraViewProps[] = [];

/** What the open camera sees. */
export const fakeCameraView = {
  shot: { uri: 'file:///shot.jpg', width: 1200, height: 1600, base64: 'T25l' } as Shot,
  /** The view that was opened last. */
  view: () => open.at(-1),
  showCode: (text: string) => open.at(-1)?.onCode?.(text),
  showFace: (face: Face | null) => open.at(-1)?.onFace?.(face),
};

export function CameraView(props: CameraViewProps) {
  useImperativeHandle(props.ref, () => ({ takePicture: async () => ({ ...fakeCameraView.shot }) }), []);
  useEffect(() => {
    open.push(props);
    return () => void open.splice(open.indexOf(props), 1);
  });
  return <View testID="camera" />;
}
