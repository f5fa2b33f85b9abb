import type { Database } from '@/platform/sqlite';
import type { TableDefinition } from '../tables';

let times = 0;

/** Replies whose rows wait beside the tables. */
export interface Unpacked {
  /** How many rows a list has. */
  count: (list: string) => number;
  /** Puts the rows of a list in place of the table's: all of them, or the table stays as it is. */
  replace: (table: TableDefinition, list: string) => Promise<void>;
  discard: () => Promise<void>;
}

/**
 * SQLite itself takes replies apart, each a record of lists, and fills the tables with them: the screen's own thread
 * never sees the rows, which can be tens of thousands.
 */
export async function unpack(database: Database, replies: string[]): Promise<Unpacked> {
  const waiting = `temp.waiting${++times}`;
  await database.exec(`CREATE TABLE ${waiting} (list TEXT, body BLOB)`);
  const discard = () => database.exec(`DROP TABLE ${waiting}`);
  const insert = `INSERT INTO ${waiting} SELECT lists.key, jsonb(rows.value)
    FROM json_each(?) AS lists, json_each(CASE lists.type WHEN 'array' THEN lists.value ELSE '[]' END) AS rows
    WHERE rows.type = 'object'`;
  try {
    for (const reply of replies) await database.run(insert, [reply]);
    const counts = await database.all<{ list: string; rows: number }>(
      `SELECT list, COUNT(*) AS rows FROM ${waiting} GROUP BY list`,
    );
    return {
      count: (name) => counts.find(({ list }) => list === name)?.rows ?? 0,
      async replace({ tableName, columns }, list) {
        const names = Object.keys(columns);
        const values = names.map((name) => `body ->> '$.${name}'`);
        const fill = `INSERT INTO ${tableName} (${names}) SELECT ${values} FROM ${waiting} WHERE list = ? ORDER BY rowid`;
        await database.write([{ sql: `DELETE FROM ${tableName}` }, { sql: fill, params: [list] }]);
      },
      discard,
    };
  } catch (error) {
    await discard();
    throw error;
  }
}
