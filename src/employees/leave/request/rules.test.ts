import { firstStop } from '@/core/checks/checks';
import { getProfileEmployee } from '@/storage/employee/Employee';
import { type LeaveKind, type LeaveParams, maternityLeave, resignation, rulesIn } from './kinds';
import { emptyEntry, entryOf, type LeaveEntry, lastReturn, leaveChecks, returnFault } from './rules';

jest.mock('@/storage/employee/Employee', () => ({ Employee: {}, getProfileEmployee: jest.fn() }));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 9) });
  jest.mocked(getProfileEmployee).mockResolvedValue({ workingStatusId: 2 });
});
afterEach(() => jest.useRealTimers());

const why = { reasonId: 1, notes: '     ' };
const soon = { ...why, fromDate: '2027-03-11' };

async function fault(kind: LeaveKind, params: LeaveParams, entry: Partial<LeaveEntry>, letters = 1) {
  const rules = rulesIn(params);
  const facts = { kind, rules, entry: { ...emptyEntry(rules), ...entry }, letters, employeeId: 1 };
  return (await firstStop(leaveChecks, facts))?.text;
}

const past = { selectPastDate: 1 };
const tooEarly = 'Ngày nghỉ phải lớn hơn ngày hiện tại';
const after = (days: number) => `Ngày nghỉ phải sau ${days} ngày so với ngày hiện tại!`;

test.each<[string, LeaveParams, Partial<LeaveEntry>, string | undefined]>([
  ['no reason', {}, {}, 'Bạn chưa chọn lí do nghỉ việc!!!'],
  ['no details', {}, { reasonId: 1 }, 'Bạn chưa nhập lí do chi tiết!!!'],
  ['few details', {}, { reasonId: 1, notes: 'abcd' }, 'Bạn nhập lí do chi tiết quá ngắn, tối thiểu 5 kí tự!!!'],
  ['today', {}, why, tooEarly],
  ['tomorrow', {}, soon, undefined],
  ['today, when the past is allowed', past, why, undefined],
  ['the past, with some days of notice', { ...past, minDateResign: 5 }, why, after(5)],
  ['the last day of the notice', { minDateResign: '3' }, { ...why, fromDate: '2027-03-13' }, after(3)],
  ['the day after it', { minDateResign: '3' }, { ...why, fromDate: '2027-03-14' }, undefined],
])('resignation with %s', async (_, params, entry, text) => expect(await fault(resignation, params, entry)).toBe(text));

const noLetter = 'Bạn chưa chụp hình/chọn file PDF đơn xin nghỉ việc!!!';
const file = { filePath: 'uploaded/a.pdf', name: 'a.pdf', uri: '' };

test.each<[string, LeaveParams, number, Partial<LeaveEntry>, string | undefined]>([
  ['of an employee', {}, 2, soon, noLetter],
  ['of one on trial', {}, 1, soon, undefined],
  ['where none is needed', { isCheckFile: 0 }, 2, soon, undefined],
  ['but a PDF', {}, 2, { ...soon, file }, undefined],
])('a request without photos %s', async (_, params, workingStatusId, entry, text) => {
  jest.mocked(getProfileEmployee).mockResolvedValue({ workingStatusId });
  expect(await fault(resignation, params, entry, 0)).toBe(text);
});

test("a request is stopped if the working status can't be loaded, and the user is told why", async () => {
  jest.mocked(getProfileEmployee).mockRejectedValue(new Error('offline'));
  expect(await fault(resignation, {}, soon)).toBe('offline');
});

test.each<[Partial<LeaveEntry>, string | undefined]>([
  [{ reasonId: undefined }, 'Bạn chưa chọn lí do xin nghỉ!!!'],
  [{}, 'Bạn chưa chọn ngày đi làm lại!'],
  [{ fromDate: '2027-04-01', toDate: '2027-04-01' }, 'Bạn ngày đi làm lại phải lớn hơn ngày nghỉ!'],
  [{ toDate: '2027-09-11' }, 'Ngày đi làm lại phải nằm trong vòng 6 tháng kể từ ngày nghỉ!'],
  [{ toDate: '2027-09-10' }, undefined],
])('maternity leave with %j', async (entry, text) =>
  expect(await fault(maternityLeave, past, { ...why, ...entry })).toBe(text),
);

test('the return has a limit, which may be the end of a shorter month', () => {
  expect(lastReturn('2027-08-31', rulesIn({}))).toBe('2028-02-29');
  expect(returnFault('2027-05-11', '2027-03-10', rulesIn({ maxMonthMaternity: 2 }))).toMatch(/vòng 2 tháng/);
});

test('a reason may be chosen in advance', () =>
  expect(emptyEntry(rulesIn({ reasonMaternityDefault: '[{"id":4},{"id":5}]' })).reasonId).toBe(4));

test.each([20270310, '20270310', '2027-03-10T00:00:00'])('a request from %s shows its days', (fromDate) =>
  expect(entryOf({ fromDate, resignFile: '{}' } as Parameters<typeof entryOf>[0])).toMatchObject({
    fromDate: '2027-03-10',
    toDate: '2027-03-10',
    file: null,
  }),
);
