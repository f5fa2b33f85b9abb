/*
 * Checks how vehicles and advance types are chosen under two quotas, one vehicle per trip or
 * several. The functions return only the entries to change, so the expected objects also show what
 * is left alone.
 */
import { chosenVehicles, firstChoices, withAdvance, withVehicle } from './choices';
import type { Quota, Vehicle } from './editions';

const [car, bus, plane]: Vehicle[] = ['DRIVING', 'BUS', 'PLANE'].map((code) => ({ code, itemName: code }));
const one: Quota = { listVehicle: [car, bus, plane] as Vehicle[] };
/**
 * With several vehicles `typeVehicle` is a list of records, or such a list as JSON text; with one
 * it is just the code.
 */
const several: Quota = { ...one, typeVehicleChose: 1 };

test('a trip begins with the first vehicle and the first advance type', () => {
  const type = { code: 'IN', itemName: 'Trong tỉnh' };
  expect(firstChoices({}, { ...one, listType: [type] })).toEqual({ typeVehicle: 'DRIVING', typeAdvance: type });
  expect(firstChoices({ typeAdvance: {} }, several)).toEqual({ typeVehicle: [car], typeAdvance: null });
  // An unknown code still counts as a choice, so no default replaces it, although `chosenVehicles`
  // gives an empty list for it.
  expect(firstChoices({ typeVehicle: 'BOAT', typeAdvance: type }, one)).toEqual({ typeAdvance: type });
  expect(firstChoices({ typeVehicle: JSON.stringify([bus]) }, several)).toEqual({ typeAdvance: null });
  expect(firstChoices({}, {})).toEqual({ typeAdvance: null });
});

test('a vehicle that is no longer offered is not chosen, and a list of vehicles may come as a text', () => {
  expect(chosenVehicles({ typeVehicle: 'BOAT' }, one)).toEqual([]);
  expect(chosenVehicles({ typeVehicle: JSON.stringify([bus]) }, several)).toEqual([bus]);
});

// A press on a chosen vehicle removes it. The quota sets no `maxMultiVehicle`, so the limit is 2:
// the plane would be the third, and it replaces the whole choice instead of joining it.
test.each<[Vehicle[], Vehicle | undefined, Vehicle[]]>([
  [[], car, [car]] as never,
  [[car], bus, [car, bus]] as never,
  [[car, bus], car, [bus]] as never,
  [[car, bus], plane, [plane]] as never,
])('with %j chosen, a press on %j gives %j', (typeVehicle, pressed, left) => {
  expect(withVehicle({ typeVehicle }, pressed as Vehicle, several)).toEqual({ typeVehicle: left });
});

test('only a change of the advance type marks the costs for a check', () => {
  const type = { code: 'IN', itemName: 'Trong tỉnh' };
  expect(withAdvance({ typeAdvance: { code: 'OUT' } }, type)).toEqual({ typeAdvance: type, isUpdateAdvance: 1 });
  expect(withAdvance({ typeAdvance: type }, type)).toEqual({ typeAdvance: type });
  expect(withAdvance({}, type)).toEqual({ typeAdvance: type });
});
