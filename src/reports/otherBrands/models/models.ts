import type { Check, Stop } from '@/core/checks/checks';
import { isNotInteger } from '@/core/format/numbers';
import type { getCategory, ModelLine } from '@/storage/queries/brands';

/** A line in which a model is entered, or a model that was added from one (`isAdd` 0). */
export interface ModelRow extends ModelLine {
  model?: string;
  /** Undefined until something is typed, null for a text that is no number. */
  quantity?: number | null;
  /** Only for laptops: 1 gaming, 0 other. */
  gaming?: number;
}

const laptops = 300;
const shortest = 4;

export const isLine = ({ isAdd }: ModelRow) => isAdd === 1;
export const isLaptop = ({ categoryId }: ModelRow) => categoryId === laptops;
/** Identifies a line by category and brand, and an added model by its name, which is unique. */
const keyOf = (row: ModelRow) => (isLine(row) ? `${row.categoryId} ${row.id}` : `model ${row.model}`);
export const isSame = (one: ModelRow, other: ModelRow) => keyOf(one) === keyOf(other);

const refusal = (text: string): Stop => ({ text, by: 'toast' });

/** Checks whether the entries of a line can be added as a model. */
export const mayAdd: Check<{ line: ModelRow; rows: readonly ModelRow[] }> = ({ line, rows }) => {
  const { model = '', quantity, gaming } = line;
  if (isLaptop(line) && gaming === undefined) return refusal('Bạn chưa chọn dòng laptop');
  if (model.length < shortest) return refusal('Vui lòng nhập đầy đủ tên sản phẩm');
  if (quantity === undefined) return refusal('Vui lòng nhập số lượng');
  if (isNotInteger(quantity)) return refusal('Số lượng không hợp lệ');
  const isKnown = rows.some((row) => !isLine(row) && row.model === model);
  return isKnown && refusal('Mã sản phẩm này bạn đã thêm vào trước đó, vui lòng kiểm tra lại');
};

/** Adds the model of a line to the list. The line keeps its number, but its name is emptied for the next model. */
export const withModel = (rows: readonly ModelRow[], line: ModelRow): ModelRow[] => [
  ...rows.map((row) => (isSame(row, line) ? { ...row, model: '' } : row)),
  { ...line, isAdd: 0 },
];

/** The models that are sent. */
export const countedOf = (rows: readonly ModelRow[]) =>
  rows.filter((row) => !isLine(row) && !!row.model && Number(row.quantity) > 0);

type Category = Awaited<ReturnType<typeof getCategory>>[number];

/** The sum of the quantities in each category and in all. */
export function summaryOf(rows: readonly ModelRow[], categories: readonly Category[]) {
  const sum = (own: readonly ModelRow[]) => own.reduce((total, { quantity }) => total + Number(quantity), 0);
  const counted = countedOf(rows);
  return {
    lines: categories.map(({ id, name }) => ({
      name,
      quantity: sum(counted.filter(({ categoryId }) => categoryId === id)),
    })),
    total: sum(counted),
  };
}
