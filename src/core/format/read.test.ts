import { listIn, recordIn } from './read';

test.each<[unknown, unknown, unknown]>([
  ['[{"a":1},null,[2],"b",{}]', [{ a: 1 }, {}], undefined],
  [[{ a: 1 }, null], [{ a: 1 }], undefined],
  ['{"a":[1]}', undefined, { a: [1] }],
  [{ a: 1 }, undefined, { a: 1 }],
  ...['', 'null', '7', '"text"', '{', '<html>', null, undefined, 7, true].map(
    (value): [unknown, undefined, undefined] => [value, undefined, undefined],
  ),
])('%j holds a list, or a record', (value, list, record) => {
  expect(listIn(value)).toEqual(list);
  expect(recordIn(value)).toEqual(record);
});
