import type { Database, Statement } from '@/platform/sqlite';
import { storeList, type TableDefinition, taskList } from '../tables';

interface Watched {
  table: TableDefinition;
  key: string[];
  columns: string[];
}

/** What the user's work changes in tables of the server: reports that are sent, the start of the day, a store's photo. */
const watched: Watched[] = [
  { table: taskList, key: ['shopId', 'reportId'], columns: ['taskDone', 'taskAlter', 'fistTask'] },
  {
    table: storeList,
    key: ['shopId', 'shopCode'],
    columns: ['timeIn', 'address', 'imageUrl', 'latitude', 'longitude'],
  },
];

const state = ({ table, key, columns }: Watched) => `SELECT ${[...key, ...columns]} FROM ${table.tableName}`;
const before = ({ table }: Watched) => `temp.${table.tableName}Before`;
const own = ({ table }: Watched) => `temp.${table.tableName}Own`;

/** Notes how things are before the server is asked. */
export async function noteState(database: Database) {
  for (const one of watched) {
    await database.exec(`DROP TABLE IF EXISTS ${before(one)}; CREATE TABLE ${before(one)} AS ${state(one)}`);
  }
}

/** Keeps what has changed since: it is newer than the rows that the statements bring. */
export function keepingChanges(table: TableDefinition, replacing: Statement[]): Statement[] {
  const one = watched.find((other) => other.table === table);
  if (!one) return replacing;
  const { tableName } = table;
  const values = one.columns.map((column) => `${column} = own.${column}`);
  const same = one.key.map((column) => `own.${column} IS ${tableName}.${column}`);
  return [
    { sql: `CREATE TABLE ${own(one)} AS ${state(one)} EXCEPT SELECT * FROM ${before(one)}` },
    ...replacing,
    { sql: `UPDATE ${tableName} SET ${values} FROM ${own(one)} AS own WHERE ${same.join(' AND ')}` },
    { sql: `DROP TABLE ${own(one)}` },
  ];
}
