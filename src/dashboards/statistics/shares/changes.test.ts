import { changesOf } from './changes';

const rows = [
  { GroupView: 'Tivi', ProductName: 'A', PastDisplay: 2, CurrentDisplay: 3 },
  { GroupView: 'Loa', ProductName: 'B', PastDisplay: 5, CurrentDisplay: 5 },
  { GroupView: 'Tivi', GroupName: 'OLED', PastDisplay: 1, CurrentDisplay: null },
];

test.each([
  ['Tivi', [3, 3], ['-', 'OLED']],
  ['Máy giặt', [0, 0], []],
  [undefined, [0, 0], []],
])('the changes of %s follow their total', (group, sums, names) => {
  const [total, ...shown] = changesOf([...rows, { ProductName: 'C', PastDisplay: 9 }], group);
  expect([total?.PastDisplay, total?.CurrentDisplay]).toEqual(sums);
  expect(shown.map(({ GroupName }) => GroupName)).toEqual(names);
});
