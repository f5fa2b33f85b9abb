import { ToastError } from '@/core/overlay/toasts';
import type { SqlValue, Statement } from '@/platform/sqlite';
import type { Answer } from '../database';
import { type Column, columnsOf, matches, valuesOf, write } from '../database/rows';
import type { Row, TableDefinition } from '../tables';

/** Tells the user when the phone could not keep something; answers whether it did. */
async function kept(written: Promise<Answer<number>>): Promise<boolean> {
  const { err } = await written;
  if (err) ToastError('Lỗi dữ liệu trong máy');
  return !err;
}

/** Sets columns. A row in which something changes by that is not sent any more. */
function update(table: TableDefinition, values: object, found: object): Statement {
  const names = columnsOf(table, Object.keys(values));
  const sets = names.map((name) => `${name} = ?`);
  const params = valuesOf(values);
  const flag = ['upload', 'isUploaded'].find((name) => name in table.columns);
  if (flag && !names.includes(flag)) {
    sets.push(`${flag} = CASE WHEN ${flag} = 1 AND NOT (${matches(names)}) THEN 0 ELSE ${flag} END`);
    params.push(...params);
  }
  const where = matches(columnsOf(table, Object.keys(found)));
  return { sql: `UPDATE ${table.tableName} SET ${sets} WHERE ${where}`, params: [...params, ...valuesOf(found)] };
}

export interface SaveRule<Table extends TableDefinition> {
  /** The columns that find the row. */
  key: readonly Column<Table>[];
  /** The columns that take what was entered; the others are only written with a new row. */
  set: readonly Column<Table>[];
  /** A row found by the key changes only when these are the same, too. */
  onlySame?: readonly Column<Table>[];
  /** Rows in which an empty value is the text "null", as the server knows them. */
  nullText?: 'changed' | 'new' | 'both';
}

/**
 * Keeps what was entered, at once: writes it to the rows with the record's key, or inserts the record when there is
 * none. That is one atomic step, in the order typed. Members that are no columns stay out.
 */
export const saveValue = <Table extends TableDefinition>(table: Table, record: object, rule: SaveRule<Table>) =>
  kept(
    write(table, () => {
      const { key, set, onlySame = [], nullText } = rule;
      const members = (names: readonly string[], when?: SaveRule<Table>['nullText']) => {
        const empty = when && (nullText === when || nullText === 'both') ? 'null' : null;
        return Object.fromEntries(names.map((name) => [name, (record as Record<string, SqlValue>)[name] ?? empty]));
      };
      const names = Object.keys(table.columns).filter((name) => name in record);
      const insert = {
        sql: `INSERT INTO ${table.tableName} (${names}) SELECT ${names.map(() => '?')}
          WHERE NOT EXISTS (SELECT 1 FROM ${table.tableName} WHERE ${matches(key)})`,
        params: [...valuesOf(members(names, 'new')), ...valuesOf(members(key))],
      };
      return [update(table, members(set, 'changed'), members([...key, ...onlySame])), insert];
    }),
  );

/** Keeps values that several rows share, such as the note of a visit, or that a row has for certain. */
export const changeRows = <Table extends TableDefinition>(
  table: Table,
  found: Partial<Row<Table>>,
  values: Partial<Row<Table>>,
) => kept(write(table, () => [update(table, values, found)]));
