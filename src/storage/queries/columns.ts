import { AddColum } from '../database';
import * as tables from '../tables';

/** Adds a column to one of our tables when it lacks it. */
export async function isExistAddColum(tableName: string, columnName: string, dataType: string) {
  const table = Object.values(tables).find((one) => one.tableName.toLowerCase() === tableName.toLowerCase());
  if (table) await AddColum(table, columnName, dataType);
}
