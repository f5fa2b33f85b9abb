import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { SnapshotOptions } from './types';

/** Returns a view as a JPEG picture in a data address. Pictures of other sites are missing if those do not allow it. */
export const snapshot = (view: View, { quality }: SnapshotOptions): Promise<string> =>
  captureRef(view, { format: 'jpg', quality, result: 'data-uri' });
