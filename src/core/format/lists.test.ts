import { countDuplicate, groupDataByKey, removeDuplicate, startsGroup } from './lists';

const rows = () => [
  { category: 5, brand: 12, size: 'S' },
  { category: 5, brand: 12, size: 'S' },
  { category: 5, brand: 13, size: 'S' },
  { category: 6, brand: 13, size: 'S' },
];

test('each layer starts anew inside the one above it', () => {
  const list = rows();
  const { arr } = groupDataByKey({ arr: list, key: 'category', keyLayer2: 'brand', keyLayer3: 'size' });
  expect(arr).toBe(list);
  expect(arr.map((row) => row.isParent)).toEqual([true, false, false, true]);
  expect(arr[2]).toMatchObject({ 513: true, '513S': true });
  expect(arr.map((row) => startsGroup(row, 'category', 'brand'))).toEqual([true, false, true, true]);
  expect(arr.map((row) => startsGroup(row, 'category', 'brand', 'size'))).toEqual([true, false, true, true]);
});

test('every row without a key starts a group', () => {
  const { arr } = groupDataByKey({ arr: [0, 0, '', 'a', 'a', null].map((key) => ({ key })), key: 'key' });
  expect(arr.map((row) => row.isParent)).toEqual([true, true, true, true, false, true]);
});

test('totals are summed up on the way', () => {
  const { anonymous } = groupDataByKey<{ category: number }, Record<string, number>>({
    arr: rows(),
    key: 'category',
    func: (row, totals) => {
      totals[row.category] = (totals[row.category] ?? 0) + 1;
    },
  });
  expect(anonymous).toEqual({ 5: 3, 6: 1 });
});

test('a missing list or a refusal gives an empty list', () => {
  jest.spyOn(console, 'log').mockReturnValue();
  const refusal = { statusId: 500 } as unknown as { id: number }[];
  for (const arr of [null, refusal]) {
    expect(groupDataByKey({ arr, key: 'id' })).toEqual({ arr: [], anonymous: {}, subAnonymous: {} });
  }
});

test('rows with an equal field are removed, or counted', () => {
  const list = [
    { id: 1, n: 'a' },
    { id: 1, n: 'b' },
    { id: 2, n: 'c' },
    { id: '1', n: 'd' },
  ];
  expect(removeDuplicate(list, 'id').map((row) => row.n)).toEqual(['a', 'c', 'd']);
  expect(countDuplicate(list.slice(0, 3), 'id')).toEqual({ 1: 2, 2: 1 });
});
