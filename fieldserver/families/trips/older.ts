import type { RegionItem } from '../../../src/trips/older/ChoiceFields.tsx';
import type { PlanVisitRow } from '../../../src/trips/older/plan.ts';
import type { SentRequest, TripRequestRow } from '../../../src/trips/older/request.ts';
import { dayNumber, dayText } from '../../clock.ts';
import { type FieldRequest, found, get, listIn, paths, post, reply } from '../../request.ts';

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

const nameOf = (code: unknown) => regions.find(({ provinceCode }) => provinceCode === code)?.provinceName ?? null;

const dayLength = 86_400_000;
function daysOf(from: string, to: string) {
  const start = Date.parse(dayText(Number(from)));
  const length = (Date.parse(dayText(Number(to))) - start) / dayLength + 1;
  return Array.from({ length }, (_, day) => new Date(start + day * dayLength).toISOString().slice(0, 10));
}

/** Three stores a day, in turn. */
const plan = get(paths.URL_WORKINGPLAN_BYDATE, ({ header, employee, world }) => {
  const stores = world.storesOf(employee.employeeId);
  return found(
    daysOf(header('fromDate'), header('toDate')).flatMap((date, day) =>
      [0, 1, 2].map((place): PlanVisitRow => {
        const { shopName = null, address = null } = stores[(day + place) % stores.length] ?? {};
        return { auditDate: Number(date.replaceAll('-', '')), shopName, address };
      }),
    ),
  );
});

type Kept = TripRequestRow & { workDate: number };

const row = (status: string, days: number, totalSupport: number): Kept => ({
  status,
  workDate: dayNumber(),
  fromDate: dayNumber(days),
  toDate: dayNumber(days + 1),
  provinceFromVN: 'Hồ Chí Minh',
  provinceToVN: 'Đồng Nai',
  typeKm: 'Từ 100km',
  typePeople: '2 người',
  supportNight: 270_000,
  supportLunch: 300_000,
  supportKM: totalSupport - 570_000,
  totalSupport,
});

/** By the day on which a trip was asked for. */
const list = get(paths.URL_WORKING_SCHEDULE, ({ header, employee, state }) => {
  const own = state.records<Kept & { employeeId: number }>('trip request').all();
  const rows: Kept[] = [
    row('Chờ duyệt', 4, 870_000),
    row('ĐÃ DUYỆT', -3, 1_070_000),
    row('Chờ duyệt', 9, 770_000),
    ...own.filter(({ employeeId }) => employeeId === employee.employeeId),
  ];
  const spent = rows.reduce((sum, { totalSupport }) => sum + Number(totalSupport), 0);
  const isAsked = ({ workDate }: Kept) =>
    workDate >= Number(header('fromdate')) && workDate <= Number(header('todate'));
  return found(rows.filter(isAsked).map((one) => ({ ...one, remaining: 6_000_000 - spent })));
});

const upload = post<object>(paths.URL_UPLOAD_WORKING_SCHEDULE, 'once', ({ body, employee, state }) => {
  const [sent] = listIn<SentRequest>(body, 'Details');
  if (!sent) return reply(400, 'Thiếu thông tin chuyến đi');
  const { provinceFromCode, provinceToCode, typeKM, ...trip } = sent;
  state.records('trip request').add(() => ({
    ...trip,
    typeKm: typeKM,
    provinceFromVN: nameOf(provinceFromCode),
    provinceToVN: nameOf(provinceToCode),
    status: 'Chờ duyệt',
    workDate: dayNumber(),
    employeeId: employee.employeeId,
  }));
  return reply(200, 'Đã ghi nhận đề xuất công tác');
});

export const olderRequests: FieldRequest[] = [get(paths.URL_REGIONS, () => found(regions)), plan, list, upload];
