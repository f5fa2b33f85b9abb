import type { ConfirmEmployee, TripConfirmLine, TripConfirmRow } from '../../../src/trips/managers/rows.ts';
import { dayNumber } from '../../clock.ts';
import { accounts, employeeRecord } from '../../data/people.ts';
import { type FieldRequest, found, get, listIn, post, reply } from '../../request.ts';

interface Kept extends TripConfirmRow {
  id: number;
}

const employees: ConfirmEmployee[] = accounts
  .filter(({ groupType }) => groupType === 'pg')
  .map(employeeRecord)
  .map(({ employeeId, employeeCode, employeeName }) => ({ employeeId, employeeCode, employeeName }));

const line = (more: Partial<TripConfirmLine>): TripConfirmLine => ({
  ProvinceFromName: 'Hồ Chí Minh',
  ProvinceToName: 'Đồng Nai',
  FromDate: dayNumber(),
  ToDate: dayNumber(1),
  SupportKM: 60_000,
  SupportNight: 400_000,
  SupportLunch: 150_000,
  TotalSupport: 610_000,
  Note: 'Hỗ trợ cửa hàng mới',
  StatusConfirm: 'Chờ duyệt',
  ColorStatus: 'info',
  ConfirmNote: null,
  ConfirmPlan: null,
  isLockConfirm: 0,
  ...more,
});

const places = JSON.stringify([
  { ProvinceName: 'Bình Dương', NumberDay: 1 },
  { ProvinceName: 'Bình Phước', NumberDay: 2 },
]);
const longTrip: Partial<TripConfirmLine> = {
  ProvinceList: places,
  ToDate: dayNumber(3),
  Days: 2,
  SupportCar: 1_200_000,
  SupportOther: 50_000,
  TotalSupport: 2_360_000,
  Note: null,
};
const done = { StatusConfirm: 'Đã duyệt', ColorStatus: 'success', ConfirmPlan: 1, isLockConfirm: 1 };
const refused = { StatusConfirm: 'Từ chối', ColorStatus: 'danger', ConfirmPlan: 0, isLockConfirm: 1 };

const row = (id: number, who: number, plan?: TripConfirmLine, actual?: TripConfirmLine): Kept => ({
  ...(employees[who] as ConfirmEmployee),
  id,
  jsonPlan: plan ? JSON.stringify([plan]) : null,
  jsonActual: actual ? JSON.stringify([actual]) : null,
});

const seeds = () => [
  row(1, 0, line({ ...longTrip, ...done }), line({ ...longTrip, SupportCar: 1_350_000, TotalSupport: 2_510_000 })),
  row(2, 0, line({})),
  row(3, 1, line({}), line({ SupportDinner: 80_000, TotalSupport: 690_000 })),
  row(4, 1, line({ ...refused, ConfirmNote: 'Trùng lịch làm việc' })),
];

const list = get('workingschedule/dataconfirm', ({ header, state }) => {
  const kept = state.records<Kept>('trip decision');
  const rows = seeds().map((seed) => kept.get(seed.id) ?? seed);
  const isAsked = (trip: Kept) =>
    [trip.jsonPlan, trip.jsonActual].some((text) => {
      const [first] = JSON.parse(text ?? '[]') as TripConfirmLine[];
      return (
        first &&
        Number(first.FromDate) <= Number(header('toDate')) &&
        Number(first.ToDate) >= Number(header('fromDate'))
      );
    });
  return found({ table: rows.filter(isAsked), table1: employees });
});

const decide = (decided: TripConfirmLine): TripConfirmLine => {
  if (decided.ConfirmPlan === null) return decided;
  return { ...decided, ...(decided.ConfirmPlan === 1 ? done : refused) };
};

const confirm = post<Kept[]>('workingschedule/confirmtrips', 'twice', ({ body, state }) => {
  for (const { isParent, pressConfirm, ...trip } of body as (Kept & Record<string, unknown>)[]) {
    const after = (name: 'jsonPlan' | 'jsonActual') =>
      trip[name] ? JSON.stringify(listIn<TripConfirmLine>(trip, name).map(decide)) : null;
    state
      .records('trip decision')
      .put(trip.id, { ...trip, jsonPlan: after('jsonPlan'), jsonActual: after('jsonActual') });
  }
  return reply(200, `Đã ghi nhận ${body.length} chuyến công tác`);
});

export const managersRequests: FieldRequest[] = [list, confirm];
