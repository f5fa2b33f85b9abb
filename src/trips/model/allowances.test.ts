import { type CostValues, getBusinesDataSupport } from './allowances';
import type { TripKind } from './kinds';

const all: CostValues = {
  kmValue: 150,
  supportKM: 1,
  vehicalValue: 10,
  vehicalOtherValue: 100,
  nightRestValue: 1_000,
  lunchValue: 10_000,
  dinnerValue: 100_000,
  otherValue: 1_000_000,
  stayValue: 10_000_000,
  daysMove: 2,
  costNote: '',
};

// Each amount has a digit of its own, so that the sum shows which amounts were counted.
test.each<[TripKind, number, number | undefined]>([
  ['default', 180_000 + 1_111_110, 180_110],
  ['glnSR', 180_000 + 1_111_110, 180_110],
  ['glnSUP', 500_000 + 11_110_110, 10],
  ['nolwen', 11_111, 11],
  ['halbrin', 11_011, 10],
  ['tovrin', 1_011_010, 10],
  ['jorvek', 11_010, 10],
  ['kembly', 11_010, 10],
  ['myrro', 11_011, undefined],
  ['bellun', 11_110, 10],
  ['plx', 11_010, 10],
  ['lumora', 1_111_010, 10],
  ['wendal', 1_011_101, 101],
])('%s pays %d in all, %s of it for moving', (kind, totalSupport, totalKM) => {
  const paid = getBusinesDataSupport(all, kind);
  expect({ totalSupport: paid.totalSupport, totalKM: paid.totalKM }).toEqual({ totalSupport, totalKM });
});

test('missing and empty costs count as 0, and texts as numbers', () => {
  expect(getBusinesDataSupport({}, 'default')).toMatchObject({ kmValue: undefined, supportKM: 0, totalSupport: 0 });
  expect(getBusinesDataSupport({ lunchValue: '50000', nightRestValue: '' }, 'jorvek').totalSupport).toBe(50_000);
  expect(getBusinesDataSupport(all, 'halbrin').costNote).toBeNull();
  expect(getBusinesDataSupport(all, 'ravenel')).toEqual({});
});

test('a supervisor is paid for travel days, but not for kilometres', () => {
  const paid = getBusinesDataSupport({ daysMove: 2, lunchValue: 100_000, nightRestValue: 300_000 }, 'glnSUP');
  expect(paid).toMatchObject({ kmValue: 0, supportKM: 0, daysMove: 2, totalSupport: 600_000 });
});
