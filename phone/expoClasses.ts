// The classes with which Expo's native modules offer files and databases, and their base classes.
import { copyFileSync, existsSync, mkdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite';
import { fileURLToPath } from 'node:url';

/** Sends nothing, because the run needs no event of these modules. */
export class EventEmitter {
  emit() {}
  addListener() {
    return { remove: () => undefined };
  }
}
export class NativeModule extends EventEmitter {}
export class SharedObject extends EventEmitter {}
export class SharedRef extends SharedObject {}

/**
 * Stands for files and folders alike. It keeps only the URI and asks the disk at each call, so
 * copies and deletions show at once.
 */
export class FilePath extends SharedObject {
  uri: string;
  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  get path() {
    return fileURLToPath(this.uri);
  }
  get exists() {
    return existsSync(this.path);
  }
  get size() {
    return statSync(this.path).size;
  }
  validatePath() {}
  create() {
    mkdirSync(this.path, { recursive: true });
  }
  delete() {
    rmSync(this.path);
  }
  async copy(target: FilePath) {
    copyFileSync(this.path, target.path);
  }
  async base64() {
    return readFileSync(this.path, 'base64');
  }
}

export class NativeDatabase extends SharedObject {
  readonly file: DatabaseSync;
  constructor(path: string) {
    super();
    this.file = new DatabaseSync(path);
  }
  async initAsync() {}
  async execAsync(sql: string) {
    this.file.exec(sql);
  }
  /**
   * Fills in the statement that the caller made, so this must come before `runAsync`; without it,
   * a run yields no rows.
   */
  async prepareAsync(statement: NativeStatement, sql: string) {
    statement.prepared = this.file.prepare(sql);
    // Rows come as lists of values in column order; the names come from `getColumnNamesAsync`.
    statement.prepared.setReturnArrays(true);
  }
}

export class NativeStatement extends SharedRef {
  prepared?: StatementSync;
  rows: unknown[] = [];
  /** The values come as an object whose names are their indexes. */
  async runAsync({ file }: NativeDatabase, values: Record<string, SQLInputValue>) {
    // Integer names are listed in ascending order, so the values meet their placeholders in turn:
    // `{ 0: 'a', 1: 'b' }` binds 'a' first.
    this.rows = this.prepared?.all(...Object.values(values)) ?? [];
    // Must directly follow the statement on the same connection, since both functions tell about
    // the latest change there.
    const done = file.prepare('SELECT changes() AS changes, last_insert_rowid() AS lastInsertRowId').get();
    // The first row leaves the list: of three rows, one is returned here and two remain for
    // `stepAsync` or `getAllAsync`.
    return { ...done, firstRowValues: this.rows.shift() ?? [] };
  }
  async stepAsync() {
    return this.rows.shift();
  }
  async getAllAsync() {
    return this.rows;
  }
  async getColumnNamesAsync() {
    return this.prepared?.columns().map(({ name }) => name);
  }
  async finalizeAsync() {}
}
