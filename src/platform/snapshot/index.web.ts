import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { SnapshotOptions } from './types';

/** A view as a JPEG picture: a data address. Pictures of other sites stay empty unless those allow it. */
export const snapshot = (view: View, { quality }: SnapshotOptions): Promise<string> =>
  captureRef(view, { format: 'jpg', quality, result: 'data-uri' });
