import type { Check, Checks } from '@/core/checks/checks';
import { removeDuplicate } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { PhotoInfo } from '@/core/state/types';
import { groupsOf, type PhotoSettings } from '@/photos/report/groups';
import { countPhotos, isShort } from '@/photos/report/minimums';
import type { GroupedRow, GroupKeys } from '../../kit/groupedRows/grouping';
import { has } from '../../kit/rules/rows';
import { sureToSend } from '../../kit/rules/usual';

/** A product of the list that the server prepares for a store. Every field is sent back. */
export interface DisplayStockRow extends GroupedRow {
  ItemGroup: string | null;
  CompetitorName: string | null;
  GroupName: string | null;
  SubGroupName: string | null;
  CategoryId: number | null;
  CategoryName: string | null;
  ProductName: string | null;
  ProductCode: string | null;
  /** Numbers, as texts. */
  Display: string | null;
  QuanityStock: string | null;
  /** On: its stock is counted, too. */
  isStock?: number | null;
  DisplayUnit?: string | null;
  InventoryUnit?: string | null;
}

export const keys: GroupKeys = {
  keyGroup: 'ItemGroup',
  keyGroupName: 'ItemGroup',
  keyTab: 'GroupName',
  keyTabName: 'GroupName',
  keySubTabName: 'SubGroupName',
};

export const isEntered = ({ Display, QuanityStock }: DisplayStockRow) => has(Display) || has(QuanityStock);

/**
 * A product as the screen lists it. `place` is its index in the report, because codes may be missing or occur twice.
 */
export interface ListedProduct extends DisplayStockRow {
  place: number;
}

/** The rows for the screen, with those of one group chosen. The server gets the original rows back. */
export const listedRows = (rows: readonly DisplayStockRow[], group: unknown): ListedProduct[] =>
  rows.map((row, index) => ({ ...row, place: index, isChooseTag: Number(row.ItemGroup === group) }));

/** Enters values in the row with this index. */
export const entering = (rowIndex: number, values: Partial<DisplayStockRow>) => (rows: DisplayStockRow[]) =>
  rows.map((row, index) => (index === rowIndex ? { ...row, ...values } : row));

export const photoTypeOf = ({ ItemGroup, CategoryId }: DisplayStockRow) => `${ItemGroup}_${CategoryId}`;

export interface Facts {
  rows: readonly DisplayStockRow[];
  photos: readonly Pick<PhotoInfo, 'photoType'>[];
}

/** Every brand needs an entry. */
const brandsAreEntered: Check<Facts> = ({ rows }) => {
  const entered = new Set(rows.filter(isEntered).map(({ ItemGroup }) => ItemGroup));
  const row = removeDuplicate(rows, 'CompetitorName').find(({ ItemGroup }) => !entered.has(ItemGroup));
  const text = phrase`Hoàn thành báo cáo ${row?.ItemGroup} trước khi gửi dữ liệu lên hệ thống`;
  return row && { text, title: 'Dữ liệu báo cáo', by: 'toast', at: { row, field: 'Display' } };
};

/** Every category of a brand needs as many photos as each group of the settings asks for. */
const categoriesHavePhotos =
  ({ ImageByList }: PhotoSettings): Check<Facts> =>
  ({ rows, photos }) => {
    for (const row of new Map(rows.map((one) => [photoTypeOf(one), one])).values()) {
      for (const { numberIMG: least } of groupsOf(ImageByList)) {
        const short = countPhotos(photos, { category: { key: photoTypeOf(row) }, least, by: 'is' }).find(isShort);
        if (!short) continue;
        const text = phrase`Chưa chụp đầy đủ hình ${row.GroupName} của ${row.ItemGroup} (${short.taken}/${least} tấm)`;
        return { text, title: 'Hình ảnh', by: 'toast', at: { row } };
      }
    }
  };

export const checksOf = (settings: PhotoSettings): Checks<Facts> => [
  brandsAreEntered,
  isOn(settings.isConstraint) && categoriesHavePhotos(settings),
  sureToSend,
];
