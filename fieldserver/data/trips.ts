import type { BusinessTripRow, BusinessTripRowHead } from '../../src/storage/trips/trips.ts';
import type { Quota } from '../../src/trips/points/editions.ts';
import { dayNumber } from '../clock.ts';

export const statuses = { waiting: 'Chờ duyệt', approved: 'Đã duyệt', rejected: 'Từ chối', done: 'Hoàn thành' };

/** What trips may cost by their provinces, their way and each kind of cost. */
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

/** What is left for an employee whose costs are limited one by one. */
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

/** Trips over points. */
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

/** Stands in the first row of a list only. */
export const head = (spent: number): BusinessTripRowHead => ({
  remaining: Math.max(0, 20_000_000 - spent),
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

type Seed = Partial<BusinessTripRow> & Pick<BusinessTripRow, 'idTrip' | 'status'>;

const seed = (trip: Seed, from: number, days: number): Partial<BusinessTripRow> => ({
  workingScheduleId: trip.idTrip,
  provinceFromVN: 'Hồ Chí Minh',
  provinceFromCode: '79',
  provinceToVN: 'Đồng Nai',
  provinceToCode: '75',
  addressStart: '12 Lê Lợi, Quận 1, Hồ Chí Minh, Việt Nam',
  addressEnd: '30 Đồng Khởi, Biên Hoà, Đồng Nai, Việt Nam',
  locationStart: '10.7731,106.7030',
  locationEnd: '10.9574,106.8427',
  fromDate: dayNumber(from),
  toDate: dayNumber(from + days - 1),
  nights: days - 1,
  note: 'Hỗ trợ cửa hàng mới',
  kilometer: 50,
  supportKM: 60_000,
  supportNight: 400_000,
  supportLunch: 150_000,
  totalSupport: 610_000,
  isUpdate: 1,
  isDelete: 1,
  isCanReplace: 1,
  ...trip,
});

/** Trips in every state, around today. */
export const seeds = (): Partial<BusinessTripRow>[] => [
  seed({ idTrip: 9001, status: statuses.waiting }, 3, 2),
  seed({ idTrip: 9002, status: statuses.approved, isUpdate: 0, isDelete: 0, isReConfirm: 1, isDocument: 1 }, -4, 3),
  seed({ idTrip: 9003, status: statuses.rejected, confirmNote: 'Trùng lịch làm việc', isReConfirm: 1 }, 0, 1),
];
