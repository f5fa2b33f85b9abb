// There is no browser variant, because the library also works in a browser.
import { getDocumentAsync } from 'expo-document-picker';
import { device } from '../device';
import { openSystemWindow } from '../windows/system';
import type { Documents, PickedPdf } from './types';

async function pick(multiple: boolean): Promise<PickedPdf[]> {
  // Android would copy the file on the UI thread. There the original address can be read directly.
  const options = { type: 'application/pdf', multiple, copyToCacheDirectory: device.os !== 'android' };
  const result = await openSystemWindow(() => getDocumentAsync(options));
  return result?.assets?.map(({ name, uri, size }) => ({ name, uri, size })) ?? [];
}

export const pickPdf: Documents['pickPdf'] = async () => (await pick(false))[0] ?? null;
export const pickPdfs: Documents['pickPdfs'] = () => pick(true);
