/*
 * Lets a manager or supervisor see the trips of a team and decide on them. A row carries the trip
 * as JSON texts, one for the plan and one for the trip as made. The row comes back with the
 * decision written into one of these texts. Before saving, the rest of that text is compared with
 * one built from the trip as it is now, so both directions depend on `versionsOf`. Trips are read
 * and changed through `lists.ts`, so the employee's own list shows the decision too.
 */
import type { Employee } from '../../../src/core/session/record.ts';
import type { TripConfirmLine, TripConfirmRow } from '../../../src/trips/managers/rows.ts';
import type { TripPoint } from '../../../src/trips/model/trip.ts';
import { accounts, employeeRecord } from '../../data/people.ts';
import { statuses, type Trip } from '../../data/trips.ts';
import { type Call, type FieldRequest, found, get, post, reply } from '../../request.ts';
import type { State } from '../../state.ts';
import { changeTrip, inRange, tripsOf } from './lists.ts';

/** Returns the employees whose trips a user decides on: all others for a manager, the promoters for a supervisor. */
const teamOf = ({ employee: { employeeId, groupType } }: Pick<Call, 'employee'>): Person[] =>
  accounts
    .filter(({ id }) => id !== employeeId)
    .filter((account) => groupType === 'leader' || (groupType === 'SUP' && account.groupType === 'pg'))
    .map(employeeRecord)
    .map(({ employeeId, employeeCode, employeeName }) => ({ employeeId, employeeCode, employeeName }));

/**
 * `ConfirmPlan` is null until someone decides, then 1 or 0, and a decided line is locked. A
 * finished trip has no entry here, because `versionsOf` passes its plan as approved.
 */
const looks: Record<string, Pick<TripConfirmLine, 'ColorStatus' | 'ConfirmPlan' | 'isLockConfirm'>> = {
  [statuses.waiting]: { ColorStatus: 'info', ConfirmPlan: null, isLockConfirm: 0 },
  [statuses.approved]: { ColorStatus: 'success', ConfirmPlan: 1, isLockConfirm: 1 },
  [statuses.rejected]: { ColorStatus: 'danger', ConfirmPlan: 0, isLockConfirm: 1 },
};

/** Returns the provinces or points of a trip; some editions count the stores at a point, not the nights. */
const placesOf = ({ provinceList }: Trip) =>
  ((JSON.parse(provinceList || 'null') ?? []) as TripPoint[]).map(
    ({ itemName, provinceName, numberDay, numberStore }) => ({
      ProvinceName: itemName || provinceName,
      NumberDay: numberDay ?? numberStore,
    }),
  );

/**
 * The status is passed in because the plan and the trip as made can differ in it. A reason is
 * shown only on a rejected line.
 */
const lineOf = (trip: Trip, status: string): TripConfirmLine => ({
  ProvinceList: JSON.stringify(placesOf(trip)),
  ProvinceFromName: trip.provinceFromVN ?? null,
  ProvinceToName: trip.provinceToVN ?? null,
  FromDate: Number(trip.fromDate),
  ToDate: Number(trip.toDate),
  Days: trip.isUsePoint ? null : trip.days,
  SupportKM: trip.supportKM,
  SupportCar: trip.supportCar,
  SupportVehicalOther: trip.supportVehicalOther,
  SupportNight: trip.supportNight,
  SupportLunch: trip.supportLunch,
  SupportDinner: trip.supportDinner,
  SupportOther: trip.supportOther,
  TotalSupport: trip.totalSupport ?? 0,
  Note: trip.note,
  StatusConfirm: status,
  ConfirmNote: status === statuses.rejected ? trip.confirmNote : null,
  ...(looks[status] as (typeof looks)[string]),
});

type Person = Pick<Employee, 'employeeId' | 'employeeCode' | 'employeeName'>;
type Row = TripConfirmRow & Person & Pick<Trip, 'idTrip'>;

/** Returns a trip as it was planned and, once the employee has confirmed it, as it was made. */
function versionsOf(trip: Trip) {
  const { status, result, note, confirmNote } = trip;
  // Once there is a result, the plan counts as approved, even if the trip as made was rejected and
  // `status` says so.
  const plan = lineOf(trip, result ? statuses.approved : status);
  // `confirmNote` holds the employee's remark until a rejection replaces it with the manager's
  // reason. The reason must not appear as the remark, so the trip's own note is shown then.
  const remark = result === statuses.rejected ? null : confirmNote;
  const actual = result && { ...lineOf(trip, result), Note: remark || note };
  return { jsonPlan: JSON.stringify([plan]), jsonActual: actual ? JSON.stringify([actual]) : null };
}

/** The latest trips of each employee come first. */
const list = get('workingschedule/dataconfirm', (call) => {
  const team = teamOf(call);
  // Sorting happens within each person, so the rows stay grouped by employee. The team is sent as
  // well, and so includes people without trips.
  const rows = team.flatMap((person) =>
    tripsOf(call.state, person)
      .filter(inRange(call.header('fromDate'), call.header('toDate')))
      .sort((one, other) => Number(other.fromDate) - Number(one.fromDate))
      .map((trip): Row => ({ ...person, idTrip: trip.idTrip, ...versionsOf(trip) })),
  );
  return found({ table: rows, table1: team });
});

const linesOf = (text: string | null | undefined) => JSON.parse(text ?? '[]') as TripConfirmLine[];
/** Returns the lines of a trip without the manager's decision, as a text to compare. */
const factsOf = (text: string | null | undefined) =>
  JSON.stringify(linesOf(text).map(({ ConfirmPlan, ConfirmNote, ...facts }) => facts));

/** Saves a manager's decision, unless the trip has changed since the manager's list was loaded. */
function decide(state: State, sent: Row): boolean {
  const trip = tripsOf(state, sent).find(({ idTrip }) => idTrip === sent.idTrip);
  // If the employee has confirmed the trip meanwhile, a row with only a plan has no `jsonActual`.
  // Its empty list then differs from the current line, and the decision is refused.
  const version = trip?.result ? 'jsonActual' : 'jsonPlan';
  // Texts are compared, so the fields must come back in the order in which they were sent.
  // `StatusConfirm` is among them, which also refuses a second decision on the same version.
  if (!trip || factsOf(sent[version]) !== factsOf(versionsOf(trip)[version])) return false;
  const [decision] = linesOf(sent[version]);
  const step = trip.result ? 'result' : 'status';
  const { approved, rejected } = statuses;
  // Only 1 approves; 0 and null both reject.
  const isApproved = decision?.ConfirmPlan === 1;
  // Rejecting a trip that was made sets both `result` and `status`. For a plan, both keys are
  // `status`.
  const rejection = { [step]: rejected, status: rejected, confirmNote: decision?.ConfirmNote };
  changeTrip(state, trip, isApproved ? { [step]: approved } : rejection);
  return true;
}

const confirm = post<Row[]>('workingschedule/confirmtrips', 'twice', (call) => {
  const { body, state } = call;
  const team = teamOf(call).map(({ employeeId }) => employeeId);
  // One row from outside the team refuses the whole request, before any decision is saved.
  if (!body.every(({ employeeId }) => team.includes(employeeId))) {
    return reply(403, 'Bạn không có quyền duyệt chuyến công tác này');
  }
  // The filter also does the saving: `decide` runs for each row and tells whether it was recorded.
  // Of three rows with one changed meanwhile, two are recorded and one is reported for another
  // look.
  const count = body.filter((sent) => decide(state, sent)).length;
  const changed = body.length - count;
  const told = changed ? `, ${changed} chuyến vừa thay đổi nên cần xem lại` : '';
  return reply(200, `Đã ghi nhận ${count} chuyến công tác${told}`);
});

export const managersRequests: FieldRequest[] = [list, confirm];
