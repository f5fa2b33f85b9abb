import { PixelRatio, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { SnapshotOptions } from './types';

/** A view as a JPEG picture: the address of a temporary file. The view needs `collapsable={false}`. */
export const snapshot = (view: View, { quality, size }: SnapshotOptions): Promise<string> =>
  captureRef(view, {
    format: 'jpg',
    quality,
    // The library takes points.
    width: size && size.width / PixelRatio.get(),
    height: size && size.height / PixelRatio.get(),
  });
