import { everything, filtered, groupsOf } from './statuses';

const [pc, other] = ['PC Shop', 'Non-PC Shop'];
const rows = [
  { shopId: 1, shopName: 'Điện máy (Lê Lợi)', groupName: 'Xong', headCountType: pc, lastUpdate: '2027-01-03' },
  { shopId: 2, address: '5 Lê Lợi', groupName: 'Xong', headCountType: other, lastUpdate: '2027-01-01' },
  { shopId: 3, shopCode: 'LL3', groupName: 'Chưa', headCountType: pc },
  { shopId: 4, shopCode: 'LL4', groupName: 'Xong', headCountType: pc, lastUpdate: '2027-01-02' },
];

test.each([
  [{}, [3, 2, 4, 1], ['(3/4) 75.00 %', '(1/4) 25.00 %']],
  [{ newest: true }, [1, 4, 2, 3], ['(3/4) 75.00 %', '(1/4) 25.00 %']],
  [{ search: 'le loi' }, [2, 1], ['(2/4) 50.00 %', '(0/4) 0.00 %']],
  [{ search: '(le', headcount: pc }, [1], ['(1/3) 33.33 %', '(0/3) 0.00 %']],
  [{ headcount: pc, groupName: 'Xong' }, [4, 1], ['(2/3) 66.67 %', '(1/3) 33.33 %']],
  [{ headcount: 'none' }, [], ['(0/0) 0.00 %', '(0/0) 0.00 %']],
])('%j', (change, shops, groups) => {
  const filter = { ...everything, ...change };
  expect(filtered(rows, filter).map(({ shopId }) => shopId)).toEqual(shops);
  expect(groupsOf(rows, filter).map(({ count, share }) => `${count} ${share}`)).toEqual(groups);
});
