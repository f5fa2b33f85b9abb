import type { TripDocument } from './documents';

interface Props {
  document: TripDocument;
  onClose: () => void;
}

export function UploadDocument(_props: Props) {
  return null;
}
