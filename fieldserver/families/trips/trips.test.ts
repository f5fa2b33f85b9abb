/*
 * Tests the trip requests together, from registering through the manager's decision to settling
 * the costs. `ask` calls the answer of a request directly, and the other helpers build on it. The
 * requests share one state within a test, so what one login changes is seen by the next. Several
 * tests start from the example trips and need the first one to be still undecided.
 */
import type { BusinessTripRow } from '../../../src/storage/trips/trips.ts';
import type { TripConfirmLine, TripConfirmRow } from '../../../src/trips/managers/rows.ts';
import { dayNumber } from '../../clock.ts';
import { accounts, employeeRecord } from '../../data/people.ts';
import type { Call } from '../../request.ts';
import { openState, type State } from '../../state.ts';
import { tripRequests } from './index.ts';

let state: State;
beforeEach(() => {
  // A new state for each test keeps trips and decisions from leaking into the next one.
  state = openState();
});
afterEach(() => state.close());

/** Sends a request as an employee. Lists cover 30 days before and after today. */
function ask(login: string, path: string, body: unknown = null, typename = '') {
  const [employee] = accounts.filter((account) => account.login === login).map(employeeRecord);
  // Names are compared in lower case, because the requests spell the same header in different
  // ways, such as `fromdate` and `fromDate`.
  const headers = new Map(Object.entries({ typename, fromdate: dayNumber(-30), todate: dayNumber(30) }));
  const header = (name: string) => String(headers.get(name.toLowerCase()));
  const request = tripRequests.find((one) => one.path === path);
  // Only these four parts of a call exist here, so a request that needs `world` cannot be asked
  // this way.
  return request?.answer({ header, body, employee, state } as unknown as Call<never>) as ReturnType<typeof JSON.parse>;
}

const trips = (login: string): BusinessTripRow[] => ask(login, 'WorkingSchedule/getlist').data;
const upload = (login: string, typeName: string, trip: object) =>
  ask(login, 'workingschedule/uploadtrips', trip, typeName).status;

type Row = TripConfirmRow & { idTrip: number };
/**
 * Gives undefined if the trip is not in the list of this login, for instance because its owner is
 * not in the team.
 */
const toDecide = (idTrip: unknown, login = 'supervisor'): Row | undefined =>
  ask(login, 'workingschedule/dataconfirm').data.table.find((row: Row) => row.idTrip === idTrip);
/**
 * A missing text gives an empty line, so that an expectation fails instead of the parsing.
 */
const lineIn = (text: string | null | undefined): TripConfirmLine => JSON.parse(text ?? '[{}]')[0];
/** Decides as the application does: it sends the row back with the decision in one of its versions. */
const decide = (row: Row | undefined, version: 'jsonPlan' | 'jsonActual', decision: Partial<TripConfirmLine>) =>
  ask('supervisor', 'workingschedule/confirmtrips', [
    { ...row, [version]: JSON.stringify([{ ...lineIn(row?.[version]), ...decision }]) },
  ]).messager;

/**
 * The days lie within the range that `ask` covers; otherwise the lists would leave the trip out.
 */
const days = { fromDate: dayNumber(1), toDate: dayNumber(2), totalSupport: 500_000 };
/**
 * The 0 must reach the manager as 0 and not be taken for a missing number.
 */
const provinces = [
  { itemName: 'Đồng Nai', numberDay: 1 },
  { itemName: 'Hà Nội', numberDay: 0 },
];
/**
 * `locationPoint` makes this a trip over points. As `numberDay` is null, the manager sees the 3
 * stores as the number.
 */
const point = { provinceName: 'Đồng Nai', locationPoint: '10.9,106.8', numberDay: null, eatDay: null, numberStore: 3 };

// Each case ends with what the manager must see: start, destination, places and money for the car.
// A missing province is null, but a missing amount is undefined, since JSON leaves such a field
// out.
test.each<[string, string, object, unknown[]]>([
  [
    'between two provinces',
    'workingschedule/uploadtrips',
    { provinceFrom: 'Hà Nội', provinceTo: 'Đồng Nai', provinceWorking: null, supportVehical: 90_000 },
    ['Hà Nội', 'Đồng Nai', '[]', 90_000],
  ],
  [
    'through several',
    'workingschedule/uploadtrips',
    { provinceList: provinces, provinceWorking: JSON.stringify(provinces) },
    [null, null, '[{"ProvinceName":"Đồng Nai","NumberDay":1},{"ProvinceName":"Hà Nội","NumberDay":0}]', undefined],
  ],
  [
    'over points',
    'workingschedule/uploadtrips',
    { provinceFrom: 'Hà Nội', provinceList: [point], provinceWorking: JSON.stringify([point]), totalKM: 70_000 },
    ['Hà Nội', null, '[{"ProvinceName":"Đồng Nai","NumberDay":3}]', 70_000],
  ],
  [
    'of the older form',
    'workingschedule/upload',
    { Details: JSON.stringify([{ ...days, provinceFromCode: '79', provinceToCode: '01', supportKM: 60_000 }]) },
    ['Hồ Chí Minh', 'Hà Nội', '[]', undefined],
  ],
])('a manager sees a trip %s as it was registered, then its costs can be settled', (_, path, trip, told) => {
  ask('promoter', path, { ...days, ...trip }, 'INSERT');
  // Registered trips come after the examples, so the new one is last.
  const registered = trips('promoter').at(-1);
  const row = toDecide(registered?.idTrip);
  const line = lineIn(row?.jsonPlan);
  expect([line.ProvinceFromName, line.ProvinceToName, line.ProvinceList, line.SupportCar]).toEqual(told);
  decide(row, 'jsonPlan', { ConfirmPlan: 1 });
  expect(trips('promoter').at(-1)).toMatchObject({ idTrip: registered?.idTrip, status: 'Đã duyệt', isUpdate: 0 });
  const month = { year: Math.floor(days.fromDate / 10_000), month: Math.floor(days.fromDate / 100) % 100 };
  // The bill must add up to the whole `totalSupport`, although the cases name different single
  // costs or none.
  expect(ask('promoter', 'workingschedule/tripbills', month).data.table1).toContainEqual(
    expect.objectContaining({ workingScheduleId: registered?.idTrip, totalCosts: days.totalSupport }),
  );
});

test('a trip that was made is decided once more, and may be rejected then', () => {
  const { idTrip } = trips('promoter')[0] as BusinessTripRow;
  decide(toDecide(idTrip), 'jsonPlan', { ConfirmPlan: 1 });
  // Here `APPROVED` is the employee's own confirmation that the trip was made. It sets the result
  // to waiting, which opens the second decision.
  upload('promoter', 'APPROVED', { idTrip, confirmNote: 'Đã khai trương' });
  // The row must be loaded again, since the earlier one has no `jsonActual`.
  const made = toDecide(idTrip);
  expect(lineIn(made?.jsonActual)).toMatchObject({ StatusConfirm: 'Chờ duyệt', Note: 'Đã khai trương' });
  decide(made, 'jsonActual', { ConfirmPlan: 0, ConfirmNote: 'Thiếu hình ảnh' });
  expect(trips('promoter')).toContainEqual(
    expect.objectContaining({ idTrip, status: 'Từ chối', confirmNote: 'Thiếu hình ảnh' }),
  );
  // Rejecting the trip as made leaves its plan approved, and the reason does not appear there.
  expect(lineIn(toDecide(idTrip)?.jsonPlan)).toMatchObject({ StatusConfirm: 'Đã duyệt', ConfirmNote: null });
});

test('a decision or a change that comes too late is refused', () => {
  const [trip] = trips('promoter');
  // This row is loaded before the update on purpose: its total no longer matches, so the first
  // decision counts 0 recorded and 1 changed. A row loaded afterwards is accepted.
  const row = toDecide(trip?.idTrip);
  upload('promoter', 'UPDATE', { ...trip, totalSupport: 900_000 });
  expect(decide(row, 'jsonPlan', { ConfirmPlan: 1 })).toMatch(/^Đã ghi nhận 0 .* 1 chuyến vừa thay đổi/);
  expect(decide(toDecide(trip?.idTrip), 'jsonPlan', { ConfirmPlan: 1 })).toBe('Đã ghi nhận 1 chuyến công tác');
  // The trip is approved by now, so the employee can no longer delete it.
  expect(upload('promoter', 'DELETE', { idTrip: trip?.idTrip })).toBe(409);
});

test.each([
  ['promoter', 'colleague'],
  ['supervisor', 'supervisor'],
])('a %s cannot decide on a trip of a %s', (login, owner) => {
  // The manager fetches the row, because the login under test does not get it in its own list.
  const row = toDecide(trips(owner)[0]?.idTrip, 'manager');
  expect(ask(login, 'workingschedule/confirmtrips', [row]).status).toBe(403);
});

test('deleting a trip and adding one changes no other trips, not even those of colleagues', () => {
  // One count serves for both, as the two employees start with equally many trips. One trip
  // deleted and one added must leave both numbers as they were.
  const count = trips('colleague').length;
  upload('promoter', 'DELETE', { idTrip: trips('promoter')[0]?.idTrip });
  upload('promoter', 'INSERT', days);
  expect([trips('promoter').length, trips('colleague').length]).toEqual([count, count]);
});
