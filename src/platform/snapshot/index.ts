import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { SnapshotOptions } from './types';

/**
 * A view as a JPEG picture, as large as it is drawn: the address of a temporary file. The view needs
 * `collapsable={false}`.
 */
export async function snapshot(view: View, { quality }: SnapshotOptions): Promise<string> {
  // An iPhone would else copy the screen: what is larger, or lies beside it as a drawn photo does, comes out blank.
  const file = await captureRef(view, { format: 'jpg', quality, useRenderInContext: true });
  // An iPhone answers a bare path.
  return file.startsWith('/') ? `file://${file}` : file;
}
