import type { BusinessTripRow } from '@/storage/trips/trips';
import type { Trip } from '../model/trip';
import { linesOf, type TellCost } from '../parts/costLines';
import {
  type SummaryEdition,
  standard as standardSummary,
  throughProvinces,
  wendal as wendalSummary,
} from '../summary/editions';
import { bellun, type CardEdition, jorvek, lumora, myrro, nolwen, standard, tovrin, wendal } from './editions';
import { reasonWanted } from './reason';

const told = <Row>(costs: readonly TellCost<Row>[], trip: Row) =>
  linesOf(costs, trip)
    .map(({ title, amount }) => `${title} ${amount}`.replaceAll('\u00a0', ' ').replace(' VNĐ', ''))
    .join(', ');

// All amounts are different, and some are texts.
const row = {
  days: 3,
  supportKM: 1,
  supportCar: '2',
  supportVehicalOther: 3,
  supportNight: 4,
  supportLunch: '5000',
  supportDinner: 6,
  supportOther: -7,
} as BusinessTripRow;

test.each<[string, CardEdition, string, string]>([
  [
    'standard',
    standard,
    'Ngày di chuyển 3 Ngày - Thành tiền 750,000, Chi phí di chuyển 1, Chi phí di chuyển khác 3, Nghỉ qua đêm 4, Ăn trưa 5,000, Ăn tối 6',
    '',
  ],
  [
    'nolwen',
    nolwen,
    'Chi phí di chuyển 1, Chi phí di chuyển khác 3, Chi phí khách sạn 4, Ăn uống 5,000',
    'Chi phí di chuyển 0, Chi phí di chuyển khác 0, Chi phí khách sạn 0, Ăn uống 0',
  ],
  [
    'tovrin',
    tovrin,
    'Ngày di chuyển 3 Ngày - Thành tiền 750,000, Chi phí di chuyển 1, Nghỉ qua đêm 4, Ăn uống 5,000, Chi phí di chuyển 2, Chi phí di chuyển khác 3, Ăn tối 6, Chi phí khác 0',
    'Nghỉ qua đêm 0, Ăn uống 0, Chi phí di chuyển 0, Chi phí khác 0',
  ],
  [
    'myrro',
    myrro,
    'Ngày di chuyển 3 Ngày - Thành tiền 750,000, Nghỉ qua đêm 4, Ăn trưa 5,000, Ăn tối 6, Chi phí di chuyển 1, Chi phí di chuyển khác 3, Chi phí thuê xe 2',
    '',
  ],
  [
    'lumora',
    lumora,
    'Chi phí di chuyển 1, Chi phí khách sạn 4, Ăn có chứng từ 5,000, Chi phí di chuyển 2, Chi phí di chuyển khác 3, Ăn không chứng từ 6',
    'Chi phí khách sạn 0, Ăn có chứng từ 0, Chi phí di chuyển 0',
  ],
  [
    'wendal',
    wendal,
    'Chi phí di chuyển 3, Chi phí di chuyển theo KM 1, Chi phí ăn uống 5,000, Chi phí khách sạn 4',
    'Chi phí ăn uống 0, Chi phí khách sạn 0',
  ],
])('the card of %s shows the costs of a trip, and some even if they are 0', (_, { costs }, all, none) => {
  expect(told(costs, row)).toBe(all);
  expect(told(costs, {} as BusinessTripRow)).toBe(none);
});

test.each<[string, Partial<BusinessTripRow>, string]>([
  ['as the server tells it', { ...row, totalSupport: 9_000 }, '2'],
  ['as the total has it', { ...row, supportCar: 0, totalSupport: '705014' }, '700,000'],
  ['where it is told by the kilometre', { supportKM: 900, supportCar: null, totalSupport: 900 }, '0'],
])('the card of a trip with points shows the transport costs %s', (_, trip, amount) => {
  const line = linesOf(bellun.costs, trip as BusinessTripRow).find(({ icon }) => icon === 'car');
  expect(line?.amount.replace(/\D+$/, '')).toBe(amount);
});

test.each<[string, SummaryEdition, Trip, string]>([
  ['standard', standardSummary, { kmValue: 120, supportKM: 144_000 }, 'Di chuyển 120km - 144,000'],
  ['standard', standardSummary, { kmValue: 0, supportKM: 0 }, 'Di chuyển 0'],
  ['wendal', wendalSummary, { kmValue: '15300', supportKM: 22_950 }, 'Di chuyển 15.30km - 22,950'],
  ['wendal', wendalSummary, { supportKM: 0 }, 'Di chuyển KM 0'],
  ['supervisors', throughProvinces, { kmValue: null, daysMove: 3 }, 'Ngày di chuyển 3 / 750,000'],
  ['supervisors', throughProvinces, { daysMove: null }, 'Ngày di chuyển 0 / 0'],
  ['supervisors', throughProvinces, { kmValue: 120, supportKM: 144_000 }, 'Di chuyển 120km - 144,000'],
])('the summary of %s shows the transport of %j as %s', (_, { costs }, trip, line) =>
  expect(told(costs, trip).split(', ')).toContain(line),
);

test.each<[string, CardEdition, Partial<BusinessTripRow>, boolean]>([
  ['standard', standard, { isNotePlan: 0 }, false],
  ['standard', standard, { isNotePlan: 1, confirmNote: 'ốm ' }, true],
  ['standard', standard, { isNotePlan: 1, confirmNote: '     ' }, false],
  ['standard', standard, { isNotePlan: 1, disableNote: 1 }, false],
  ['jorvek', jorvek, { isNotePlan: 1, disableNote: 1 }, true],
])('in %s a trip with %j needs a reason to be deleted: %s', (_, edition, trip, isWanted) => {
  const ends = { provinceFromVN: 'Huế', provinceToVN: 'Vinh', fromDate: 20270130, toDate: 20270202 };
  expect(reasonWanted({ ...ends, ...trip } as BusinessTripRow, edition)).toBe(
    isWanted ? 'Vui lòng nhập lí do hủy chuyến Huế - Vinh Từ 30/01/27 - Đến 02/02/27' : undefined,
  );
});
