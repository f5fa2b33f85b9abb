import { firstStop } from '@/core/checks/checks';
import { entryChecks, sendChecks } from './checks';
import { mapItemWorkingPlan, type PlanVisitRow } from './plan';
import { nolwen, ravenel } from './rates';
import { remainingIn, type SentRequest, type TripRequest, type TripRequestRow } from './request';

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-03-10T08:00') }));
afterEach(() => jest.useRealTimers());

const visits = [20270311, 20270312, 20270311].map((auditDate) => ({ auditDate }) as PlanVisitRow);

const request: TripRequest = {
  fromDate: '20270311',
  toDate: '20270312',
  status: '',
  fromAddress: '12 Lê Lợi, Huế',
  toAddress: '30 Bạch Đằng, Đà Nẵng',
  locationFrom: '16.46,107.59',
  locationTo: '16.07,108.22',
  provinceFromVN: 'Huế',
  provinceToVN: 'Huế',
  typeKm: 'Dưới 50km',
  km: {},
  workingplan: mapItemWorkingPlan(visits, { 20270311: 20, 20270312: 0 }),
};
const beyond = { provinceToVN: 'Đà Nẵng' };

test.each<[Partial<TripRequest>, typeof ravenel, string | undefined]>([
  [{}, nolwen, undefined],
  [{ fromAddress: '12 Lê Lợi' }, ravenel, 'fromAddress'],
  [{ toAddress: undefined }, ravenel, 'toAddress'],
  [{ locationTo: undefined }, ravenel, 'toAddress'],
  [beyond, ravenel, undefined],
  [beyond, nolwen, 'supportKM'],
  [{ ...beyond, supportKM: 0 }, nolwen, 'typePeople'],
  [{ ...beyond, supportKM: 0, typePeople: '2 người' }, nolwen, undefined],
  [{ typeKm: 'Từ 100km' }, nolwen, 'typePeople'],
  [{ typeKm: 'Từ 100km' }, ravenel, undefined],
  [{ workingplan: [] }, ravenel, 'workingplan'],
  [{ workingplan: mapItemWorkingPlan(visits, { 20270311: 20 }) }, ravenel, 'km 20270312'],
])('the check of a request with %j finds what is missing', async (more, rates, field) =>
  expect((await firstStop(entryChecks, { request: { ...request, ...more }, rates }))?.at?.field).toBe(field),
);

test('the kilometres of a day come before its first store', () =>
  expect(mapItemWorkingPlan(visits, { 20270311: 20 })).toEqual([
    { auditDateKM: 20270311, numberKm: 20 },
    visits[0],
    { auditDateKM: 20270312, numberKm: undefined },
    visits[1],
    visits[2],
  ]));

test.each([
  [500_000, 20270310, 500_000, undefined],
  [500_001, 20270310, 500_000, 'Tổng trợ cấp không được lớn hơn số hạn mức hỗ trợ còn lại.'],
  [1, 20270310, 0, 'Tổng trợ cấp không được lớn hơn số hạn mức hỗ trợ còn lại.'],
  [500_001, 20270310, undefined, undefined],
  [0, 20270309, undefined, 'Không được tạo chuyến đi trong quá khứ.'],
])('a request for %d VND, for a trip on %d, with %s left', async (totalSupport, fromDate, remaining, text) => {
  const sent = { totalSupport, fromDate } as SentRequest;
  expect((await firstStop(sendChecks, { sent, remaining }))?.text).toBe(text);
});

test.each([
  [
    [
      ['A', 5],
      ['B', '7'],
      ['A', 9],
    ],
    7,
  ],
  [
    [
      ['A', 5],
      ['B', null],
    ],
    5,
  ],
  [[['A', 0]], 0],
  [[['A', null]], undefined],
  [[], undefined],
] as const)('the rows %j tell what is left: %s', (rows, left) =>
  expect(remainingIn(rows.map(([status, remaining]) => ({ status, remaining }) as TripRequestRow))).toBe(left),
);
