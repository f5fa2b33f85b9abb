import type { Employee } from '../../../src/core/session/record.ts';
import type { BusinessTripRow } from '../../../src/storage/trips/trips.ts';
import type { TripPoint } from '../../../src/trips/model/trip.ts';
import { head, seeds, statuses } from '../../data/trips.ts';
import { type FieldRequest, found, get, post, reply } from '../../request.ts';
import type { State } from '../../state.ts';

type Kept = Partial<BusinessTripRow> & { employeeId: number; isGone?: true };

const kept = (state: State) => state.records<Kept>('trip');

/** The trips of an employee: those that were there from the start, as they are now, and his own. */
export function tripsOf(state: State, { employeeId }: Pick<Employee, 'employeeId'>): Kept[] {
  const own = kept(state)
    .all()
    .filter((trip) => trip.employeeId === employeeId);
  const changed = new Set(own.map(({ idTrip }) => idTrip));
  const untouched = seeds().filter(({ idTrip }) => !changed.has(idTrip ?? null));
  const all: Kept[] = [...untouched.map((trip) => ({ ...trip, employeeId })), ...own];
  return all.filter(({ isGone }) => !isGone);
}

const inRange = (from: string, to: string) => (trip: Kept) =>
  Number(trip.toDate) >= Number(from) && Number(trip.fromDate) <= Number(to);

const list = get('WorkingSchedule/getlist', ({ header, employee, state }) => {
  const trips = tripsOf(state, employee);
  const spent = trips.reduce((sum, { totalSupport }) => sum + Number(totalSupport ?? 0), 0);
  const shown = trips.filter(inRange(header('fromdate'), header('todate'))).map((trip) => {
    const replaced = trips.filter(({ idTrip }) => String(idTrip) === String(trip.tripReplace));
    return { ...trip, tripReplaceDetail: JSON.stringify(replaced) };
  });
  // Without trips a row of its own tells what holds for all.
  const [first = { idTrip: 0 }, ...rest] = shown;
  return found([{ ...first, ...head(spent) }, ...rest]);
});

const results = get('WorkingSchedule/confirmlist', ({ header, employee, state }) => {
  const trips = tripsOf(state, employee).filter(inRange(header('fromdate'), header('todate')));
  const waiting = trips.filter(({ status }) => status === statuses.approved);
  return found(waiting.map((trip) => ({ ...trip, isConfirm: 1, isNotePlan: 1, isUpdate: 0, isDelete: 0 })));
});

/** The points of a trip; other trips have provinces there, or nothing. */
const pointsOf = ({ provinceList }: Record<string, unknown>): TripPoint[] =>
  Array.isArray(provinceList) ? provinceList.filter((place) => 'locationPoint' in place) : [];

/** A trip as the application sends it, in the words of the list. */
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
    // Editions that price points tell the car's money as that for moving.
    supportCar: points.length ? trip.totalKM : trip.supportVehical,
    days: (hasOwnDays ? trip.dayValue : trip.daysMove) ?? null,
    nights: trip.nightValue,
    isUsePoint: Number(points.length > 0),
  } as Partial<BusinessTripRow>;
}

const upload = post<Record<string, unknown> & { idTrip?: number }>(
  'workingschedule/uploadtrips',
  'twice',
  ({ header, body, employee, state }) => {
    const { employeeId } = employee;
    const trips = kept(state);
    const action = header('typeName');
    const before = tripsOf(state, employee).find(({ idTrip }) => idTrip === body.idTrip);
    if (action === 'INSERT' || action === 'PLUS') {
      const rights = { status: statuses.waiting, isUpdate: 1, isDelete: 1, isCanReplace: 1 };
      trips.add((id) => ({ ...rowOf(body), ...rights, idTrip: id, workingScheduleId: id, employeeId }));
      return reply(200, 'Đăng kí công tác thành công');
    }
    if (!before) return reply(404, 'Không tìm thấy chuyến công tác');
    const key = Number(before.idTrip);
    if (action === 'DELETE') trips.put(key, { ...before, isGone: true });
    else if (action === 'APPROVED')
      trips.put(key, { ...before, confirmNote: String(body.confirmNote ?? ''), status: statuses.done });
    else trips.put(key, { ...before, ...rowOf(body), idTrip: key, status: statuses.waiting });
    return reply(200, action === 'DELETE' ? 'Đã xoá chuyến công tác' : 'Cập nhật thành công');
  },
);

export const listRequests: FieldRequest[] = [list, results, upload];
