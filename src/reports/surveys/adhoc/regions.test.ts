/*
 * Runs the three lookups against a stubbed fetch that hands out its replies in order, an empty one
 * first and then three tables. The lookups share one tree that the module keeps, so the order of
 * the calls matters.
 */
import { districts, provinces, wards } from './regions';

/**
 * Huế has the text '46' as its code while its district has the number 46, so the match has to hold
 * across both types.
 */
const replies = [
  {},
  {
    table1: [
      { itemName: 'Hà Nội', provinceCode: 1 },
      { itemName: 'Huế', provinceCode: '46' },
    ],
    table2: [
      { itemName: 'Ba Đình', provinceCode: 1, districtCode: 2 },
      { itemName: 'Phú Xuân', provinceCode: 46, districtCode: 474 },
    ],
    table3: [{ itemName: 'Thuận Hòa', districtCode: 474, townCode: 1 }],
  },
];

test('the regions below a place are found by its codes, and loaded again if the server had none', async () => {
  globalThis.fetch = async () => new Response(JSON.stringify({ statusId: 200, data: replies.shift() }));
  const names = async (load: ReturnType<typeof provinces>) => (await load).map(({ itemName }) => itemName);
  expect(await names(provinces())).toEqual([]);
  expect(await names(provinces())).toEqual(['Hà Nội', 'Huế']);
  expect(await names(districts('Huế'))).toEqual(['Phú Xuân']);
  expect(await names(wards('Huế', 'Phú Xuân'))).toEqual(['Thuận Hòa']);
  // A name that isn't found gives no choices: Phú Xuân lies in Huế, not among the districts of Hà
  // Nội.
  expect([await names(districts(undefined)), await names(wards('Hà Nội', 'Phú Xuân'))]).toEqual([[], []]);
});
