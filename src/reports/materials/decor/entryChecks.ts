import type { Check, Checks, Place, Stop } from '@/core/checks/checks';
import { type DecorItem, type Entry, sizesOf } from './entries';

/** The data for the checks of an entry. */
interface EntryFacts {
  item: DecorItem;
  entry: Entry;
  photos: number;
}

const stop = (text: string, at: Place): Stop => ({ text, title: 'Thông báo', by: 'toast', at });

/** The name of a size that is optional and has no limits. */
const height = 'Cao';

const sizesHold: Check<EntryFacts> = ({ item, entry }) => {
  const [min, max] = [Number(item.minSizeLimit), Number(item.maxSizeLimit)];
  for (const { name, size } of sizesOf(entry)) {
    const at = { field: name };
    if (name === height) continue;
    if (size === null) return stop('Bạn chưa nhập hết các kích thước!!', at);
    if (min > 0 && size < min) return stop(`Kích thước bạn nhập phải lớn hơn hoặc bằng ${min}!!`, at);
    if (max > 0 && size > max) return stop(`Kích thước bạn nhập phải nhỏ hơn ${max}!!`, at);
  }
};

export const hasName = ({ note }: DecorItem) => note !== null && note !== undefined;

export const entryChecks: Checks<EntryFacts> = [
  ({ item, entry }) => hasName(item) && !entry.newName && stop('Bạn chưa nhập tên!!', { field: 'newName' }),
  sizesHold,
  ({ item, photos }) => {
    const least = Number(item.limitImage);
    const text = `Số lượng hình ảnh phải lớn hơn hoặc bằng ${least} tấm !(${photos}/${least})`;
    return photos < least && stop(text, { group: 'photos' });
  },
];
