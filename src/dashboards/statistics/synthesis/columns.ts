import type { Cell } from '../../parts/FigureTable';

/** A product; the header names the fields that hold its values. */
export interface SynthesisRow {
  CategoryId?: Cell;
  CategoryName?: string | null;
  SubCatId?: Cell;
  SubCatName?: string | null;
  ProductName?: string | null;
  [field: string]: unknown;
}

const places = [1, 2, 3, 4] as const;
type Place = (typeof places)[number];

export type SynthesisHeader = { numColumn: number } & Record<`column${Place}` | `itemField${Place}`, string | null>;

/** The columns that have a title, each with the field that it shows. */
export const columnsOf = (header: Partial<SynthesisHeader>) =>
  places.flatMap((place) => {
    const title = header[`column${place}`];
    return typeof title === 'string' ? [{ title, field: header[`itemField${place}`] ?? '' }] : [];
  });

/** The part of the width that the names take; the columns share the rest. */
export const shareOfNames = ({ numColumn = 1 }: Partial<SynthesisHeader>) => (numColumn > 2 ? 0.4 : 0.6);

export function cellOf(row: SynthesisRow, field: string): Cell {
  const value = row[field] as Cell;
  if (value === null || value === undefined) return '-';
  return Number(value) === 0 ? 0 : value;
}

/** Whether the product has a value in any column; 0 is a value, too. */
export const isEntered = (row: SynthesisRow, header: Partial<SynthesisHeader>) =>
  places.some((place) => {
    const value = row[header[`itemField${place}`] ?? ''];
    return value !== null && value !== undefined && Number(value) >= 0;
  });
