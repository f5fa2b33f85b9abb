import type { ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { SnapshotOptions } from './types';

/**
 * Saves a view as a JPEG picture, as large as it is drawn, and returns the address of the temporary file. The view
 * needs `collapsable={false}`.
 */
export async function snapshot(view: ViewInstance, { quality }: SnapshotOptions): Promise<string> {
  // Otherwise an iPhone copies the screen, and what is larger or outside it, such as a drawn photo, stays blank.
  const file = await captureRef(view, { format: 'jpg', quality, useRenderInContext: true });
  // An iPhone returns a path without `file://`.
  return file.startsWith('/') ? `file://${file}` : file;
}
