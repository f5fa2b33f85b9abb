import { fakeAddresses } from '../files/index.fake';
import type { Documents, PickedPdf } from './types';

/** The PDF that the user chooses next; null for a user who cancels. */
const fakeDocuments = { next: null as PickedPdf | null };

export const pickPdf: Documents['pickPdf'] = async () => {
  if (fakeDocuments.next) fakeAddresses.set(fakeDocuments.next.uri, 'JVBERg==');
  return fakeDocuments.next;
};

export const pickPdfs: Documents['pickPdfs'] = async () => [await pickPdf()].filter((picked) => picked !== null);
