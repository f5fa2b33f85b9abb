export type SqlValue = string | number | null;

export interface Statement {
  sql: string;
  params?: SqlValue[];
}

export interface StatementResult {
  rowsAffected: number;
  insertId: number;
}

/** One open database file. Phone, browser and Node serve exactly this. */
export interface Database {
  /** A script of statements without parameters. */
  exec(sql: string): Promise<void>;
  all<T extends object>(sql: string, params?: SqlValue[]): Promise<T[]>;
  run(sql: string, params?: SqlValue[]): Promise<StatementResult>;
  /** All or nothing: the statements run in one transaction that no other caller's statement gets into. */
  write(statements: Statement[]): Promise<StatementResult[]>;
  /** The bytes of the database file. */
  export(): Promise<Uint8Array>;
  close(): Promise<void>;
}

/** The statements for `write` that insert many rows in the platform's fastest way; names are the caller's own. */
export type InsertRows = (table: string, columns: string[], rows: object[]) => Statement[];

/** A reply of many megabytes as a parameter of a statement; reading it as a text would hold up the browser's page. */
export type ReadLongText = (response: Response) => Promise<SqlValue>;

/** Another tab of the browser holds the database files. */
export class DatabaseInUseError extends Error {}
