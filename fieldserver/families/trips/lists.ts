import type { Employee } from '../../../src/core/session/record.ts';
import type { BusinessTripRow } from '../../../src/storage/trips/trips.ts';
import type { TripPoint } from '../../../src/trips/model/trip.ts';
import { dayNumber } from '../../clock.ts';
import { examplesOf, head, rights, statuses, type Trip } from '../../data/trips.ts';
import { type Call, type FieldRequest, found, get, post, reply } from '../../request.ts';
import type { State } from '../../state.ts';

const kept = (state: State) => state.records<Trip>('trip');

/** The ids up to this one belong to the examples. */
const lastExample = 10_000;

/** Returns the trips of an employee: the examples as they are now, and those that the employee has registered. */
export function tripsOf(state: State, { employeeId }: Pick<Employee, 'employeeId'>): Trip[] {
  const own = kept(state)
    .all()
    .filter((trip) => trip.employeeId === employeeId);
  const untouched = examplesOf(employeeId).filter(({ idTrip }) => !own.some((trip) => trip.idTrip === idTrip));
  return [...untouched, ...own].filter(({ isGone }) => !isGone);
}

export const changeTrip = (state: State, trip: Trip, values: Partial<Trip>) =>
  kept(state).put(trip.idTrip, { ...trip, ...values });

/** Registers a trip, which then waits for a manager. */
export function addTrip({ state, employee }: Pick<Call, 'state' | 'employee'>, trip: Partial<Trip>) {
  const known = kept(state).all();
  const id = Math.max(lastExample, ...known.map(({ idTrip }) => idTrip)) + 1;
  const { employeeId } = employee;
  const own = { idTrip: id, workingScheduleId: id, employeeId, workDate: dayNumber(), status: statuses.waiting };
  kept(state).put(id, { ...trip, ...own });
}

export const inRange = (from: string, to: string) => (trip: Trip) =>
  Number(trip.toDate) >= Number(from) && Number(trip.fromDate) <= Number(to);

const shown = (trip: Trip) => ({
  ...trip,
  ...rights[trip.status],
  isCanReplace: 1,
  confirmPlan: trip.confirmNote,
});

const list = get('WorkingSchedule/getlist', ({ header, employee, state }) => {
  const trips = tripsOf(state, employee);
  const rows = trips.filter(inRange(header('fromdate'), header('todate'))).map((trip) => {
    const replaced = trips.filter(({ idTrip }) => String(idTrip) === String(trip.tripReplace));
    return { ...shown(trip), tripReplaceDetail: JSON.stringify(replaced) };
  });
  // The first row also has what holds for all trips, so there must be one even without trips.
  const [first = { idTrip: 0 }, ...rest] = rows;
  return found([{ ...first, ...head(trips) }, ...rest]);
});

const results = get('WorkingSchedule/confirmlist', ({ header, employee, state }) => {
  const trips = tripsOf(state, employee).filter(inRange(header('fromdate'), header('todate')));
  const waiting = trips.filter(({ status }) => status === statuses.approved);
  return found(waiting.map((trip) => ({ ...shown(trip), isConfirm: 1, isNotePlan: 1 })));
});

/** Returns the points of a trip. Other trips have provinces in this list, or no list. */
const pointsOf = ({ provinceList }: Record<string, unknown>): TripPoint[] =>
  Array.isArray(provinceList) ? provinceList.filter((place) => 'locationPoint' in place) : [];

/** Converts a trip that the application sends into a row of the list. */
function rowOf(trip: Record<string, unknown>): Partial<BusinessTripRow> {
  const points = pointsOf(trip);
  // One edition counts days with meals for the whole trip.
  const hasOwnDays = points.some(({ eatDay }) => eatDay === null);
  const { provinceFrom, provinceTo, provinceCodeFrom, provinceCodeTo, addressFrom, addressTo, ...rest } = trip;
  return {
    ...rest,
    provinceFromVN: provinceFrom,
    provinceToVN: provinceTo,
    provinceFromCode: provinceCodeFrom,
    provinceToCode: provinceCodeTo,
    addressStart: addressFrom,
    addressEnd: addressTo,
    provinceList: trip.provinceWorking,
    kilometer: trip.kmValue,
    // A trip over points has the money for the car in `totalKM`.
    supportCar: points.length ? trip.totalKM : trip.supportVehical,
    days: (hasOwnDays ? trip.dayValue : trip.daysMove) ?? null,
    nights: trip.nightValue,
    isUsePoint: Number(points.length > 0),
  } as Partial<BusinessTripRow>;
}

const upload = post<Record<string, unknown> & { idTrip?: number }>('workingschedule/uploadtrips', 'twice', (call) => {
  const { header, body, employee, state } = call;
  const action = header('typeName');
  if (action === 'INSERT' || action === 'PLUS') {
    addTrip(call, rowOf(body) as Partial<Trip>);
    return reply(200, 'Đăng kí công tác thành công');
  }
  const trip = tripsOf(state, employee).find(({ idTrip }) => idTrip === body.idTrip);
  if (!trip) return reply(404, 'Không tìm thấy chuyến công tác');
  // A manager may have decided since the employee's list was loaded.
  const isLate = (action === 'UPDATE' || action === 'DELETE') && !rights[trip.status]?.isUpdate;
  if (isLate) return reply(409, 'Chuyến công tác đã được duyệt, vui lòng tải lại danh sách');
  const { waiting, done } = statuses;
  const changes: Record<string, Partial<Trip>> = {
    DELETE: { isGone: true },
    APPROVED: { status: done, result: waiting, confirmNote: String(body.confirmNote ?? '') },
  };
  const edited = { ...rowOf(body), idTrip: trip.idTrip, status: waiting, result: undefined, confirmNote: null };
  changeTrip(state, trip, changes[action] ?? edited);
  return reply(200, action === 'DELETE' ? 'Đã xoá chuyến công tác' : 'Cập nhật thành công');
});

export const listRequests: FieldRequest[] = [list, results, upload];
