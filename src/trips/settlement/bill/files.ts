import { GetUrl } from '@/core/request/addresses';
import type { PhotoInfo } from '@/core/state/types';
import { fileNameOf, serverPath } from '@/storage/photos/address';
import { type BillFileEntry, billsOf, fileTypes, type TripCostRecord } from '../bills';

/** What the user has changed in the files of a bill since it was sent. */
export interface FileChanges {
  added?: BillFileEntry[];
  /** The links of removed files. */
  removed?: string[];
  /** The guid of the photos that were added. */
  guid: string;
}

export interface BillPhoto extends PhotoInfo {
  /** Bytes. */
  size?: number;
}

const linkOf = ({ photoDate, photoPath }: PhotoInfo) => serverPath(photoDate, photoPath);

const asFile = (photo: BillPhoto): BillFileEntry => ({
  link: linkOf(photo),
  type: fileTypes.photo,
  name: fileNameOf(photo.photoPath),
  uri: photo.photoPath ?? undefined,
  size: photo.size,
});

/** The full address of a file, because the server may use it where the phone has only the path. */
const placeOf = ({ link }: Pick<BillFileEntry, 'link'>) => GetUrl(link);

/** The files of a bill with the user's changes. Files that arrived without an answer are listed only once. */
export function filesOf(
  cost: TripCostRecord,
  { added = [], removed = [], guid }: FileChanges,
  photos: readonly BillPhoto[],
): BillFileEntry[] {
  const taken = photos.filter((photo) => photo.guid === guid).map(asFile);
  const files = [...billsOf(cost), ...added, ...taken];
  const places = files.map(placeOf);
  return files
    .map((file, index) => ({ index: index + 1, ...file }))
    .filter((file, index) => !removed.includes(file.link) && places.indexOf(placeOf(file)) === index);
}

/** Whether the server has exactly these files. */
export const hasAll = (cost: TripCostRecord, files: readonly BillFileEntry[]) => {
  const places = billsOf(cost).map(placeOf);
  return places.length === files.length && files.every((file) => places.includes(placeOf(file)));
};

/** Whether the file of a photo is still unsent. The bill that names the photo may already be on the server. */
export const waits = ({ link }: BillFileEntry, photos: readonly PhotoInfo[]) =>
  photos.some((photo) => photo.fileUpload !== 1 && linkOf(photo) === link);

export type FileKind = 'fileByDoc' | 'fileByLink' | 'fileByImage';

/** What is neither a photo nor a link counts as a document. */
export const kindOf = ({ type }: BillFileEntry): FileKind =>
  type === fileTypes.link ? 'fileByLink' : type === fileTypes.photo ? 'fileByImage' : 'fileByDoc';

/** How many files there are of each kind. */
export function countFile(files: readonly BillFileEntry[]): Record<FileKind, number> {
  const counts = { fileByDoc: 0, fileByLink: 0, fileByImage: 0 };
  for (const file of files) counts[kindOf(file)]++;
  return counts;
}

/** Whether a text is a web address, with or without its scheme. */
export const isLink = (text: string) => /^(\/\/|(https?|ftp):\/\/)?([a-z0-9_-]+\.)+[a-z]{2,}([:/?#].*)?$/i.test(text);

/** The size of a file for the user; "" if it is unknown. */
export function sizeText(bytes: number | undefined): string {
  if (!bytes) return '';
  return bytes >= 1_000_000 ? `${(bytes / 1_000_000).toFixed(2)}MB, ` : `${(bytes / 1000).toFixed(2)}KB, `;
}
