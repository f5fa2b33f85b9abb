/*
 * Checks the rules of the first step against the real `editions`, so a change to an edition's data
 * can fail a row here. The three tables follow the three functions: what a trip lacks, why it is
 * refused, and whether it can replace another. Their trips are variations of `full` and `inOne`,
 * each changing the entries that the row is about.
 */
import type { BusinessTripRow } from '@/storage/trips/trips';
import type { Trip } from '../model/trip';
import { editions } from './editions';
import { checkInputData, mayReplace, refusalOf } from './rules';

type Edition = keyof typeof editions;

/**
 * A distance of 0 and a note of one space count as entries: wendal asks for both and finds nothing
 * missing in this trip. The 3 days and 2 nights are the bounds for the sums of the stays below.
 */
const full: Trip = {
  provinceFrom: 'Hồ Chí Minh',
  provinceTo: 'Đồng Nai',
  addressFrom: '12 Lê Lợi',
  locationStart: '10.77,106.70',
  addressTo: '30 Đồng Khởi',
  locationEnd: '10.95,106.82',
  kmValue: 0,
  note: ' ',
  dayValue: 3,
  nightValue: 2,
};
/** A trip through provinces with these nights and days with meals. */
const through = (...stays: [nights: number | '', meals: number | ''][]): Trip => ({
  ...full,
  provinceList: stays.map(([numberDay, eatDay], index) => ({ itemName: `Tỉnh ${index + 1}`, numberDay, eatDay })),
});
/**
 * Fits `full` exactly, with 2 of 2 nights and 3 of 3 days with meals. A row below shortens the
 * trip to 1 day and 0 nights, so that both sums exceed it.
 */
const place = through([2, 3]);
const tooManyNights = 'Tổng đêm lưu trú lớn hơn số đêm đi công tác, ';
const tooManyMeals = 'Tổng ngày ăn lớn hơn số ngày đi công tác, ';

// The last column is the first fault in the order of the message, not of the page: glnSUP shows
// `addressFrom` first but reports `provinceList`. Zero nights count as entered, while '' and -1
// count as missing. Days with meals matter for tovrin alone, where [2, 2] and [1, 2] sum to 3
// nights of 2 and 4 days of 3.
test.each<[Edition, Trip, string, string | undefined]>([
  ['default', {}, 'Tỉnh đi, Tỉnh đến, Địa chỉ điểm đi, Địa chỉ điểm đến ', 'provinceFrom'],
  ['default', { ...full, locationStart: null, note: null }, 'Địa chỉ điểm đi, ', 'addressFrom'],
  ['default', full, '', undefined],
  ['lumora', { ...full, note: '' }, '', undefined],
  ['halbrin', { ...full, addressTo: '', note: '' }, 'Địa chỉ điểm đến Vui lòng nhập ghi chú ', 'addressTo'],
  ['glnSR', {}, 'Tỉnh đi, Tỉnh đến, Vui lòng nhập ghi chú ', 'provinceFrom'],
  ['glnSR', { ...full, addressFrom: null, locationEnd: null }, '', undefined],
  ['myrro', { ...full, addressFrom: null, provinceTo: null }, 'Tỉnh đến, ', 'provinceTo'],
  ['glnSUP', {}, 'Danh sách tỉnh đi, Địa chỉ điểm đi, Địa chỉ điểm đến, Vui lòng nhập ghi chú ', 'provinceList'],
  ['glnSUP', through([0, ''], ['', '']), 'Chưa nhập lưu trú Tỉnh 2, ', 'provinceList'],
  ['glnSUP', through([-1, '']), 'Chưa nhập lưu trú Tỉnh 1, ', 'provinceList'],
  ['glnSUP', through([2, ''], [1, '']), '', undefined],
  ['tovrin', through(['', '']), 'Chưa nhập lưu trú Tỉnh 1, Chưa nhập ngày ăn Tỉnh 1, ', 'provinceList'],
  ['tovrin', through([1, 2], [1, 1]), '', undefined],
  ['tovrin', through([2, 2], [1, 2]), tooManyNights + tooManyMeals, 'provinceList'],
  ['tovrin', { ...place, dayValue: 1, nightValue: 0 }, tooManyNights + tooManyMeals, 'provinceList'],
  [
    'wendal',
    {},
    'Tỉnh đi, Tỉnh đến, Vị trí điểm đi, Vị trí điểm đến Tính quãng đường di chuyểnVui lòng nhập ghi chú ',
    'provinceFrom',
  ],
  ['wendal', { ...full, kmValue: null }, 'Tính quãng đường di chuyển', 'way'],
  ['wendal', full, '', undefined],
])('%s tells what a trip lacks (%#)', (edition, trip, text, field) =>
  expect(checkInputData(trip, editions[edition])).toEqual({ text, field }),
);

const old = 'Bạn không được đăng kí tháng cũ';
const tooLong = 'Số ngày đi không được lớn hơn số ngày giới hạn: 6 / 5';
const sameProvince = 'Nơi đi và nơi đến không được phép trùng nhau!';
/**
 * Five days are just within the limit of 5, and both codes are equal, so a row needs to change one
 * entry at most to reach one particular refusal.
 */
const inOne: Trip = { fromDate: 20270301, dayValue: 5, provinceCodeFrom: '79', provinceCodeTo: '79' };

test.each<[Edition, Trip, 'new' | 'changed', string | undefined]>([
  ['default', { ...inOne, fromDate: '20270228' }, 'new', old],
  ['default', { ...inOne, fromDate: 20270228 }, 'changed', undefined],
  ['default', { ...inOne, dayValue: 6 }, 'new', undefined],
  ['glnSR', { ...inOne, dayValue: 6 }, 'changed', tooLong],
  ['glnSR', inOne, 'new', undefined],
  ['myrro', { ...inOne, dayValue: 6 }, 'new', tooLong],
  ['myrro', inOne, 'new', sameProvince],
  ['myrro', { ...inOne, provinceCodeTo: null }, 'new', undefined],
  ['lumora', { ...inOne, provinceCodeFrom: '01', provinceCodeTo: '1' }, 'changed', sameProvince],
  ['wendal', inOne, 'new', undefined],
])('%s refuses some trips, whatever else they lack (%#)', (edition, trip, how, refusal) => {
  // A time without an offset is read as local time, so the current month is March 2027 in every
  // time zone. That makes 28 February an old month for a new trip; a changed trip skips this
  // check.
  jest.useFakeTimers({ now: new Date('2027-03-31T09:00') });
  const tripConfig = '{"maxDay":"5","isDuplicateProvince":1}';
  expect(refusalOf({ trip, edition: editions[edition], isChange: how === 'changed', tripConfig })).toBe(refusal);
  jest.useRealTimers();
});

// With `replaces: 'any'` the first row must have a positive id, so [0] and [] fail. With 'new' the
// server's switch is enough, even for an empty list.
test.each<[Edition, unknown, number[], boolean]>([
  ['glnSR', 1, [7], true],
  ['glnSR', 1, [0], false],
  ['glnSR', 1, [], false],
  ['glnSR', 0, [7], false],
  ['myrro', '1', [], true],
  ['halbrin', 1, [7], false],
])('%s with the rule %p and trips %j lets one replace another: %s', (edition, isUseReplaceTrip, ids, may) => {
  const trips = ids.map((idTrip) => ({ idTrip }) as BusinessTripRow);
  expect(mayReplace(editions[edition], JSON.stringify({ isUseReplaceTrip }), trips)).toBe(may);
});
