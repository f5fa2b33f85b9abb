import { type Check, type Checks, online } from '@/core/checks/checks';
import { shortestNote } from '@/core/format/validation';
import type { PhotoInfo } from '@/core/state/types';
import type { Entry } from '@/storage/tracking/items';
import { enoughPhotos } from '../../../kit/rules/photos';
import { someRow } from '../../../kit/rules/rows';
import { asksToSend } from '../../../kit/rules/usual';

export interface CountFacts {
  /** The entries that hold a count. */
  rows: readonly Entry[];
  photos: readonly Pick<PhotoInfo, 'photoType' | 'dataUpload'>[];
  /** The reason why there are no counts. */
  note: string;
}

const nothing = { text: 'Vui lòng làm báo cáo trước khi bấm gửi.' };
const way = [online('info'), asksToSend('Xác nhận', 'Đồng ý')];

/** Without counts, the note must say why. */
const isExplained: Check<CountFacts> = ({ rows, note }) => {
  if (rows.length || note.length >= shortestNote) return;
  const text = note
    ? 'Vui lòng nhập ghi chú nhiều hơn 5 ký tự.'
    : 'Chưa làm báo cáo. Vui lòng nhập ghi chú lý do (nhiều hơn 5 ký tự) sau đó gửi lại.';
  return { text, by: 'toast' };
};

/** What is tested before counts with photos are sent. */
export const checksWithPhotos = (hasNote: boolean): Checks<CountFacts> => [
  hasNote ? isExplained : someRow(() => true, nothing),
  enoughPhotos(
    () => [{ least: 1, isUnsentOnly: true }],
    () => ({ text: 'Bạn chưa chụp hình cho báo cáo.' }),
  ),
  ...way,
];

export const checksWithoutPhotos: Checks<CountFacts> = [
  someRow(() => true, { ...nothing, by: 'info', title: 'Chú ý' }),
  ...way,
];
