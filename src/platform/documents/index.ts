// The library also knows how a browser asks for a file.
import { getDocumentAsync } from 'expo-document-picker';
import { inFront } from '../windows';
import type { Documents } from './types';

export const pickPdf: Documents['pickPdf'] = async () => {
  const { assets } = await inFront(getDocumentAsync({ type: 'application/pdf' }));
  const [picked] = assets ?? [];
  return picked ? { name: picked.name, uri: picked.uri, size: picked.size } : null;
};
