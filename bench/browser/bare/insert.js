// A worker that only uses SQLite and inserts rows that it already has. This is the fastest of the ways that were tried:
// binding values one by one takes two to three times as long.
import startSqlite from './sqlite/index.mjs';

const { installOpfsSAHPoolVfs } = await startSqlite();
const { OpfsSAHPoolDb } = await installOpfsSAHPoolVfs({ name: 'bare' });
const database = new OpfsSAHPoolDb('/bare.db');
database.exec('PRAGMA page_size = 32768; PRAGMA cache_size = -32000; PRAGMA locking_mode = EXCLUSIVE');

function insert({ tableName, columns }, rows) {
  const names = Object.keys(columns);
  const values = names.map((_, place) => `value->>${place}`);
  const sql = `INSERT INTO ${tableName}(${names}) SELECT ${values} FROM jsonb_each(?)`;
  database.transaction(() => {
    for (let start = 0; start < rows.length; start += 200) {
      const some = rows.slice(start, start + 200).map((row) => names.map((name) => row[name]));
      database.exec({ sql, bind: [JSON.stringify(some)] });
    }
  });
}

self.onmessage = ({ data: { table, rows } }) => {
  const fields = Object.entries(table.columns).map((field) => field.join(' '));
  database.exec(`CREATE TABLE IF NOT EXISTS ${table.tableName} (${fields}); DELETE FROM ${table.tableName}`);
  const start = performance.now();
  insert(table, rows);
  self.postMessage(performance.now() - start);
};
self.postMessage('ready');
