import type { Check } from '@/core/checks/checks';
import { groupDataByKey, groupedBy, removeDuplicate } from '@/core/format/lists';
import { phrase } from '@/core/format/text';
import type { PhotoInfo } from '@/core/state/types';
import { groupsOf, type PhotoGroup } from '@/photos/report/groups';
import { has } from '../../kit/rules/rows';

/** An item of a checklist; the server gets every field back. */
export interface ChecklistItem {
  CategoryName: string | null;
  /** The reference, such as a shelf. Its items share their photos. */
  RefId: number;
  RefName: string;
  ItemCode?: string | null;
  ItemName: string | null;
  /** "T" for an item that is answered by a text. */
  InputType?: string | null;
  Unit?: string | null;
  ImageList?: PhotoGroup[] | null;
  /** A quantity, or 1 for yes and 0 for no. */
  itemValue?: number | null;
  remarkValue?: string | null;
}

export interface Display {
  DisplayId: number;
  DisplayName: string;
  DataDetail?: ChecklistItem[] | null;
}

/**
 * An item with its display, and a key that is unique in the list, because displays may share the ids of their items.
 */
export type ListedItem = ChecklistItem & Pick<Display, 'DisplayId' | 'DisplayName'> & { key: string };

export const itemsOf = (displays: readonly Display[]): ListedItem[] =>
  displays.flatMap(({ DisplayId, DisplayName, DataDetail }) =>
    (DataDetail ?? []).map((item, index) => ({ ...item, DisplayId, DisplayName, key: `${DisplayId}_${index}` })),
  );

/** The displays with new answers to some items. */
export function answered(
  displays: readonly Display[],
  items: readonly Pick<ListedItem, 'key'>[],
  answer: Pick<ChecklistItem, 'itemValue' | 'remarkValue'>,
): Display[] {
  const keys = new Set(items.map(({ key }) => key));
  return displays.map((display) => {
    const own = display.DataDetail?.map((item, index) => ({
      ...item,
      ...(keys.has(`${display.DisplayId}_${index}`) && answer),
    }));
    // The server expects a mark on the first item of each reference in a category.
    for (const arr of groupedBy(own ?? [], 'CategoryName').values()) groupDataByKey({ arr, key: 'RefName' });
    return own ? { ...display, DataDetail: own } : display;
  });
}

const isOfCategory = (one: ListedItem, other: ListedItem) =>
  one.DisplayId === other.DisplayId && one.CategoryName === other.CategoryName;

/** The photo groups of the category that an item belongs to. */
export const photoGroupsOf = (items: readonly ListedItem[], item: ListedItem): PhotoGroup[] =>
  removeDuplicate(
    items.filter((one) => isOfCategory(one, item)).flatMap(({ ImageList }) => groupsOf(ImageList)),
    'code',
  );

interface Facts {
  items: readonly ListedItem[];
  photos: readonly Pick<PhotoInfo, 'photoType'>[];
}

export const hasItems: Check<Facts> = ({ items }) => !items.length && { text: 'Không có dữ liệu', by: 'toast' };

/** Each reference with a value needs its photos. */
export const hasPhotos: Check<Facts> = ({ items, photos }) => {
  for (const own of groupedBy(items, 'DisplayId').values()) {
    for (const first of removeDuplicate(own, 'RefName')) {
      const { DisplayId, DisplayName, CategoryName, RefId, RefName, ImageList } = first;
      const isUsed = own.some((item) => isOfCategory(item, first) && item.RefName === RefName && has(item.itemValue));
      const least = Number(groupsOf(ImageList)[0]?.numberIMG) || 0;
      const taken = photos.filter(({ photoType }) => photoType === `${DisplayId}_${RefId}`).length;
      if (!isUsed || taken >= least) continue;
      const place = phrase`${DisplayName} - ${CategoryName}/${RefName}`;
      return {
        text: `Vui lòng chụp đủ hình ảnh ${place} (Tối thiểu ${least} tấm)`,
        title: 'Thông báo',
        by: 'toast',
        at: { row: first },
      };
    }
  }
};
