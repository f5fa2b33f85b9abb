import { agrees, type Check, type Checks } from '@/core/checks/checks';
import { groupedBy } from '@/core/format/lists';
import { phrase } from '@/core/format/text';
import { confirm } from '@/core/overlay/dialogs';
import { hasAnswers } from '../../kit/groupedRows/checks';
import type { GroupedRow } from '../../kit/groupedRows/grouping';
import { has } from '../../kit/rules/rows';

/**
 * A product that a store may display. `isDisplay`, `isPrice` and similar members are 1 if the server asks for that
 * entry.
 */
export interface DisplayReportRow extends GroupedRow {
  ProductId: number;
  ProductName: string | null;
  ProductCode: string | null;
  CompetitorName: string | null;
  CategoryName: string | null;
  SubCategoryName?: string | null;
  isDisplay?: number | null;
  isPrice?: number | null;
  isCheckArea?: number | null;
  isPosition?: number | null;
  /** 1: the user can choose a reason when the count is 0 or cleared. */
  noteNoDisplay?: number | null;
  /** The count as a text; "" when it was emptied by hand. */
  Display?: string | null;
  Price?: string | null;
  checkAreaValue?: boolean;
  DisplayArea?: string | null;
  NoteProduct?: string | null;
  /** The note of the category, on the first row of the category. */
  Note?: string | null;
}

export interface Facts {
  rows: readonly DisplayReportRow[];
}

/** Undefined when no count was entered. */
const countOf = ({ Display }: DisplayReportRow) => (has(Display) ? Number(Display) : undefined);

export const isShown = (row: DisplayReportRow) => has(row.Price) || (countOf(row) ?? 0) > 0;
export const isNotShown = (row: DisplayReportRow) => countOf(row) === 0;

/** Whether to ask where the product is. If its count is 0 or was cleared, `asksReason` asks for a reason instead. */
export const asksPosition = ({ isPosition, Display }: DisplayReportRow) => isPosition === 1 && !isNothing(Display);
export const asksReason = ({ noteNoDisplay, Display }: DisplayReportRow) => noteNoDisplay === 1 && isNothing(Display);
const isNothing = (count: DisplayReportRow['Display']) => typeof count === 'string' && Number(count) === 0;

/** "Zeph - Tivi:", and a line for each product with its count. */
function inGroups(rows: readonly DisplayReportRow[]): string {
  const productsOf = (own: readonly DisplayReportRow[]) =>
    own.map(({ ProductName, Display }) => phrase`${ProductName} (${Display})`).join('\n');
  const categoriesOf = (own: readonly DisplayReportRow[]) =>
    [...groupedBy(own, 'CategoryName')]
      .map(([name, products]) => phrase` ${name}:\n${productsOf(products)}`)
      .join('\n\n');
  return [...groupedBy(rows, 'CompetitorName')]
    .map(([name, own]) => phrase`${name} -${categoriesOf(own)}`)
    .join('\n\n');
}

const ownBrand = 'Zeph';

const gapsHaveReasons: Check<Facts> = ({ rows }) => {
  const gaps = rows.filter((row) => isNotShown(row) && row.CompetitorName === ownBrand && !has(row.NoteProduct));
  return (
    gaps.length > 0 && {
      title: 'Vui lòng chọn ghi chú cho các sản phẩm có display là 0 để tiếp tục gửi báo cáo',
      text: inGroups(gaps),
      by: 'order',
      at: { row: gaps[0] },
    }
  );
};

const agreesToSeveral: Check<Facts> = async ({ rows }) => {
  const several = rows.filter((row) => (countOf(row) ?? 0) >= 2);
  const title = 'Danh sách sản phẩm có trưng bày từ 2 trở lên, bạn có muốn tiếp tục gửi báo cáo?';
  return several.length > 0 && !(await confirm(title, inGroups(several), 'Có', 'Không')) && {};
};

export const checks: Checks<Facts> = [
  hasAnswers<DisplayReportRow>(({ Display, Price }) => has(Display) || has(Price)),
  gapsHaveReasons,
  agreesToSeveral,
  agrees('Gửi dữ liệu', 'Sau khi gửi dữ liệu bạn sẽ thoát chế độ "Chỉnh sửa", Bạn có chắc chắn không ?', 'Có', 'Không'),
];
