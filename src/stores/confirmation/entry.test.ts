import { creatorsOf, type StoreConfirmEntry } from './entry';

test('those who entered the decided stores are named once, in the order of the list', () => {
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
