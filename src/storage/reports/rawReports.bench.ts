import { DatabaseSync } from 'node:sqlite';
import { compare, timed } from '../../../bench/compare';
import { productRows } from '../../../bench/products';
import { UpGradeDB } from '../database';
import { saveJsonData } from './rawReports';

test('the rows of a report are kept, against the update of that text alone', async () => {
  await UpGradeDB();
  const rows = productRows(5000);
  await saveJsonData(5, 12, 20270101, rows);
  const bare = new DatabaseSync(':memory:');
  bare.exec('CREATE TABLE mobileRaw (id INTEGER PRIMARY KEY, jsonData TEXT); INSERT INTO mobileRaw VALUES (1, NULL)');
  const update = bare.prepare('UPDATE mobileRaw SET jsonData = ? WHERE id = 1');
  await compare(
    'a list of 5,000 rows kept, Node',
    () => timed(() => saveJsonData(5, 12, 20270101, rows)),
    () => timed(() => update.run(JSON.stringify(rows))),
  );
});
