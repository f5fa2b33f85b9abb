import { AddColum } from '../database/earlier';
import * as tables from '../tables';

/** Adds a column of our definitions to one of our tables when it lacks it. */
export async function isExistAddColum(tableName: string, columnName: string) {
  const table = Object.values(tables).find((one) => one.tableName.toLowerCase() === tableName.toLowerCase());
  if (table) await AddColum(table, columnName);
}
