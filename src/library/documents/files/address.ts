import { cleanURL } from '@/core/request/addresses';
import { URLDEFAULT } from '@/editions/config';
import { device } from '@/platform/device';
import type { DocumentFile } from '@/storage/library/documents';

/** Shows a file; its address has to be appended. */
const officeViewer = 'https://docs.google.com/gview?embedded=true&url=';

const office = '.pdf,.docx,.doc,.xlsx,.xls,.pptx,.ppt';
const pictures = '.png,.jpeg,.jpg,.webp';
const media = `${pictures},.mp4,.mp3,`;

export const isPicture = ({ FileType }: DocumentFile) => !!FileType && pictures.includes(FileType);

/** The address at which a browser shows a file; undefined if it cannot show this kind. */
export function addressOf({ Url, FileType }: DocumentFile): string | undefined {
  if (typeof Url !== 'string' || !Url) return undefined;
  // Android's browser view can't show PDFs.
  if (Url.includes('http')) return device.os === 'android' && /\.pdf$/i.test(Url) ? cleanURL(officeViewer + Url) : Url;
  const type = FileType ?? '';
  if (office.includes(type)) return cleanURL(officeViewer + URLDEFAULT + Url);
  return media.includes(type) ? cleanURL(URLDEFAULT + Url) : undefined;
}
