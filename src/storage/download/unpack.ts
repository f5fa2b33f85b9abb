import type { Database, SqlValue, Statement } from '@/platform/sqlite';
import type { TableDefinition } from '../tables';

let times = 0;

interface Reply {
  /** JSON, or null if no reply came. */
  reply: SqlValue;
  /** The name of the list, if the reply is a bare list. */
  list?: string;
}

/** Replies whose rows wait in a temporary table. */
export interface Unpacked {
  /** The number of rows in a list, or undefined if there is no such list. */
  count: (list: string) => number | undefined;
  /** The statements that replace a table's rows with those of a list. */
  replacing: (table: TableDefinition, list: string) => Statement[];
  discard: () => Promise<void>;
}

/**
 * Puts the lists of replies into a temporary table, from which they can fill the real ones. SQLite itself parses the
 * JSON, so the screen's thread never handles the rows, which can be tens of thousands.
 */
export async function unpack(database: Database, replies: Reply[]): Promise<Unpacked> {
  const waiting = `temp.waiting${++times}`;
  await database.exec(`CREATE TABLE ${waiting} (list TEXT, body BLOB)`);
  // An empty list leaves one row without a body.
  const insert = (lists: string) => `INSERT INTO ${waiting}
    SELECT lists.key, jsonb(rows.value) FROM json_each(${lists}) AS lists
    LEFT JOIN json_each(CASE lists.type WHEN 'array' THEN lists.value ELSE '[]' END) AS rows ON rows.type = 'object'
    WHERE lists.type = 'array'`;
  for (const { reply, list } of replies) {
    const lists = list ? `json_object('${list}', json(?))` : '?';
    await database.run(insert(lists), [reply]).catch((error) => console.log(`no JSON: ${error}`));
  }
  const counts = await database.all<{ list: string; rows: number }>(
    `SELECT list, COUNT(body) AS rows FROM ${waiting} GROUP BY list`,
  );
  return {
    count: (name) => counts.find(({ list }) => list === name)?.rows,
    replacing({ tableName, columns }, list) {
      const names = Object.keys(columns);
      const values = names.map((name) => `body ->> '$.${name}'`);
      const fill = `INSERT INTO ${tableName} (${names}) SELECT ${values} FROM ${waiting}
        WHERE list = ? AND body IS NOT NULL ORDER BY rowid`;
      return [{ sql: `DELETE FROM ${tableName}` }, { sql: fill, params: [list] }];
    },
    discard: () => database.exec(`DROP TABLE ${waiting}`),
  };
}
