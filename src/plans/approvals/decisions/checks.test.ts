import { faultsOf } from './checks';
import { handlerConfirm } from './kinds';
import { renewed } from './renewed';
import { type Request, type Requests, requestsIn, type SrConfirmShopEntry } from './rows';
import { ofPromoters, ofSalesStaff, type Way } from './ways';

const store = { shopId: 7, shopName: 'Sorami', isLockConfirm: 0, TypeList: 1, confirm: 0, supNote: null };

/** A request for another shift and a late arrival, without a decision. */
const asked = (values: Partial<Request>, shop?: Partial<SrConfirmShopEntry>) =>
  ({
    shopName: 'Vankora',
    employeeName: 'Hà',
    confirmStatus: 'Chờ duyệt',
    confirm: 0,
    supNote: null,
    isLockConfirm: 0,
    confirmLateStatus: 'Chờ duyệt',
    confirmLate: 0,
    supNoteLate: '',
    isLockConfirmLate: 0,
    confirmEarlierStatus: null,
    isLockConfirmEarlier: 0,
    shops: shop ? [{ ...store, ...shop }] : [],
    ...values,
  }) as Request;

const week: Way = { ...ofPromoters, reasonTo: (isRefused) => (isRefused ? 'không xác nhận' : 'xác nhận') };
const atShop = 'cửa hàng Vankora - Hà (Tối thiểu 5 kí tự)';
const atStore = 'cửa hàng Sorami - Hà (Tối thiểu 5 kí tự)';

test.each<[string, Way, Request, string | undefined]>([
  [
    'a refusal without its reason',
    ofPromoters,
    asked({ confirm: -1 }),
    `Vui lòng nhập lí do không xác nhận chuyển ca ${atShop}`,
  ],
  [
    'a refusal with blanks',
    ofPromoters,
    asked({ confirm: -1, supNote: '      ' }),
    `Vui lòng nhập lí do không xác nhận chuyển ca ${atShop}`,
  ],
  ['a refusal with five letters', ofPromoters, asked({ confirm: -1, supNote: 'thiếu' }), undefined],
  ['a note that came back as a number', ofPromoters, asked({ confirm: -1, supNote: 12345 as never }), undefined],
  [
    'an approval with a word',
    ofPromoters,
    asked({ confirm: 1, supNote: 'ừ' }),
    `Vui lòng nhập lí do không xác nhận chuyển ca ${atShop}`,
  ],
  [
    'an approval with a word, where the message names the decision',
    week,
    asked({ confirm: 1, supNote: 'ừ' }),
    `Vui lòng nhập lí do xác nhận chuyển ca ${atShop}`,
  ],
  [
    'two refusals without a reason: the last one is reported',
    ofPromoters,
    asked({ confirm: -1, confirmLate: -1 }),
    `Vui lòng nhập ghi chú lí do không xác nhận đi trễ ${atShop}`,
  ],
  ['a short note that is locked', ofPromoters, asked({ confirm: -1, supNote: 'ừ', isLockConfirm: 1 }), undefined],
  ['a short note on something that is not requested', ofPromoters, asked({ supNoteEarlier: 'ừ' }), undefined],
  ['a late arrival that is only read', ofSalesStaff, asked({ confirmLate: -1 }), undefined],
  [
    'a refused store',
    ofSalesStaff,
    asked({}, { confirm: -1, confirmPlanNote: 'bốn' }),
    `Vui lòng nhập lí do không đồng ý ${atStore}`,
  ],
  [
    'a refused store with a note from earlier',
    ofSalesStaff,
    asked({}, { confirm: -1, supNote: 'Thiếu người' }),
    undefined,
  ],
  [
    'an added store without a decision',
    ofSalesStaff,
    asked({}, { lastStatus: 'ADD' }),
    `Vui lòng nhập lí do thêm cửa hàng ${atStore}`,
  ],
  [
    'the day among its stores, which has no note',
    ofSalesStaff,
    asked({}, { lastStatus: 'ADD', shopId: 101, employeeId: 101 }),
    undefined,
  ],
  [
    'an added store where it needs no note',
    { ...ofSalesStaff, asksNoteOfAdded: false },
    asked({}, { lastStatus: 'ADD' }),
    undefined,
  ],
])('%s', (_, way, row, text) => {
  expect(faultsOf(row, way).at(-1)?.text).toBe(text);
});

test('pressing a decision again takes it back, and pressing the other one replaces it', () => {
  expect([handlerConfirm(0, 1), handlerConfirm(1, 1), handlerConfirm(1, -1), handlerConfirm('-1', -1)]).toEqual([
    1, 0, -1, 0,
  ]);
});

test.each([
  [{}, false],
  [{ confirm: -1 }, true],
  [{ confirmLate: 1 }, true],
])('a request of a promoter with %j has something to send: %s', (values, isDecided) => {
  expect(ofPromoters.isDecided(asked(values))).toBe(isDecided);
});

const listOf = (...rows: Partial<Request>[]) =>
  ({
    rows: rows.map((row, index) => ({ ...asked(row), place: index })),
    marks: [],
    employees: [],
    years: [],
  }) satisfies Requests;

test('a note that was not sent is kept in the new list, unless its request is closed', () => {
  const noted = { supNote: 'Hỏi lại', isChanged: true };
  const known = listOf({ id: 1, confirm: 1 }, { id: 2, ...noted }, { id: 3, ...noted });
  const fresh = listOf({ id: 3, isLockConfirm: 1 }, { id: 2, shiftChange: 'AL' }, { id: 1 });
  const [closed, open, sent] = fresh.rows;
  expect(renewed(known, fresh).rows).toEqual([closed, { ...open, ...noted }, sent]);
});

test('after a lost send a decision is kept for a request that still waits, not for one that was decided or changed', () => {
  const decided = { confirmLate: 1, isChanged: true };
  const noted = { supNote: 'Hỏi lại' };
  const withStore = (shop: object) => ({ id: 5, shops: [{ ...store, ...shop }] as SrConfirmShopEntry[] });
  const known = listOf(
    ...[1, 2, 3].map((id) => ({ id, ...decided })),
    { id: 4, ...noted, isChanged: true },
    { ...withStore({ confirm: 1, notes: 'Khai trương' }), isChanged: true },
  );
  const arrived = { confirmLate: 1, confirmLateStatus: 'Đã duyệt', isLockConfirmLate: 1 };
  const others = [{ id: 3, timeLate: '60 phút' }, withStore({ notes: 'Đổi ca' })];
  const fresh = listOf(...others, { id: 2, ...arrived }, { id: 1 }, { id: 4, ...noted });
  const [late, visit, closed, waiting, written] = fresh.rows;
  expect(renewed(known, fresh).rows).toEqual([late, visit, closed, { ...waiting, ...decided }, written]);
});

test('the requests of an employee from two years are listed together', () => {
  const table1 = [1, 2, 1].map((employeeId, id) => asked({ employeeId, id }));
  expect(requestsIn({ table1, table: [], table2: [], years: [] }).rows.map(({ id, place }) => [id, place])).toEqual([
    [0, 0],
    [2, 1],
    [1, 2],
  ]);
});
