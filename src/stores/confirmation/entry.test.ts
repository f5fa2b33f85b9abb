import { creatorsOf, type StoreConfirmEntry, withDecisions } from './entry';

test('the users who entered the decided stores are named once, in the order of the list', () => {
  const marks: [string, number | undefined][] = [
    ['hà', 1],
    ['an', 0],
    ['bảo', -1],
    ['hà', -1],
    ['mai', undefined],
  ];
  const entries = marks.map(([createdBy, isConfirm]) => ({ createdBy, isConfirm }) as StoreConfirmEntry);
  expect(creatorsOf(entries)).toBe('hà,bảo,mai');
});

test('decisions that were lost stay on the entries that still wait unchanged', () => {
  const entry = (shopCode: string, isConfirm: number, address = 'Q1'): StoreConfirmEntry =>
    ({ shopCode, address, isConfirm }) as StoreConfirmEntry;
  const decided = [entry('A', 1), entry('B', -1), entry('C', 1), entry('D', 0)];
  const listed = [entry('D', 0), entry('C', 0, 'Q3'), entry('B', 0)];
  expect(withDecisions(listed, decided)).toEqual([entry('D', 0), entry('C', 0, 'Q3'), entry('B', -1)]);
});
