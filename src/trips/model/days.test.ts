import { provinceByAddress } from './address';
import { checkDateExists, lengthOf } from './days';

test.each([
  [[5, 7], [[1, 5]], false],
  [[5, 7], [[1, 6]], true],
  [[10, 10], [[8, 10]], false],
  [
    [10, 10],
    [
      [8, 10],
      [10, 12],
    ],
    true,
  ],
  [[10, 10], [[10, 10]], false],
  [[10, 10], [[9, 11]], true],
])('the days %j collide with the trips %j: %s', ([from = 0, to = 0], trips, collides) => {
  const day = (number = 0) => 20270100 + number;
  const others = trips.map(([fromDate, toDate]) => ({ fromDate: day(fromDate), toDate: String(day(toDate)) }));
  expect(checkDateExists(String(day(from)), day(to), others)).toBe(collides);
});

test('a trip into the next month counts calendar days', () => {
  expect(lengthOf({ fromDate: 20270130, toDate: '20270202' })).toEqual({
    dayValue: 4,
    nightValue: 3,
    dayAndNight: '(4 Ngày 3 Đêm)',
  });
});

test('an address names its province and district', () => {
  const address = '12 Lê Lợi, Phường Bến Nghé, Quận 1, Hồ Chí Minh 700000, Việt Nam';
  expect(provinceByAddress(address)).toEqual({ province: 'Hồ Chí Minh ', district: 'Quận 1' });
  expect(provinceByAddress('Hà Nội')).toEqual({ province: '', district: '' });
});
