import type { Check, Stop } from '@/core/checks/checks';
import { isNotInteger } from '@/core/format/numbers';
import type { getCategory, ModelLine } from '@/storage/queries/brands';

/** A line in which a model is entered, or a model that was added from one (`isAdd` 0). */
export interface ModelRow extends ModelLine {
  model?: string;
  /** Null for a text that is no number, nothing until something was typed. */
  quantity?: number | null;
  /** Of laptops: 1 for gaming, 0 for others. */
  gaming?: number;
}

const laptops = 300;
const shortest = 4;

export const isLine = ({ isAdd }: ModelRow) => isAdd === 1;
export const isLaptop = ({ categoryId }: ModelRow) => categoryId === laptops;
/** A line by its place, an added model by its name: no two have the same. */
const keyOf = (row: ModelRow) => (isLine(row) ? `${row.categoryId} ${row.id}` : `model ${row.model}`);
export const isSame = (one: ModelRow, other: ModelRow) => keyOf(one) === keyOf(other);

const refusal = (text: string): Stop => ({ text, by: 'toast' });

/** What is entered in a line can be added to the models. */
export const mayAdd: Check<{ line: ModelRow; rows: readonly ModelRow[] }> = ({ line, rows }) => {
  const { model = '', quantity, gaming } = line;
  if (isLaptop(line) && gaming === undefined) return refusal('Bạn chưa chọn dòng laptop');
  if (model.length < shortest) return refusal('Vui lòng nhập đầy đủ tên sản phẩm');
  if (quantity === undefined) return refusal('Vui lòng nhập số lượng');
  if (isNotInteger(quantity)) return refusal('Số lượng không hợp lệ');
  const isKnown = rows.some((row) => !isLine(row) && row.model === model);
  return isKnown && refusal('Mã sản phẩm này bạn đã thêm vào trước đó, vui lòng kiểm tra lại');
};

/** The line is free for the next model; its number stays. */
export const withModel = (rows: readonly ModelRow[], line: ModelRow): ModelRow[] => [
  ...rows.map((row) => (isSame(row, line) ? { ...row, model: '' } : row)),
  { ...line, isAdd: 0 },
];

/** The models that are sent. */
export const countedOf = (rows: readonly ModelRow[]) =>
  rows.filter((row) => !isLine(row) && !!row.model && Number(row.quantity) > 0);

type Category = Awaited<ReturnType<typeof getCategory>>[number];

/** How many each category has, and all of them. */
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
