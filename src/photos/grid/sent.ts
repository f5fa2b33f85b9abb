import type { PhotoInfo } from '@/core/state/types';

type Flags = Partial<Pick<PhotoInfo, 'dataUpload' | 'fileUpload'>>;

/** What the server has of a photo. */
type Sent = 'all' | 'file' | 'record' | 'nothing';

export function sentOf({ dataUpload, fileUpload }: Flags): Sent {
  if (fileUpload === 1) return dataUpload === 1 ? 'all' : 'file';
  return dataUpload === 1 ? 'record' : 'nothing';
}

export const sentColors = { all: 'success', file: 'warning', record: 'tomato', nothing: 'greydark' } as const;

export const sentTexts: Record<Sent, string> = {
  all: 'Đã gửi',
  file: 'Đã gửi hình, chưa gửi báo cáo',
  record: 'Đã gửi báo cáo, chưa gửi hình',
  nothing: 'Chưa gửi',
};
