/*
 * Provides the trips of a month with their costs and bills, together with the names of cost kinds
 * and statuses. `billsOf` builds each trip from common defaults plus its differences, and
 * `costsOf` turns plain amounts into cost records. Ids are derived from the month and the trip's
 * number, so the same month gives the same ids again.
 */
import type { CostName, TripBillRow, TripCostRecord } from '../../src/trips/settlement/bills.ts';

/**
 * The position of a kind is the last digit of its `itemId` in `costsOf`. `hotelCosts` has to stay
 * first, because `billsOf` writes the hotel ids as the trip's id times ten.
 */
export const kindsOfCosts: { ref_Name: CostName; nameVN: string }[] = [
  { ref_Name: 'hotelCosts', nameVN: 'Khách sạn' },
  { ref_Name: 'foodCosts', nameVN: 'Ăn uống' },
  { ref_Name: 'moveCosts', nameVN: 'Di chuyển' },
  { ref_Name: 'supportKMCosts', nameVN: 'Di chuyển Km' },
  { ref_Name: 'otherCosts', nameVN: 'Khác' },
];

export const billStatuses = [
  { Id: 1, nameVN: 'Chờ chứng từ', color: '#b45f06' },
  { Id: 3, nameVN: 'Bị trả lại', color: '#cc0000' },
  { Id: 2, nameVN: 'Chờ duyệt', color: null },
  { Id: 5, nameVN: 'Đã quyết toán', color: '#38761d' },
  { Id: 6, nameVN: 'Chuyển kỳ sau', color: null },
  { Id: 7, nameVN: 'Bỏ quyết toán', color: null },
];

/** A trip with its costs, as it is saved. */
export interface TripBill {
  detailId: number;
  workingScheduleId: number;
  statusId: number;
  /** YYYYMMDD. */
  fromDate: number;
  toDate: number;
  note?: string;
  adminNote?: string;
  places: Pick<TripBillRow, 'provinceFrom' | 'provinceTo' | 'provinceList' | 'isUsePoint'>;
  /** Where the trip can be cancelled or carried over. 1: in the list of the month. 0: next to its bills. */
  isInView: 0 | 1;
  costs: Partial<Record<CostName, TripCostRecord>>;
}

const bill = (number: number, isSend = 1) => ({
  index: number,
  type: 2,
  link: `/uploaded/demo/bill-${number}.png`,
  name: `bill-${number}.png`,
  isSend,
});

/**
 * Kinds without an entry in `amounts` are left out, while an amount of 0 still gets a record,
 * since the test is for the key. For trip 20240503, `supportKMCosts` at position 3 gets `itemId`
 * 202405033.
 */
export const costsOf = (detailId: number, amounts: Partial<Record<CostName, number>>): TripBill['costs'] =>
  Object.fromEntries(
    kindsOfCosts.flatMap(({ ref_Name }, index) =>
      ref_Name in amounts
        ? [[ref_Name, { itemId: detailId * 10 + index, costs: amounts[ref_Name], costVAT: 0, nextCosts: 0, note: '' }]]
        : [],
    ),
  );

const provinces = {
  provinceFrom: 'Hồ Chí Minh',
  provinceTo: 'Cần Thơ',
  provinceList: JSON.stringify([
    { provinceName: 'Tiền Giang', numberDay: 1 },
    { provinceName: 'Cần Thơ', numberDay: 2 },
  ]),
};

/**
 * The distance is in metres, as its text shows: 32,400 is 32,4 km. The second stop has no address
 * and no distance.
 */
const points = {
  provinceFrom: '12 Lê Lợi, Quận 1, Hồ Chí Minh, Việt Nam',
  provinceTo: null,
  isUsePoint: 1,
  provinceList: JSON.stringify([
    {
      id: 0,
      provinceName: 'Đồng Nai',
      numberDay: 1,
      eatDay: 2,
      numberStore: 3,
      addressPoint: '30 Đồng Khởi, Biên Hoà, Đồng Nai, Việt Nam',
      locationPoint: '10.9574,106.8427',
      distance: 32_400,
      distanceText: '32,4 km',
    },
    { id: 1, provinceName: 'Bình Thuận', numberDay: 1, eatDay: 1, numberStore: 2, addressPoint: null },
  ]),
};

const ends = { provinceFrom: 'Hồ Chí Minh', provinceTo: 'Đồng Nai' };

/** Returns the trips that every month has from the start, in several states. */
export function billsOf(year: number, month: number): TripBill[] {
  // `month` counts from 1: year 2024, month 5 and day 4 give 20240504. The days used below end at
  // 20, so they exist in every month.
  const day = (number: number) => year * 10_000 + month * 100 + number;
  // `more` is spread last and replaces whole members. A trip that passes `costs` loses the default
  // costs, so it must bring all of its own.
  const trip = (index: number, from: number, to: number, more: Partial<TripBill>): TripBill => {
    // The id looks like a date but holds the trip's number, not its first day: trip 1 ends in 01
    // although it starts on the 4th.
    const detailId = day(index);
    return {
      detailId,
      workingScheduleId: detailId,
      statusId: 1,
      fromDate: day(from),
      toDate: day(to),
      places: ends,
      isInView: 1,
      costs: costsOf(detailId, { hotelCosts: 800_000, foodCosts: 450_000, moveCosts: 350_000 }),
      ...more,
    };
  };
  // The number given to `day` must equal that of the trip below, or the cost ids would belong to
  // another trip.
  const returned = costsOf(day(3), { hotelCosts: 400_000, foodCosts: 300_000, supportKMCosts: 60_000 });
  const settled = costsOf(day(5), { hotelCosts: 1_200_000, otherCosts: 150_000 });
  return [
    trip(1, 4, 6, { places: provinces }),
    trip(2, 9, 10, { places: points, isInView: 0 }),
    trip(3, 12, 13, {
      statusId: 3,
      adminNote: 'Hoá đơn khách sạn mờ, vui lòng chụp lại',
      costs: {
        ...returned,
        hotelCosts: {
          ...returned.hotelCosts,
          itemId: day(3) * 10,
          statusId: 3,
          isRequestNote: 1,
          billFile: JSON.stringify([bill(1), bill(2)]),
        },
      },
    }),
    trip(4, 16, 16, { statusId: 2 }),
    trip(5, 18, 20, {
      statusId: 5,
      costs: {
        ...settled,
        hotelCosts: {
          ...settled.hotelCosts,
          itemId: day(5) * 10,
          costVAT: 96_000,
          billFile: JSON.stringify([bill(3)]),
          confirmFile: JSON.stringify([{ link: '/uploaded/demo/bill-4.png' }]),
        },
      },
    }),
  ];
}
