/*
 * Makes the data of a monthly work plan: the shifts, the stores that can be planned and the days
 * of the calendar. monthDays walks over whole weeks and asks the caller's planned function for
 * each day; only where that returns nothing does it fall back on the usual entries. Those pick
 * stores by their position, so monthShops must keep its order. Days are compared as numbers such
 * as 20240501, and the calendar is calculated in UTC.
 */
import type {
  MonthPlanDay,
  MonthPlanEntry,
  MonthPlanShift,
  MonthPlanShop,
} from '../../src/storage/plans/WorkingPlanAPI.ts';
import { dayNumber, dayText } from '../clock.ts';
import { inTurn } from './random.ts';
import type { StoreRow } from './stores.ts';

/**
 * The Vietnamese name comes before the longer name in the parameters, but after it in the object.
 */
const shift = (shiftGroup: string, shiftCode: string, shiftNameVN: string, shiftName: string, noneShop = 0) => ({
  shiftGroup,
  shiftCode,
  shiftName,
  shiftNameVN,
  noneShop,
});

/**
 * usualEntries writes the codes HC and OFF as plain texts, so both must remain in this list.
 */
export const monthShifts: MonthPlanShift[] = [
  shift('ON', 'HC', 'Hành chính', 'Hành chính 08:00 - 17:00'),
  shift('ON', 'S', 'Ca sáng', 'Ca sáng'),
  shift('ON', 'C', 'Ca chiều', 'Ca chiều'),
  shift('ON', 'VP', 'Văn phòng', 'Họp tại văn phòng', 1),
  shift('OFF', 'OFF', 'Nghỉ tuần', 'Weekly day off'),
  shift('OFF', 'AL', 'Nghỉ phép năm', 'Annual leave'),
  shift('OFF', 'SL', 'Nghỉ ốm', 'Sick leave'),
];

/** Two more stores, in other provinces. */
const elsewhere = [
  ['Đồng Nai', '15 Nguyễn Ái Quốc, Biên Hòa', 10.9574, 106.8427],
  ['Bình Dương', '230 Đại lộ Bình Dương, Thủ Dầu Một', 10.9804, 106.6519],
] as const;

/** Returns the stores that an employee can plan. The third must be visited twice a month, but has no visit yet. */
export function monthShops(stores: readonly StoreRow[]): MonthPlanShop[] {
  // Index 2 is highlighted and index 7 is locked; usualEntries leaves out both positions.
  const near = stores.map((store, index) => ({
    shopId: store.shopId,
    shopCode: store.shopCode ?? null,
    shopName: store.shopName ?? null,
    shopAddress: store.address?.split(', ').slice(0, 2).join(', ') ?? null,
    address: store.address ?? null,
    province: store.province ?? null,
    latitude: store.latitude,
    longitude: store.longitude,
    monthlyFrequency: 2,
    actualFrequency: 0,
    frequencyView: 'Tối thiểu 2 lần, đã đăng kí: ',
    totalMonth: 1,
    highlightFrequency: index === 2 ? 1 : 0,
    lockRegister: index === 7 ? 1 : 0,
    levelName: store.levelName ?? null,
    shopFormat: store.shopFormat ?? null,
    dealerName: store.dealerName ?? null,
  }));
  // Fields not set here, such as the dealer, are copied from the first store, so the full set
  // needs at least one store.
  const far = elsewhere.map(([province, address, latitude, longitude], index) => ({
    ...near[0],
    shopId: 9001 + index,
    shopCode: `MD${index + 1}`,
    shopName: `Điện máy Vankora ${province}`,
    shopAddress: address,
    address: `${address}, ${province}`,
    province,
    latitude,
    longitude,
    highlightFrequency: 0,
  }));
  // The distant stores go last so that they do not shift the positions of the others.
  return [...near, ...(far as MonthPlanShop[])];
}

/**
 * The Z keeps the server's time zone from moving the date; Sunday is 0.
 */
const weekday = (day: number) => new Date(`${dayText(day)}T00:00:00Z`).getUTCDay();

/** Returns the entries that a day has from the start. Past days and the first six of each month have some. */
function usualEntries(day: number, employeeId: number, shops: readonly MonthPlanShop[]): MonthPlanEntry[] {
  const isOver = day < dayNumber();
  // The remainder is the day of the month: 20240506 gives 6 and has an entry, 20240507 has none
  // until it is over.
  if (!isOver && day % 100 > 6) return [];
  const entry = { Status: isOver ? 1 : 3, Note: null };
  // A day off has no store, so ShopId holds the employee's id.
  if (weekday(day) === 0) return [{ ShopId: employeeId, ShiftType: 'OFF', ShiftCode: 'OFF', ...entry }];
  // Every weekday has its own store.
  const shop = inTurn([0, 1, 3, 4, 5, 6], weekday(day));
  return [{ ShopId: shops[shop]?.shopId, ShiftType: 'ON', ShiftCode: 'HC', ...entry }];
}

/** Returns the whole weeks of a month. Past days, the 20th and the days of other months are locked. */
export function monthDays(
  year: number,
  month: number,
  employeeId: number,
  shops: readonly MonthPlanShop[],
  phepTon: number,
  planned: (day: string) => MonthPlanEntry[] | undefined,
): MonthPlanDay[] {
  const first = Date.UTC(year, month - 1, 1);
  // Counts back to Monday. 1 May 2024 is a Wednesday, so (3 + 6) % 7 = 2 days lead to 29 April.
  const monday = first - ((new Date(first).getUTCDay() + 6) % 7) * 86_400_000;
  // For May 2024 this is 2 + 31 = 33 days, which the next line rounds up to 35. In December, month
  // 12 rolls over into January.
  const length = (Date.UTC(year, month, 1) - monday) / 86_400_000;
  return Array.from({ length: Math.ceil(length / 7) * 7 }, (_, index) => {
    const date = new Date(monday + index * 86_400_000).toISOString().slice(0, 10);
    const dayInt = Number(date.replaceAll('-', ''));
    const isOfMonth = Number(date.slice(5, 7)) === month ? 1 : 0;
    // An empty list from planned is kept, so a cleared day does not get its usual entries back.
    const entries = planned(date) ?? usualEntries(dayInt, employeeId, shops);
    return {
      dayInt,
      date: `${date}T00:00:00`,
      weekly: Math.floor(index / 7) + 1,
      planData: entries.length ? JSON.stringify(entries.map((entry) => ({ ...entry, phepTon }))) : null,
      enableSum: isOfMonth,
      enableDay: isOfMonth,
      lockCalendar: !isOfMonth || dayInt < dayNumber() || dayInt % 100 === 20 ? 1 : 0,
      notifyMessager: index ? null : `Lịch làm việc tháng ${month}/${year}`,
    };
  });
}
