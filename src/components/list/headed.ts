import { type Grouped, groupDataByKey, startsGroup } from '@/core/format/lists';

/** A level of headings: another value in the field `by` starts a group. */
export interface Level<Row> {
  by: keyof Row;
  /** Returns the text of the heading; with "" there is none. Default: the value of the field. */
  title?: (row: Row) => string;
}

export interface Heading {
  heading: string;
  /** 0 for the outermost. */
  level: number;
}

export interface Entry<Row> {
  row: Row;
  /** The index among the rows, not counting headings. */
  index: number;
}

export type Item<Row> = Heading | Entry<Row>;

/**
 * Adds a heading before each group of rows. The rows have to be sorted by the fields of the levels. If they are a part
 * of the longer list `whole`, groups start where they do there.
 */
export function headed<Row extends object>(
  rows: readonly Row[],
  levels: readonly Level<Row>[],
  whole = rows,
): Item<Row>[] {
  const [first, second, third] = levels;
  if (!first) return rows.map((row, index) => ({ row, index }));
  groupDataByKey({ arr: [...whole], key: first.by, keyLayer2: second?.by, keyLayer3: third?.by });
  const keys = levels.map((_, level) => levels.slice(0, level + 1).map(({ by }) => by));
  const items: Item<Row>[] = [];
  rows.forEach((row, index) => {
    levels.forEach(({ by, title }, level) => {
      const starts = level ? startsGroup<Row>(row, ...(keys[level] ?? [])) : (row as Grouped<Row>).isParent;
      const heading = title ? title(row) : String(row[by] ?? '');
      if (starts && heading) items.push({ heading, level });
    });
    items.push({ row, index });
  });
  return items;
}
