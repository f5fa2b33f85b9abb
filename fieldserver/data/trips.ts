import type { BusinessTripRow, BusinessTripRowHead } from '../../src/storage/trips/trips.ts';
import type { Quota } from '../../src/trips/points/editions.ts';
import { dayNumber } from '../clock.ts';
import { placeOf } from './addresses.ts';
import { inTurn } from './random.ts';

export const statuses = { waiting: 'Chờ duyệt', approved: 'Đã duyệt', rejected: 'Từ chối', done: 'Hoàn thành' };

const settled: Partial<BusinessTripRow> = { isUpdate: 0, isDelete: 0, isDocument: 1, isReConfirm: 1 };
/**
 * What an employee can do with a trip in each status. The reason for a rejection is shown, and locked in some editions.
 */
export const rights: Record<string, Partial<BusinessTripRow>> = {
  [statuses.waiting]: { isUpdate: 1, isDelete: 1 },
  [statuses.approved]: settled,
  [statuses.rejected]: { isUpdate: 1, isDelete: 1, isReConfirm: 1, isNotePlan: 1, disableNote: 1 },
  [statuses.done]: settled,
};

/** Rates and limits for trips: by province, by distance and by kind of cost. */
const costs = {
  centralNightSup: 600_000,
  otherNightSup: 400_000,
  centralFoodSup: 120_000,
  otherFoodSup: 90_000,
  kmLimit1: 10_000,
  kmLimit2: 300_000,
  costKmLimit: 500_000,
  isEditHotelCost: 1,
  isEditMoveCost: 1,
  distanceCheck: [
    { minKm: 0, maxKm: 50, valueCost: 100_000 },
    { minKm: 50, maxKm: 200, valueCost: 300_000 },
    { minKm: 201, maxKm: 2_000, valueCost: 700_000 },
  ],
  moveSup: 200_000,
  maxCostHotel: 500_000,
  minNightCost: 200_000,
  maxFoodCost: 2_000_000,
};

/** What an employee can still claim, with the highest amount for each kind of cost. */
const limits = [
  {
    isSupportKM: 1,
    isSupportNight: 3,
    isSupportCar: 2,
    supportKMPrice: 400_000,
    supportNightPrice: 300_000,
    supportCarPrice: 250_000,
  },
];

/** Rates and limits for trips over points. */
const points: Quota = {
  titleList: 'Loại tạm ứng',
  listType: [
    { code: 'INSIDEPROVINCE', itemName: 'Trong tỉnh' },
    { code: 'OUTSIDEPROVINCE', itemName: 'Ngoài tỉnh' },
  ],
  listVehicle: [
    { code: 'DRIVING', itemName: 'Xe cá nhân', maxCostSupport: 300_000 },
    { code: 'TRANSIT', itemName: 'Xe khách', maxCostSupport: 500_000 },
    { code: 'PLANE', itemName: 'Máy bay', maxCostSupport: 3_000_000 },
  ],
  kmSup: 1_500,
  kmDefault: 5,
  isUsePlanSystem: 1,
  isUseGoogleKm: 1,
  isNeedKm: 1,
  hotelSup: 400_000,
  foodSup: 150_000,
  kmFoodLimit1: 30,
  kmFoodLimit2: 60,
  costFoodInside1: 80_000,
  costFoodInside2: 120_000,
  kmMoveLimit: 20,
  costMoveInside: 1_500,
  kmHotelLimit: 50,
  costHotelSup: 350_000,
  limitPointSupHotel: 3,
};

/** What is paid for trips: each edition reads its own part. */
export const quotaData = {
  ...costs,
  ...points,
};

/** The rules of trips, in all editions. */
export const tripConfig = { maxDay: 30, isUseReplaceTrip: 1, isDuplicateProvince: 1 };

/** Returns what is left of the employee's money. A rejected trip costs nothing. */
function remainingAfter(trips: readonly Trip[]): number {
  const paid = trips.filter(({ status }) => status !== statuses.rejected);
  return Math.max(0, 20_000_000 - paid.reduce((sum, { totalSupport }) => sum + Number(totalSupport ?? 0), 0));
}

/** What holds for all trips of an employee. Only the first row of a list has it. */
export const head = (trips: readonly Trip[]): BusinessTripRowHead => ({
  remaining: remainingAfter(trips),
  isLockCreate: 0,
  isLockOutMonth: 0,
  isLockResultTrips: 0,
  isCreateInMonth: 1,
  tripConfig: JSON.stringify(tripConfig),
  quotaData: JSON.stringify(quotaData),
  limitCost: JSON.stringify(limits),
  limitCostMain: JSON.stringify(limits),
  listProvinceCentral: JSON.stringify([{ provinceCode: 1 }, { provinceCode: 79 }]),
  limitCostSupport: 300_000,
});

/** A trip as the server keeps it. */
export interface Trip extends Partial<BusinessTripRow> {
  idTrip: number;
  employeeId: number;
  status: string;
  /** The day on which it was registered, YYYYMMDD. */
  workDate: number;
  /** The status of the trip as it was made. Undefined until the employee confirms the trip. */
  result?: string;
  isGone?: true;
}

const destinations = [
  { name: 'Bình Dương', code: '74', street: '12 Bạch Đằng, Thủ Dầu Một', kilometer: 30 },
  { name: 'Hà Nội', code: '1', street: '24 Tràng Tiền, Hoàn Kiếm', kilometer: 1_700 },
  { name: 'Đồng Nai', code: '75', street: '30 Đồng Khởi, Biên Hoà', kilometer: 50 },
];

const throughProvinces: Partial<Trip> = {
  provinceToVN: 'Bình Phước',
  provinceToCode: '70',
  provinceList: JSON.stringify([
    { provinceName: 'Bình Dương', numberDay: 1 },
    { provinceName: 'Bình Phước', numberDay: 2 },
  ]),
  days: 2,
  supportKM: 120_000,
  supportVehicalOther: 700_000,
  totalSupport: 2_670_000,
  note: null,
};

/** Returns the trips that an employee has from the start: one in each status, around today. */
export function examplesOf(employeeId: number): Trip[] {
  const { name, code, street, kilometer } = inTurn(destinations, employeeId);
  const end = placeOf(`${street}, ${name}`);
  const trip = (index: number, from: number, nights: number, more: Partial<Trip>): Trip => ({
    idTrip: employeeId * 10 + index,
    workingScheduleId: employeeId * 10 + index,
    employeeId,
    workDate: dayNumber(),
    status: statuses.waiting,
    provinceFromVN: 'Hồ Chí Minh',
    provinceFromCode: '79',
    provinceToVN: name,
    provinceToCode: code,
    addressStart: '12 Lê Lợi, Quận 1, Hồ Chí Minh, Việt Nam',
    addressEnd: end.address,
    locationStart: '10.7731,106.7030',
    locationEnd: `${end.latitude},${end.longitude}`,
    fromDate: dayNumber(from),
    toDate: dayNumber(from + nights),
    nights,
    note: 'Hỗ trợ cửa hàng mới',
    kilometer,
    supportKM: kilometer * 1_200,
    supportNight: nights * 400_000,
    supportLunch: 150_000,
    totalSupport: kilometer * 1_200 + nights * 400_000 + 150_000,
    ...more,
  });
  return [
    trip(1, 3, 1, {}),
    trip(2, -4, 2, { status: statuses.approved }),
    trip(3, 0, 0, { status: statuses.rejected, confirmNote: 'Trùng lịch làm việc' }),
    trip(4, -9, 3, { ...throughProvinces, status: statuses.done, result: statuses.waiting }),
  ];
}
