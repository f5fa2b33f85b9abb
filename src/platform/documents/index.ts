// The library also knows how a browser asks for a file.
import { getDocumentAsync } from 'expo-document-picker';
import { device } from '../device';
import { openSystemWindow } from '../windows/system';
import type { Documents, PickedPdf } from './types';

async function pick(multiple: boolean): Promise<PickedPdf[]> {
  // Android would copy it on the thread that draws; there its own address is read as well.
  const options = { type: 'application/pdf', multiple, copyToCacheDirectory: device.os !== 'android' };
  const result = await openSystemWindow(() => getDocumentAsync(options));
  return result?.assets?.map(({ name, uri, size }) => ({ name, uri, size })) ?? [];
}

export const pickPdf: Documents['pickPdf'] = async () => (await pick(false))[0] ?? null;
export const pickPdfs: Documents['pickPdfs'] = () => pick(true);
