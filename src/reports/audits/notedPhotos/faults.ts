import { shortestNote } from '@/core/format/validation';
import type { PhotoInfo } from '@/core/state/types';

export const isMarked = ({ guid }: Pick<PhotoInfo, 'guid'>) => !!guid;

/** What is wrong with the description of a fault. `text` is undefined until the user types one. */
export function faultOfNote(text: string | undefined) {
  if (text === undefined) return 'Bạn chưa nhập nội dung!';
  if (text.length < shortestNote) return 'Bạn nhập nội dung quá ngắn (tối thiểu 5 kí tự)!';
}

/** What keeps the photos from being sent. */
export function faultOfPhotos(photos: Pick<PhotoInfo, 'guid' | 'dataUpload'>[]) {
  if (!photos.length) return 'Chưa có dữ liệu báo cáo!';
  if (photos.every(({ dataUpload }) => dataUpload === 1)) return 'Đã gửi hết dữ liệu báo cáo!';
  if (!photos.every(isMarked)) return 'Bạn chưa đánh dấu vị trí bị lỗi!';
}
