import type { SqlValue } from '@/platform/sqlite';
import type { Column } from '../database/rows';
import type { Row, TableDefinition } from '../tables';
import { enteredValue } from './entered';
import type { RowsWhere } from './rowsWhere';
import { changeRows } from './saveValue';

type Kept = (value: SqlValue | undefined) => SqlValue;

/** Rules for how a column saves the value of a field. */
export const asEntered: Kept = (value) => enteredValue(value) ?? null;
export const withoutZero: Kept = (value) => (Number(asEntered(value)) === 0 ? null : asEntered(value));
export const emptyAsZero: Kept = (value) => (value === '' ? 0 : asEntered(value));
export const asText: Kept = (value) => value ?? null;

/** The columns in which a report keeps its entries, with their rules. */
export function enteredColumns<Table extends TableDefinition, Name extends Column<Table>>(
  table: Table,
  columns: Record<Name, Kept>,
) {
  const write = (where: RowsWhere<Table>, values: [name: string, value: SqlValue][]) =>
    changeRows(table, where, Object.fromEntries(values) as Partial<Row<Table>>);
  const rules = Object.entries<Kept>(columns);
  return {
    /**
     * Writes the entries that `row` has. Columns that it lacks stay as they are, so that no older value overwrites
     * them.
     */
    change: (where: RowsWhere<Table>, row: { [Member in Name]?: SqlValue }) =>
      write(
        where,
        rules.filter(([name]) => name in row).map(([name, kept]) => [name, kept(row[name as Name])]),
      ),
    clear: (where: RowsWhere<Table>) =>
      write(
        where,
        rules.map(([name]) => [name, null]),
      ),
  };
}

/** The entries that `change` takes. */
export type EntriesOf<Columns extends { change: (where: never, row: never) => unknown }> = Parameters<
  Columns['change']
>[1];
