import html2canvas from 'html2canvas-pro';
import type { ViewInstance } from 'react-native';
import type { SnapshotOptions } from './types';

/** Returns a view as a JPEG picture in a data address. Pictures of other sites are missing if those do not allow it. */
export async function snapshot(view: ViewInstance, { quality }: SnapshotOptions): Promise<string> {
  const canvas = await html2canvas(view as unknown as HTMLElement, { useCORS: true });
  return canvas.toDataURL('image/jpeg', quality);
}
