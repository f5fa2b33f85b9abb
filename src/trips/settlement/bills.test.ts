import { countBills, mayChange, type TripBillDetail } from './bills';

const detail = (more: Partial<TripBillDetail>) => ({ statusId: 1, isCanEdit: 1, ...more }) as TripBillDetail;

test.each([
  ['open', {}, null, true],
  ['dropped', {}, 7, false],
  ['closed', { isCanEdit: 0 }, null, false],
  ['of a returned trip, but fine', { statusId: 3 }, 1, false],
  ['returned', { statusId: 4 }, 3, true],
])('costs that are %s', (_, trip, statusId, expected) =>
  expect(mayChange(detail(trip), { itemId: 1, statusId })).toBe(expected),
);

test('the bills of a trip are those of all its costs', () => {
  const costs = (count: number) =>
    JSON.stringify([{ billFile: JSON.stringify(Array(count).fill({})) }, { billFile: '[{}]' }]);
  const trip = detail({
    hotelCosts: costs(2),
    foodCosts: costs(1),
    moveCosts: '[]',
    otherCosts: '[{"billFile":null}]',
  });
  expect(countBills(trip)).toBe(3);
});
