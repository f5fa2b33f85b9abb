import type { Cell } from '../../parts/FigureTable';

/** A model, of which a store displays more or fewer than before. */
export interface DisplayChangeRow {
  GroupView?: string | null;
  GroupName?: string | null;
  ProductName?: string | null;
  PastDisplay?: number | null;
  CurrentDisplay?: number | null;
  /** The titles of the columns; only those in the first row count. */
  TitleGroup?: Cell;
  TitleModel?: Cell;
  TitlePW?: Cell;
  TitleCW?: Cell;
}

/** The models of a group, below a line with their total. */
export function changesOf(rows: readonly DisplayChangeRow[], group: string | null | undefined) {
  const shown = rows.filter(({ GroupView }) => group && GroupView === group);
  const sumOf = (field: 'PastDisplay' | 'CurrentDisplay') =>
    shown.reduce((sum, row) => sum + (Number(row[field]) || 0), 0);
  const total = {
    GroupName: 'Total',
    ProductName: 'Total',
    PastDisplay: sumOf('PastDisplay'),
    CurrentDisplay: sumOf('CurrentDisplay'),
  };
  const named = shown.map((row) => ({ ...row, GroupName: row.GroupName || '-', ProductName: row.ProductName || '-' }));
  return [total, ...named];
}
