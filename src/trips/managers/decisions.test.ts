import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { sendChecks } from './checks';
import {
  confirmationsOf,
  type Decisions,
  decided,
  isMarked,
  linesIn,
  type TripConfirmLine,
  type TripConfirmRow,
} from './rows';

jest.mock('@/core/overlay/dialogs');
jest.mocked(confirm).mockResolvedValue(true);

const lines = (...list: Partial<TripConfirmLine>[]) => JSON.stringify(list);
const row: TripConfirmRow = {
  employeeId: 7,
  employeeCode: 'QL7',
  employeeName: 'Nguyễn An',
  jsonPlan: lines({ ConfirmPlan: null, ConfirmNote: 'Từ kế toán' }, { ConfirmPlan: 1 }),
  jsonActual: lines({ ConfirmPlan: null }),
};

test.each<[Decisions, boolean, unknown[]]>([
  [{}, false, [null, 'Từ kế toán', null]],
  [{ jsonPlan: { ConfirmPlan: 0, ConfirmNote: 'Trùng lịch' } }, true, [0, 'Trùng lịch', null]],
  [{ jsonPlan: { ConfirmPlan: 0 } }, true, [0, 'Từ kế toán', null]],
  // A reason is sent only with a rejection.
  [{ jsonPlan: { ConfirmPlan: 1, ConfirmNote: 'Trùng lịch' } }, true, [1, 'Từ kế toán', null]],
  [{ jsonPlan: { ConfirmPlan: null, ConfirmNote: 'Trùng lịch' } }, false, [null, 'Từ kế toán', null]],
  [{ jsonPlan: { ConfirmPlan: 0 }, jsonActual: { ConfirmPlan: null } }, true, [0, 'Từ kế toán', null]],
  [{ jsonActual: { ConfirmPlan: 1 } }, true, [null, 'Từ kế toán', 1]],
])('with %j a row is sent: %s', (decisions, goes, told) => {
  const sent = decided(row, decisions);
  const [plan, hidden] = linesIn(sent, 'jsonPlan');
  expect(isMarked(decisions)).toBe(goes);
  expect([plan?.ConfirmPlan, plan?.ConfirmNote, linesIn(sent, 'jsonActual')[0]?.ConfirmPlan]).toEqual(told);
  expect(hidden).toEqual({ ConfirmPlan: 1 });
});

test.each<[string | null, string | undefined]>([
  [lines({ ConfirmPlan: 0, ConfirmNote: 'Trùn' }), 'jsonPlan'],
  [lines({ ConfirmPlan: 0, ConfirmNote: 'Tr ùn' }), undefined],
  ['[{"ConfirmPlan":0,"ConfirmNote":12}]', 'jsonPlan'],
  [lines({ ConfirmPlan: 1 }, { ConfirmPlan: '0' }), 'jsonPlan'],
  [lines({ ConfirmPlan: 1 }), undefined],
  ['null', undefined],
  [null, undefined],
  ['no list', undefined],
])('a rejection needs a reason: %s', async (jsonPlan, field) => {
  const stop = await firstStop(sendChecks, confirmationsOf([{ ...row, jsonPlan }]));
  expect(stop?.at?.field).toBe(field);
  if (stop) expect(stop.text).toMatch(/của nhân viên Nguyễn An \(Tối thiểu 5 kí tự\)$/);
});

test('a decision counts for one of two equal trips, also after the other has left the list', () => {
  const twice = [1, 2].map((idTrip) => ({ ...row, idTrip }));
  const [first, second] = confirmationsOf(twice).map(({ key }) => key);
  expect(first).not.toBe(second);
  expect(confirmationsOf(twice.slice(1))[0]?.key).toBe(second);
});
