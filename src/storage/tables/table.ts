export interface TableField {
  /** A column, or "PRIMARY" or "UNIQUE" for a constraint, which stands after all columns. */
  columnName: string;
  dataType: string;
}

/** One table of the employee's database: it drives creation, inserts, updates, deletes and the row type. */
export interface TableDefinition<Columns extends Record<string, string> = Record<string, string>> {
  tableName: string;
  tableFields: readonly TableField[];
  /** The columns by name, without constraints. */
  columns: Columns;
}

/** Defines a table from its columns and SQL types, in the order given. */
export function table<const Columns extends Record<string, string>>(
  tableName: string,
  columns: Columns,
  constraints: readonly TableField[] = [],
): TableDefinition<Columns> {
  const fields = Object.entries(columns).map(([columnName, dataType]) => ({ columnName, dataType }));
  return { tableName, tableFields: [...fields, ...constraints], columns };
}

/** An id that the database gives to a new row. It never gives one twice, so a late reply can't mark a newer row. */
export const assignedId = 'INTEGER PRIMARY KEY AUTOINCREMENT';

type Value<SqlType> = SqlType extends `INTEGER PRIMARY KEY${string}`
  ? number
  : SqlType extends 'ANY' | 'BLOB'
    ? string | number | null
    : SqlType extends `${'INT' | 'DECIMAL' | 'FLOAT' | 'REAL'}${string}`
      ? number | null
      : string | null;

/** A row as the database returns it. */
export type Row<Table extends TableDefinition> = {
  -readonly [Column in keyof Table['columns']]: Value<Table['columns'][Column]>;
};
