export type SqlValue = string | number | null;

export interface Statement {
  sql: string;
  params?: SqlValue[];
}

export interface StatementResult {
  rowsAffected: number;
  insertId: number;
}

/** An open database file. There is an implementation for phones, browsers and Node. */
export interface Database {
  /** A script of statements without parameters. */
  exec(sql: string): Promise<void>;
  all<T extends object>(sql: string, params?: SqlValue[]): Promise<T[]>;
  run(sql: string, params?: SqlValue[]): Promise<StatementResult>;
  /** Runs all statements or none, in one transaction. Statements of other callers wait until it has ended. */
  write(statements: Statement[]): Promise<StatementResult[]>;
  /** The bytes of the database file. */
  export(): Promise<Uint8Array>;
  close(): Promise<void>;
}

/**
 * Returns the statements for `write` that insert many rows in the platform's fastest way. The names are not escaped.
 */
export type InsertRows = (table: string, columns: string[], rows: object[]) => Statement[];

/** Reads a reply of many megabytes as a parameter of a statement. As a text it would block the browser's page. */
export type ReadLongText = (response: Response) => Promise<SqlValue>;

/** Another tab of the browser holds the database files. */
export class DatabaseInUseError extends Error {}
