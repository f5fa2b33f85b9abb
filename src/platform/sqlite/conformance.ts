import { type Cases, fails, same } from '../cases';
import { insertRows, longText, openDatabase } from '.';

const fresh = async () => {
  const name = `case${Math.random()}.db`;
  const database = await openDatabase(name);
  await database.exec('CREATE TABLE item (id INTEGER PRIMARY KEY, label TEXT); CREATE INDEX label ON item (label);');
  return { name, database };
};

const insert = 'INSERT INTO item (label) VALUES (?)';
const labels = 'SELECT label FROM item ORDER BY id';

export const sqliteCases: Cases = {
  'values keep their types': async () => {
    const { database } = await fresh();
    const types = 'SELECT typeof(?) AS whole, typeof(?) AS part, typeof(?) AS text, typeof(?) AS missing';
    same(await database.all(types, [20260105123045, 10.5, '5', null]), [
      { whole: 'integer', part: 'real', text: 'text', missing: 'null' },
    ]);
    same(
      await database.all("SELECT ? AS moment, ? AS below, ? AS text, '?' AS mark", [1767571200000, -7, "Tủ 'lạnh'"]),
      [{ moment: 1767571200000, below: -7, text: "Tủ 'lạnh'", mark: '?' }],
    );
  },
  'a numbered placeholder may come twice': async () => {
    const { database } = await fresh();
    same(await database.all("SELECT ?2 || '?' || ?2 AS text, ?1 AS one, ?1 + 1 AS more, ? AS next", [7, 'a', 'b']), [
      { text: 'a?a', one: 7, more: 8, next: 'b' },
    ]);
  },
  'many rows keep their types too': async () => {
    const { database } = await fresh();
    const rows = Array.from({ length: 2500 }, (_, id) => ({ id, label: `Tủ ${id}` }));
    const odd = [
      { id: -1 },
      { label: 5, id: -2 },
      { id: -3, label: 'a "b" \\', more: 1 },
      { id: -4, label: 10.776889 },
    ];
    const results = await database.write(insertRows('item', ['label', 'id'], [...rows, ...odd]));
    same(
      results.reduce((sum, { rowsAffected }) => sum + rowsAffected, 0),
      2504,
    );
    same(await database.all('SELECT label FROM item WHERE id IN (-1, -2, -3, -4, 2499) ORDER BY id'), [
      { label: '10.776889' },
      { label: 'a "b" \\' },
      { label: '5' },
      { label: null },
      { label: 'Tủ 2499' },
    ]);
  },
  'a whole number in a text column has no decimals': async () => {
    const { database } = await fresh();
    await database.run(insert, [5]);
    same(await database.all('SELECT id, label FROM item WHERE label = ?', [5]), [{ id: 1, label: '5' }]);
  },
  'a long reply is saved as a text': async () => {
    const { database } = await fresh();
    await database.run(insert, [await longText(new Response('Tủ lạnh'))]);
    same(await database.all('SELECT label, typeof(label) AS type FROM item'), [{ label: 'Tủ lạnh', type: 'text' }]);
  },
  'a change returns the number of its rows and the new id': async () => {
    const { database } = await fresh();
    same(await database.run(insert, ['one']), { rowsAffected: 1, insertId: 1 });
    same(await database.run(insert, ['two']), { rowsAffected: 1, insertId: 2 });
    same((await database.run('UPDATE item SET label = ?', ['all'])).rowsAffected, 2);
    same(await database.all('DELETE FROM item'), []);
    same(await database.all(labels), []);
  },
  'a script and a statement with an error fail': async () => {
    const { database } = await fresh();
    await fails(database.exec('SELECT 1; SELEC 2'));
    await fails(database.all('SELECT * FROM nowhere'));
    await fails(database.run('INSERT INTO item (id) VALUES (?), (?)', [1, 1]));
    same(await database.all(labels), []);
  },
  'write does all or nothing, and nobody else gets in between': async () => {
    const { database } = await fresh();
    const broken = database.write([{ sql: insert, params: ['lost'] }, { sql: 'INSERT INTO item (id) VALUES (1)' }]);
    const others = [database.run(insert, ['kept']), database.write([{ sql: insert, params: ['also'] }])];
    await fails(broken);
    await Promise.all(others);
    same(await database.all(labels), [{ label: 'kept' }, { label: 'also' }]);
  },
  'statements run in the order issued': async () => {
    const { database } = await fresh();
    await database.run(insert, ['']);
    const typed = Array.from({ length: 50 }, (_, count) => `text ${count}`);
    const set = 'UPDATE item SET label = ?';
    const results = typed.map((text, count) =>
      count % 2 ? database.run(set, [text]) : database.write([{ sql: set, params: [text] }]),
    );
    same(await database.all(labels), [{ label: 'text 49' }]);
    await Promise.all(results);
  },
  'two opens at once are one database, and closing keeps it': async () => {
    const { name, database } = await fresh();
    const [one, other] = await Promise.all([openDatabase(`${name}2`), openDatabase(`${name}2`)]);
    await one.exec('CREATE TABLE both (id)');
    same(await other.all('SELECT * FROM both'), []);
    await database.run(insert, ['kept']);
    await database.close();
    same(await (await openDatabase(name)).all(labels), [{ label: 'kept' }]);
  },
  'the export is a database file': async () => {
    const { database } = await fresh();
    const bytes = await database.export();
    same(String.fromCharCode(...bytes.slice(0, 15)), 'SQLite format 3');
  },
};
