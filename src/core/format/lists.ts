type Fields = Record<string, unknown>;

/** A row that knows whether it starts a group. */
export type Grouped<Row> = Row & { isParent: boolean };

interface Grouping<Row, Totals> {
  /** Sorted by the keys. */
  arr: Row[] | null | undefined;
  key: keyof Row;
  keyLayer2?: keyof Row;
  keyLayer3?: keyof Row;
  /** Is called for each row. All calls share the record `anonymous`, for totals. */
  func?: (row: Grouped<Row>, anonymous: Totals, index: number, length: number, list: Row[]) => void;
}

/**
 * Marks on the rows themselves where groups start: `isParent` by the first key, and for the layers below a field that
 * `startsGroup` reads.
 */
export function groupDataByKey<Row extends object, Totals extends object = Fields>(grouping: Grouping<Row, Totals>) {
  try {
    const { key, keyLayer2, keyLayer3, func } = grouping;
    const arr = grouping.arr ?? [];
    const keys = [key, keyLayer2, keyLayer3].filter((name) => name !== undefined);
    const anonymous = {} as Totals;
    /** The value of the group that is open in each layer. */
    let open: unknown[] = [];
    arr.forEach((row, index) => {
      let flag = '';
      keys.forEach((name, layer) => {
        const value = row[name];
        const starts = !value || value !== open[layer];
        if (starts) open = [...open.slice(0, layer), value];
        flag += value;
        (row as Fields)[layer ? flag : 'isParent'] = starts;
      });
      func?.(row as Grouped<Row>, anonymous, index, arr.length, arr);
    });
    return { arr: arr as Grouped<Row>[], anonymous, subAnonymous: {} };
  } catch (error) {
    console.log(`groupDataByKey: ${error}`);
    return { arr: [], anonymous: {} as Totals, subAnonymous: {} };
  }
}

/**
 * Whether a row that `groupDataByKey` has marked starts a group below the first layer. `keys` are those of all layers
 * down to that group's.
 */
export const startsGroup = <Row extends object>(row: Row, ...keys: (keyof Row)[]) =>
  (row as Fields)[keys.map((key) => String(row[key])).join('')] === true;

/** The first element for each value of the field. */
export function removeDuplicate<Row>(list: readonly Row[], field: keyof Row): Row[] {
  const seen = new Set<unknown>();
  return list.filter((row) => !seen.has(row[field]) && seen.add(row[field]));
}

/** How many elements hold each value of the field. */
export function countDuplicate<Row>(list: readonly Row[], field: keyof Row): Record<string, number> {
  const counts = new Map<unknown, number>();
  for (const row of list) counts.set(row[field], (counts.get(row[field]) ?? 0) + 1);
  return Object.fromEntries(counts);
}

/** The elements by the value of a field, in their order. */
export function groupedBy<Row, Field extends keyof Row>(list: readonly Row[], field: Field): Map<Row[Field], Row[]> {
  const groups = new Map<Row[Field], Row[]>();
  for (const row of list) {
    const group = groups.get(row[field]);
    if (group) group.push(row);
    else groups.set(row[field], [row]);
  }
  return groups;
}
