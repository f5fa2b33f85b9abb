import type { BusinessTripRow } from '@/storage/trips/trips';
import { tripOfRow } from './editTrip';
import { tripToSend } from './sendTrip';
import type { Trip } from './trip';

const row = {
  idTrip: 57,
  fromDate: 20270130,
  toDate: 20270202,
  provinceList: '[{"provinceName":"Huế","numberDay":"2"},{"provinceName":"Vinh","numberDay":1}]',
  totalSupport: '650000',
  supportCar: 120_000,
  kilometer: 80,
  kmValue: 16_019,
  days: 4,
  nights: 0,
  typeAdvance: '{"code":"INSIDEPROVINCE","itemName":"Trong tỉnh"}',
} as BusinessTripRow;

test('a trip of the list becomes a record, with the money that is left for it', () => {
  expect(tripOfRow(row, 'default', 2_000_000)).toMatchObject({
    moneyLimit: 2_650_000,
    totalNumberDay: 3,
    dayValue: 4,
    nightValue: 3,
    supportVehical: 120_000,
    kmValue: 80,
  });
  expect(tripOfRow({ ...row, remaining: 0 }, 'default', 2_000_000).moneyLimit).toBe(650_000);
  expect(tripOfRow(row, 'kembly', 0)).toMatchObject({ kmValue: 16_019, typeAdvance: { code: 'INSIDEPROVINCE' } });
  // Nights that were entered stay, even 0. Those of the calendar would raise the claim.
  expect(tripOfRow({ ...row, typeAdvance: null }, 'bellun', 0)).toMatchObject({ typeAdvance: {}, nightValue: 0 });
  expect(tripOfRow({ ...row, nights: null }, 'bellun', 0).nightValue).toBe(3);
  expect(tripOfRow({ ...row, typeVehicle: 'DRIVING' }, 'bellun', 0).typeVehicle).toBe('DRIVING');
  const places = { locationStart: '0,0 ', locationEnd: '10.77,106.7 ' };
  expect(tripOfRow({ ...row, ...places }, 'wendal', 0)).toMatchObject({ ...places, locationStart: null });
});

test('what a supervisor got for nights is the total without all other amounts', () => {
  const paid = { ...row, supportLunch: 240_000, supportDinner: '240000', days: 1, totalSupport: 1_650_000 };
  // The total also has 120,000 for a car and 250,000 for a travel day.
  expect(tripOfRow(paid, 'glnSUP', 0).supportStay).toBe(800_000);
  expect(tripOfRow({ ...paid, totalSupport: null }, 'glnSUP', 0).supportStay).toBe(0);
});

test('the server gets lists as JSON texts, and the position of the phone if it is known', () => {
  const trip: Trip = {
    provinceList: [{ id: 0 }],
    typeVehicle: 'DRIVING',
    typeAdvance: null,
    moneyLimit: 10,
    totalSupport: 4,
  };
  const sent = tripToSend(trip);
  expect(tripToSend(trip, { latitude: 10.7, longitude: 106.7 })).toEqual({
    ...sent,
    mLatitude: 10.7,
    mLongitude: 106.7,
  });
  expect(sent).toMatchObject({
    provinceWorking: '[{"id":0}]',
    typeAdvance: 'null',
    movingSteps: null,
    moneyLimit: 6,
  });
});

test.each<[Trip['typeVehicle'], unknown]>([
  [undefined, undefined],
  [null, 'null'],
  ['DRIVING', 'DRIVING'],
  [[{ code: 'BUS' }], '[{"code":"BUS"}]'],
])('the vehicle %j is sent as %j', (typeVehicle, expected) =>
  expect(JSON.parse(JSON.stringify(tripToSend({ typeVehicle }))).typeVehicle).toBe(expected),
);
