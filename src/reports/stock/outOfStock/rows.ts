import type { Check } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import type { PhotoInfo } from '@/core/state/types';
import type { GroupedRow, GroupKeys } from '../../kit/groupedRows/grouping';

/** A product in the list that the server prepares for a store. All its fields are sent back. */
export interface OOSReportRow extends GroupedRow {
  ProductId: number;
  ProductName: string | null;
  ProductCode: string | null;
  Note?: string | null;
  /** The minimum of photos while the product is out of stock. */
  photoLimit?: number | null;
  /** 1: out of stock, 0: in stock, null: not answered. */
  OOS?: number | null;
}

export const isAnswered = ({ OOS }: OOSReportRow) => OOS !== null && OOS !== undefined;
export const isOut = ({ OOS }: OOSReportRow) => OOS === 1;

/** The type of a product's photos. */
const photoTypeOf = (row: OOSReportRow, { keyGroupName }: GroupKeys) => `${row[keyGroupName]}_${row.ProductId}`;

export interface Facts {
  rows: readonly OOSReportRow[];
  photos: readonly Pick<PhotoInfo, 'photoType'>[];
  keys: GroupKeys;
}

export const hasPhotos: Check<Facts> = ({ rows, photos, keys }) => {
  const short = rows.filter(isOut).flatMap((row) => {
    const type = photoTypeOf(row, keys);
    const taken = photos.filter(({ photoType }) => photoType === type).length;
    const needed = Number(row.photoLimit) || 0;
    return taken < needed ? [{ row, line: phrase`Chụp hình sản phẩm ${row.ProductName} (${taken}/${needed})` }] : [];
  });
  const [first] = short;
  return first && { text: short.map(({ line }) => line).join('\n'), title: 'Chú ý', at: { row: first.row } };
};
