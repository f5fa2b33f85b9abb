// The library also knows how a browser asks for a file.
import { getDocumentAsync } from 'expo-document-picker';
import { openSystemWindow } from '../windows/system';
import type { Documents, PickedPdf } from './types';

async function pick(multiple: boolean): Promise<PickedPdf[]> {
  const result = await openSystemWindow(() => getDocumentAsync({ type: 'application/pdf', multiple }));
  return result?.assets?.map(({ name, uri, size }) => ({ name, uri, size })) ?? [];
}

export const pickPdf: Documents['pickPdf'] = async () => (await pick(false))[0] ?? null;
export const pickPdfs: Documents['pickPdfs'] = () => pick(true);
