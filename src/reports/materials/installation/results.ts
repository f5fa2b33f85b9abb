import { type Checks, online } from '@/core/checks/checks';
import { type Count, isShort } from '@/photos/report/minimums';
import type { taskDone } from '@/storage/materials/installation';
import type { ResultLine } from '../../kit/frame/ResultLines';

/** The results of a report on installed material. */
export interface Results {
  /** The pieces: all of them first, then those of each group. */
  totals: Awaited<ReturnType<typeof taskDone>>;
  /** The photos of each group of the settings. */
  photos: readonly Count[];
}

export const linesOf = ({ totals, photos }: Results): ResultLine[] => [
  ...totals.map(({ groupName, totalInput }) => ({
    title: groupName,
    value: `${totalInput} đã lắp`,
    isShort: false,
  })),
  ...photos.map((count) => ({
    title: count.group?.nameVN,
    value: `(${count.taken}/${count.needed})`,
    isShort: isShort(count),
  })),
];

/** One piece and one photo are enough. What else is missing is only shown in the results. */
export const checks: Checks<Results> = [
  ({ totals }) =>
    !totals[0]?.totalInput && {
      text: 'Bạn chưa nhập dữ liệu 0',
      title: 'error',
      by: 'toast',
      at: { field: 'posmValue' },
    },
  ({ photos }) =>
    photos.every(({ taken }) => !taken) && {
      text: 'Bạn chưa chụp hình 0',
      title: 'error',
      by: 'toast',
      at: { group: photos[0]?.group?.code },
    },
  online('toast', 'Không có kết nối mạng', 'error'),
];
