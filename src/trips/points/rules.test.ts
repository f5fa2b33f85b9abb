import type { BusinessTripRow } from '@/storage/trips/trips';
import type { Trip, TripPoint } from '../model/trip';
import { bellun, jorvek, kembly, type PointEdition, plx, type Quota } from './editions';
import { checkInputData, refusalOf, type Settings } from './rules';

beforeAll(() => jest.useFakeTimers({ now: new Date('2027-03-16T09:00:00') }));
afterAll(() => jest.useRealTimers());

const day = (fromDate: string, toDate = fromDate): Trip => ({ fromDate, toDate });
const others = [{ idTrip: 7, fromDate: 20270310, toDate: 20270312 }] as BusinessTripRow[];
const double = { isCheckDoubleDate: 1 };
const collides = 'Bạn đăng kí ngày đi công tác bị trùng!';
/** A trip that was sent, but no answer came. */
const lostAs = (trip: Trip): Trip => ({ ...trip, totalSupport: 900_000, unanswered: { trip, before: [] } });
const old = 'Bạn không được đăng kí tháng cũ';
const locked = 'Bạn không được đăng kí ngày đi công tác nhỏ hơn ngày 15 của tháng hiện tại!';

test.each<[string, PointEdition, Trip, Settings, 'new' | 'change', string | undefined]>([
  ['begins as another ends', jorvek, day('20270312', '20270314'), double, 'new', undefined],
  ['collides', jorvek, day('20270311', '20270313'), double, 'change', collides],
  ['is the other', jorvek, { ...day('20270311', '20270313'), idTrip: 7 }, double, 'change', undefined],
  ['has arrived as the other', jorvek, lostAs(day('20270310', '20270312')), double, 'new', undefined],
  ['was lost beside the other', jorvek, lostAs(day('20270311', '20270313')), double, 'new', collides],
  ['may collide in another edition', kembly, day('20270311', '20270313'), double, 'new', undefined],
  ['may collide', jorvek, day('20270311', '20270313'), {}, 'new', undefined],
  ['begins too early', kembly, day('20270315'), { dayLock: 15 }, 'new', locked],
  ['begins after the lock', kembly, day('20270316'), { dayLock: 15 }, 'new', undefined],
  ['comes before the lock', kembly, day('20270316'), { dayLock: 16 }, 'new', undefined],
  ['is of another year', kembly, day('20280310'), { dayLock: 15 }, 'new', undefined],
  ['was there before the lock', kembly, day('20270215'), { dayLock: 15 }, 'change', undefined],
  ['is old', jorvek, day('20270228'), { isAllowOldMonth: 1 }, 'new', old],
  ['may be old', bellun, day('20270228'), { isAllowOldMonth: 1 }, 'new', undefined],
  ['may not be old', bellun, day('20270228'), {}, 'new', old],
])('a trip that %s', (_, edition, trip, settings, how, refusal) => {
  const wish = { edition, trip, settings, others, quota: {}, tripConfig: '{}', isChange: how === 'change' };
  expect(refusalOf(wish)).toBe(refusal);
});

test.each<[Trip, object, string | undefined]>([
  [{ dayValue: 4 }, { maxDay: 3 }, 'Số ngày đi không được lớn hơn số ngày giới hạn: 4 / 3'],
  [{ dayValue: 3 }, { maxDay: 3 }, undefined],
  [{ dayValue: 4 }, { maxDay: 0 }, undefined],
  [
    { provinceCodeFrom: '79', provinceCodeTo: '79' },
    { isDuplicateProvince: 1 },
    'Nơi đi và nơi đến không được phép trùng nhau!',
  ],
  [{ provinceCodeFrom: null, provinceCodeTo: null }, { isDuplicateProvince: 1 }, undefined],
])('one edition limits trips: %j under %j', (trip, tripConfig, refusal) => {
  const wish = { trip: { ...day('20270320'), ...trip }, settings: {}, others, quota: {}, tripConfig, isChange: true };
  expect(refusalOf({ ...wish, edition: plx })).toBe(refusal);
  expect(refusalOf({ ...wish, edition: jorvek })).toBeUndefined();
});

const full: TripPoint = {
  id: 0,
  locationPoint: '1,2',
  numberDay: 1,
  arrivedDay: '20270320',
  eatDay: 2,
  nightRestValue: 300_000,
  distance: 12,
};
const complete: Trip = {
  ...day('20270320', '20270321'),
  dayValue: 2,
  nightValue: 1,
  addressFrom: '12 Lê Lợi',
  locationStart: '1,1',
  note: 'Khai trương',
  typeVehicle: 'DRIVING',
  typeAdvance: { code: 'INSIDEPROVINCE', itemName: 'Trong tỉnh' },
  provinceList: [full],
};
const quota: Quota = { listVehicle: [{ code: 'DRIVING', itemName: 'Ô tô' }] };
const way = 'của Thông tin chặng đường, ';

test.each<[PointEdition, Trip, Quota, string]>([
  [jorvek, {}, {}, ''],
  [plx, {}, {}, ''],
  [bellun, {}, {}, ''],
  [
    jorvek,
    { provinceList: [], addressFrom: null, note: '' },
    {},
    'Chưa nhập số điểm đến của chuyến, Địa chỉ điểm đi, Vui lòng nhập ghi chú ',
  ],
  [kembly, { provinceList: [], typeAdvance: null }, {}, 'Chưa nhập số điểm đến của chuyến, '],
  [
    jorvek,
    { provinceList: [full, { id: 1, distance: 1 }] },
    {},
    'Chưa nhập vị trí điểm đến thứ 2, Chưa nhập số đêm lưu trú điểm 2, Chưa nhập ngày đến điểm thứ 2, ' +
      `Chưa nhập số ngày ăn điểm 2, ${way}`,
  ],
  [jorvek, { provinceList: [{ ...full, nightRestValue: 0 }] }, {}, `Chưa nhập chi phí khách sạn điểm 1, ${way}`],
  [jorvek, { provinceList: [{ ...full, nightRestValue: 0, numberDay: 0 }] }, {}, ''],
  [
    jorvek,
    { provinceList: [{ ...full, numberDay: 2, eatDay: '3' }] },
    {},
    `Tổng đêm lưu trú lớn hơn số đêm đi công tác, Tổng ngày ăn lớn hơn số ngày đi công tác, ${way}`,
  ],
  [jorvek, { provinceList: [{ ...full, distance: 0 }] }, {}, `Chưa chọn xác nhận lưu các điểm đến, ${way}`],
  [jorvek, { provinceList: [{ ...full, distance: 0 }], typeVehicle: 'BUS' }, {}, ''],
  [jorvek, { provinceList: [{ ...full, distance: 0, distanceText: '1 m' }] }, {}, ''],
  [plx, { provinceList: [{ ...full, distance: 0, distanceText: '400 m' }] }, {}, ''],
  [
    plx,
    { provinceList: [{ ...full, distance: null, distanceText: '""' }] },
    {},
    `Chưa nhập số km di chuyển điểm 1, ${way}`,
  ],
  [
    kembly,
    { provinceList: [{ ...full, vehicalValue: null }] },
    { kmSup: 1_500 },
    `Chưa chọn xác nhận lưu các điểm đến, ${way}`,
  ],
  [kembly, { provinceList: [{ ...full, vehicalValue: 0 }] }, { kmSup: 1_500 }, ''],
  [kembly, { typeAdvance: {} }, { titleList: 'mức' }, `Chưa chọn loại tạm ứng, ${way}`],
  [plx, { typeAdvance: null }, { titleList: 'mức' }, `Chưa chọn mức, ${way}`],
  [plx, { provinceList: [{ ...full, distance: 0 }] }, {}, `Chưa nhập số km di chuyển điểm 1, ${way}`],
  [bellun, { provinceList: [{ id: 0, locationPoint: '1,2' }] }, {}, ''],
  [
    bellun,
    { provinceList: [{ id: 0, locationPoint: '1,2' }] },
    { isUseGoogleKm: 1 },
    `Chưa chọn xác nhận lưu các điểm đến, ${way}`,
  ],
  [
    bellun,
    { dayValue: 3, nightValue: 2 },
    {},
    'Tổng ngày ăn lớn hơn số ngày đi công tác, Tổng đêm lưu trú lớn hơn số đêm đi công tác, ',
  ],
])('the check of %j with %j names what is missing', (edition, changes, rules, text) => {
  const terms = { edition, quota: { ...quota, ...rules }, trip: { ...complete, ...changes } };
  expect(checkInputData(terms).text).toBe(text);
});
