/*
 * Tests what the screens say about visits and leave by sending requests to the handlers in
 * `families`, not by calling the functions behind them. `ask` looks up the handler of a path,
 * builds a call for an employee and runs it with the clock set to a given time. `mark` uses it to
 * record check-ins and check-outs, which later requests then read back from the shared `state`.
 * That state is opened anew for each test, so no test sees the marks of another.
 */
import { withClock } from '../clock.ts';
import { accounts, employeeRecord } from '../data/people.ts';
import { makeWorld } from '../data/world.ts';
import type { Call } from '../request.ts';
import { openState, type State } from '../state.ts';
import { families } from './index.ts';

const world = makeWorld();
let state: State;
beforeEach(() => {
  state = openState();
});
afterEach(() => state.close());

/** Sends a request as an employee at a time in Vietnam. */
function ask(time: string, login: string, path: string, headers: Record<string, string> = {}, body: unknown = {}) {
  const [employee] = accounts.filter((account) => account.login === login).map(employeeRecord);
  const header = (name: string) => headers[name] ?? '';
  const request = families.find((one) => one.path === path);
  // The cast hides that just these five fields exist. A handler that reads another part of the
  // call gets undefined here.
  const answer = () => request?.answer({ header, body, employee, state, world } as unknown as Call<never>);
  // `withClock` is given the distance from the real time, not the time itself. The fixed offset
  // makes the result independent of the machine's time zone: 16:00 is 09:00 UTC.
  return withClock(Date.parse(`${time}+07:00`) - Date.now(), answer) as ReturnType<typeof JSON.parse>;
}

const now = '2027-01-02T16:00';
/** Records a check-in (even type) or check-out (odd type) of the promoter at a time, "HHmmss". */
function mark(ShopId: number, PhotoType: number, time: string) {
  const photo = { PhotoName: 'a.jpg', PhotoData: 'aGVsbG8=', PhotoDate: 20270102, PhotoTime: `20270102${time}` };
  ask(now, 'promoter', 'attendants/upload', {}, { ...photo, ShopId, PhotoType });
}

test('the hours of a day are those between check-in and check-out, and days to come have none', () => {
  mark(1003, 0, '100500');
  // `visitOf` counts with hours and minutes and drops the seconds: 10:05 to 10:11 are 6 minutes.
  mark(1003, 1, '101130');
  const { table } = ask(now, 'promoter', 'attendants/history', { AttendantDate: '20270102' }).data;
  expect(table).toEqual([expect.objectContaining({ shopId: 1003, totalTime: '0:06', overTime: '0' })]);

  const sheets = ask(now, 'supervisor', 'timesheet/pgtimesheet', {}, { fromDate: '20270101' }).data.table;
  const days = sheets.map(({ detail }: { detail: string }) => JSON.parse(detail));
  // Index 1 is 2 January. For the colleague, a usual day has 08:00 to 12:00 behind it at 16:00,
  // hence 4:00. The check-in at 13:00 has no partner yet and adds nothing.
  expect(days[0][1]).toMatchObject({ workDate: '2027-01-02', totalTime: '0:06' });
  // A colleague has not left the second store yet.
  expect(days[1][1]).toMatchObject({ workDate: '2027-01-02', totalTime: '4:00' });
  const toCome = days.flatMap((month: object[]) => month.slice(2));
  expect(toCome.filter(({ shift, totalTime, ot }: Record<string, unknown>) => shift || totalTime || ot)).toEqual([]);
});

test('a check-in may arrive after its check-out, and an employee may return to a store', () => {
  const today = () => ask(now, 'promoter', 'attendants/history', { AttendantDate: '20270102' }).data.table;
  mark(1004, 1, '090000');
  expect(today()).toEqual([expect.objectContaining({ totalTime: '0:00' })]);
  expect(JSON.parse(today()[0].photoList)).toEqual([expect.objectContaining({ AttendantType: 'Giờ ra' })]);

  mark(1005, 0, '100000');
  mark(1005, 1, '103000');
  // Sent last but earliest in time. Sorted, store 1004 has the pairs 08:00 to 09:00 and 13:00 to
  // 15:00, and store 1005 has 10:00 to 10:30: 60 + 120 + 30 minutes are the 3:30 in stores, while
  // 08:00 to 15:00 is the 7:00 in total.
  mark(1004, 0, '080000');
  mark(1004, 2, '130000');
  mark(1004, 3, '150000');
  const range = { fromDate: '20270102', toDate: '20270102', statusId: 1 };
  expect(ask(now, 'promoter', 'timesheet/attendantissue', {}, range).data).toEqual([
    expect.objectContaining({ timeCI: '08:00', timeCO: '15:00', totalActual: '7:00', timeInStore: '3:30' }),
  ]);
});

test.each(['2027-01-01', '2027-03-03', '2027-12-31'])('on %s every screen has the same days of leave left', (day) => {
  const now = `${day}T10:00`;
  const [year = '', month = ''] = day.split('-');
  const { table1 } = ask(now, 'promoter', 'workingplan/plansr', { PlanDate: day.replaceAll('-', '') });
  // This screen has the number inside a text. Without digits the result is NaN, which fails the
  // next line.
  const left = Number(/\d+/.exec(table1[0].phepTon)?.[0]);
  expect(left).toBeLessThan(12);

  const requests = ask(now, 'supervisor', 'workingplan/confirmsr').table1;
  const [own] = requests.filter(({ employeeId }: { employeeId: number }) => employeeId === 101);
  const { table } = ask(now, 'promoter', 'workingplan/planbymonth', { year, month }).data;
  const [planned] = table.flatMap(({ planData }: { planData: string | null }) => JSON.parse(planData ?? '[]'));
  const [office] = ask(now, 'promoter', 'workingplan/office/data', { year, month }).data;
  const summary = JSON.parse(office.dataSummary).at(-1).valueItem;
  // `toEqual` does not convert, so the other three screens must give numbers, not texts.
  expect([own.phepTon, planned.phepTon, summary]).toEqual([left, left, left]);
});
