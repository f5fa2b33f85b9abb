import { firstStop } from '@/core/checks/checks';
import { changeChecks, type DayPlanRow, hasTurned, lateChecks, turned } from './dayPlan';

const row = { stt: 0, shopId: 1, isWorking: 1, notes: null, noteLate: null, supConfirm: null } as DayPlanRow;
const reason = 'đi khám rồi';

test.each<[string, typeof changeChecks, Partial<DayPlanRow>, RegExp | undefined]>([
  ['change', changeChecks, { supConfirm: 0 }, /^Dữ liệu đã khóa/],
  ['change', changeChecks, {}, /^Vui lòng chọn ca chuyển/],
  ['change', changeChecks, { shiftChange: 'C' }, /^Vui lòng nhập lí do chuyển ca$/],
  ['change', changeChecks, { shiftChange: 'C', notes: undefined }, /^Vui lòng nhập lí do chuyển ca$/],
  ['change', changeChecks, { shiftChange: 'C', notes: '' }, /^Lí do chuyển ca quá ngắn/],
  ['change', changeChecks, { shiftChange: 'C', notes: reason }, undefined],
  ['late', lateChecks, { supConfirmLate: 1 }, /^Dữ liệu đã khóa/],
  ['late', lateChecks, { supConfirmLate: -1, timeLate: 0 }, /^Vui lòng chọn thời gian/],
  ['late', lateChecks, { timeLate: 5, noteLate: 'kẹt xe ạ ' }, /^Lí do đi trễ, về sớm quá ngắn/],
  ['late', lateChecks, { timeLate: 5, noteLate: reason }, undefined],
])('a request (%s) %#', async (_, checks, values, text) => {
  const stop = await firstStop(checks, { ...row, ...values });
  if (text) expect(stop?.text).toMatch(text);
  else expect(stop).toBeUndefined();
});

test('a switch turns all rows of its store, each from its own state', () => {
  const saved = [row, { ...row, stt: 1, isWorking: 0 }, { ...row, stt: 2, shopId: 2 }];
  const rows = turned(saved, 1);
  expect(rows.map(({ isWorking }) => isWorking)).toEqual([0, 1, 1]);
  expect([hasTurned({ rows, saved }), hasTurned({ rows: turned(rows, 1), saved })]).toEqual([true, false]);
});
