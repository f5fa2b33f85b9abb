import { groupedBy } from '@/core/format/lists';
import { listIn } from '@/core/format/read';
import { plainFinder, searched } from '@/core/format/text';
import { cleanURL } from '@/core/request/addresses';
import { URLDEFAULT } from '@/editions/config';
import type { DocumentFile, DocumentItem } from '@/storage/library/documents';

/** The sections of the library are topics or days. */
export type SectionKey = 'GroupName' | 'CreatedDate';

/** The addresses of a video and its picture. */
export function addressesOf({ FilePath, HostName }: DocumentItem) {
  const [file] = listIn<DocumentFile>(FilePath) ?? [];
  const at = (path: unknown) =>
    typeof path === 'string' && path
      ? cleanURL(path.includes('http') ? path : (HostName || URLDEFAULT) + path)
      : undefined;
  return { video: at(file?.Url), picture: at(file?.Thumbnail) };
}

const isNewer = (one: DocumentItem['SortDate'], other: DocumentItem['SortDate']) => (one ?? '') > (other ?? '');

export const newestFirst = (videos: readonly DocumentItem[]) =>
  videos.toSorted(
    ({ SortDate: one }, { SortDate: other }) => Number(isNewer(other, one)) - Number(isNewer(one, other)),
  );

export const found = (videos: readonly DocumentItem[], search: string) =>
  searched(videos, search, ['DocumentName', 'Description'], plainFinder);

/**
 * The sections, the one with the newest video first. A search does not remove a section, even if it leaves no video
 * there.
 */
export const sectionsOf = (videos: readonly DocumentItem[], key: SectionKey, search: string) =>
  [...groupedBy(newestFirst(videos), key)].map(([title, own]) => ({ title, videos: found(own, search) }));
