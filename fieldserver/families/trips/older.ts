/*
 * Answers the requests of the older trip form: regions, planned visits, registered trips and a new
 * trip. New trips go through `addTrip` into the same records as those of the newer form, so
 * managers can decide on them and their costs can be settled.
 */
import type { RegionItem } from '../../../src/trips/older/ChoiceFields.tsx';
import type { PlanVisitRow } from '../../../src/trips/older/plan.ts';
import type { SentRequest } from '../../../src/trips/older/request.ts';
import { dayText } from '../../clock.ts';
import { head, type Trip } from '../../data/trips.ts';
import { type FieldRequest, found, get, listIn, paths, post, reply } from '../../request.ts';
import { addTrip, tripsOf } from './lists.ts';

const regions: RegionItem[] = [
  ['79', 'Hồ Chí Minh'],
  ['75', 'Đồng Nai'],
  ['74', 'Bình Dương'],
  ['77', 'Bà Rịa - Vũng Tàu'],
  ['82', 'Tiền Giang'],
  ['92', 'Cần Thơ'],
  ['48', 'Đà Nẵng'],
  ['01', 'Hà Nội'],
].map(([provinceCode = '', provinceName = '']) => ({ provinceCode, provinceName }));

/**
 * An unknown code gives null, not the code itself.
 */
const nameOf = (code: unknown) => regions.find(({ provinceCode }) => provinceCode === code)?.provinceName ?? null;

const dayLength = 86_400_000;
function daysOf(from: string, to: string) {
  const start = Date.parse(dayText(Number(from)));
  // Both ends count: 20240530 to 20240601 gives three dates. A period that ends before it starts
  // gives none.
  const length = (Date.parse(dayText(Number(to))) - start) / dayLength + 1;
  return Array.from({ length }, (_, day) => new Date(start + day * dayLength).toISOString().slice(0, 10));
}

/** Three stores a day, in turn. */
const plan = get(paths.URL_WORKINGPLAN_BYDATE, ({ header, employee, world }) => {
  const stores = world.storesOf(employee.employeeId);
  return found(
    daysOf(header('fromDate'), header('toDate')).flatMap((date, day) =>
      [0, 1, 2].map((index): PlanVisitRow => {
        // Day 1 with index 2 takes store 3 of five, and the remainder starts over at the end.
        // Without stores the index is NaN, so the visit has null for name and address.
        const { shopName = null, address = null } = stores[(day + index) % stores.length] ?? {};
        return { auditDate: Number(date.replaceAll('-', '')), shopName, address };
      }),
    ),
  );
});

/** Returns the trips that were registered in a period. */
const list = get(paths.URL_WORKING_SCHEDULE, ({ header, employee, state }) => {
  // `remaining` is worked out from all trips of the employee, before the period narrows them. The
  // period applies to the day of registration, not to the days of travel.
  const trips = tripsOf(state, employee);
  const { remaining } = head(trips);
  const isAsked = ({ workDate }: Trip) =>
    workDate >= Number(header('fromdate')) && workDate <= Number(header('todate'));
  return found(trips.filter(isAsked).map((trip) => ({ ...trip, typeKm: trip.typeKM, remaining })));
});

const upload = post<object>(paths.URL_UPLOAD_WORKING_SCHEDULE, 'once', (call) => {
  // Only the first entry of `Details` is registered.
  const [sent] = listIn<SentRequest>(call.body, 'Details');
  if (!sent) return reply(400, 'Thiếu thông tin chuyến đi');
  const { provinceFromCode, provinceToCode } = sent;
  addTrip(call, { ...sent, provinceFromVN: nameOf(provinceFromCode), provinceToVN: nameOf(provinceToCode) });
  return reply(200, 'Đã ghi nhận đề xuất công tác');
});

export const olderRequests: FieldRequest[] = [get(paths.URL_REGIONS, () => found(regions)), plan, list, upload];
