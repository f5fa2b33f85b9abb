import { ToastError } from '@/core/overlay/toasts';
import type { SqlValue, Statement } from '@/platform/sqlite';
import type { Answer } from '../database';
import { type Column, columnsOf, insertMissing, matches, valuesOf, write } from '../database/rows';
import type { Row, TableDefinition } from '../tables';
import { type RowsWhere, rowsWhere } from './rowsWhere';

/** Waits for a write and returns whether it succeeded. If not, the user is told. */
export async function kept(written: Promise<Answer<unknown>>): Promise<boolean> {
  const { err } = await written;
  if (err) ToastError('Lỗi dữ liệu trong máy');
  return !err;
}

type Condition = [condition: string, values: SqlValue[]];

function update(table: TableDefinition, values: object, [condition, found]: Condition, ...more: string[]): Statement {
  const sets = columnsOf(table, Object.keys(values)).map((name, index) => `${name} = ?${index + 1}`);
  const sql = `UPDATE ${table.tableName} SET ${[...sets, ...more]} WHERE ${condition}`;
  return { sql, params: [...valuesOf(values), ...found] };
}

/** Like `update`, but for entries of a report: a sent row in which a value changes counts as unsent again. */
function enter(table: TableDefinition, values: object, found: Condition): Statement {
  const flag = 'upload' in table.columns ? 'upload' : 'isUploaded';
  const same = Object.keys(values).map((name, index) => `${name} IS ?${index + 1}`);
  const sent = `${flag} = CASE WHEN ${flag} = 1 AND NOT (${same.join(' AND ')}) THEN 0 ELSE ${flag} END`;
  return update(table, values, found, sent);
}

export interface SaveRule<Table extends TableDefinition> {
  /** The columns that find the row. */
  key: readonly Column<Table>[];
  /** The columns that take what was entered; the others are only written with a new row. */
  set: readonly Column<Table>[];
  /** Writes an empty value as the text "null", which the server expects, to changed rows, new rows or both. */
  nullText?: 'changed' | 'new' | 'both';
}

/**
 * Saves an entry: writes it to the rows with the record's key, or inserts the record when there is none. Each call is
 * one atomic step, in the order of the calls. Members without a column are left out.
 */
export const saveValue = <Table extends TableDefinition>(table: Table, record: object, rule: SaveRule<Table>) =>
  kept(
    write(table, () => {
      const { key, set, nullText } = rule;
      const members = (names: readonly string[], when?: SaveRule<Table>['nullText']) => {
        const empty = when && (nullText === when || nullText === 'both') ? 'null' : null;
        return Object.fromEntries(names.map((name) => [name, (record as Record<string, SqlValue>)[name] ?? empty]));
      };
      const names = Object.keys(table.columns).filter((name) => name in record);
      return [
        enter(table, members(set, 'changed'), [matches(key), valuesOf(members(key))]),
        insertMissing(table, members(names, 'new'), members(key)),
      ];
    }),
  );

/**
 * Like `saveValue`, but for a text that may be long. The row is inserted first, so that the text is passed to the
 * database only once.
 */
export const saveText = <Table extends TableDefinition>(
  table: Table,
  key: { [Name in Column<Table>]?: SqlValue | undefined },
  text: Partial<Row<Table>>,
) =>
  kept(
    write(table, () => {
      const found = columnsOf(table, Object.keys(key));
      return [insertMissing(table, key, key), enter(table, text, [matches(found), valuesOf(key)])];
    }),
  );

/** Writes entries to existing rows. */
export const changeRows = <Table extends TableDefinition>(
  table: Table,
  where: RowsWhere<Table>,
  values: Partial<Row<Table>>,
) => kept(write(table, () => [enter(table, values, rowsWhere(table, where))]));

/**
 * Like `changeRows`, but for a note, which can be written even after the report was sent. Sent rows still count as
 * sent.
 */
export const noteRows = <Table extends TableDefinition>(
  table: Table,
  where: RowsWhere<Table>,
  values: Partial<Row<Table>>,
) => kept(write(table, () => [update(table, values, rowsWhere(table, where))]));
