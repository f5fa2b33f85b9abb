import { carriedBy, type Part, partsOf, withCosts, withVAT } from './amounts';

test.each([
  ['1,250,000', 1_250_000],
  ['12.5', 12],
  ['-5', 0],
  ['abc', 0],
  ['', 0],
])('costs typed as %p are %p', (text, costs) => expect(withCosts(text)).toEqual({ costs }));

test.each([
  ['500,000', 500_000, { costVAT: 500_000 }],
  ['500,001', 500_000, {}],
  ['80000', '500000', { costVAT: 80_000 }],
  ['', 500_000, { costVAT: 0 }],
  ['1', null, {}],
])('VAT typed as %p, with costs of %p', (text, costs, taken) => expect(withVAT(text, { costs })).toEqual(taken));

/** Both parts of the costs, the part that is typed, and both parts afterwards. */
test.each<[string, number | string | null, number | string | null, Part, string, [number, number] | undefined]>([
  ['a part stays', 1_000_000, 0, 'costs', '300,000', [300_000, 700_000]],
  ['a part goes', 1_000_000, null, 'nextCosts', '300,000', [700_000, 300_000]],
  ['all go', 1_000_000, 0, 'nextCosts', '1,000,000', [0, 1_000_000]],
  ['more than all', 1_000_000, 0, 'nextCosts', '1,000,001', undefined],
  ['more than all stay', 1_000_000, 0, 'costs', '1,200,000', undefined],
  ['nothing stays', 1_000_000, 0, 'costs', '', [0, 1_000_000]],
  ['nothing goes', 600_000, 400_000, 'nextCosts', '', [1_000_000, 0]],
  ['more goes than before', 600_000, 400_000, 'nextCosts', '500,000', [500_000, 500_000]],
  ['amounts came as texts', '600000', '400000', 'costs', '900,000', [900_000, 100_000]],
])('%s', (_, costs, nextCosts, part, text, expected) => {
  const cost = { costs, nextCosts };
  const carried = carriedBy(part, text, partsOf(cost));
  const parts = carried === undefined ? undefined : partsOf(cost, carried);
  expect(parts && [parts.costs, parts.nextCosts]).toEqual(expected);
});

test('the amount that is carried over cannot be more than costs that were lowered since', () =>
  expect(partsOf({ costs: 100_000, nextCosts: 0 }, 300_000)).toEqual({ costs: 0, nextCosts: 100_000 }));
