/*
 * Lets leaders see and decide the requests of promoters and sales staff, and shows the history of
 * decisions and the weekly plans. The handlers check first that the user leads others, before they
 * read or change plans. Decisions are written back into the same plans that the lists are read
 * from, so a later request shows them. In the history, 1 marks an approved request and -1 a
 * refused one. Several replies hold nested lists as JSON strings.
 */
import type {
  HistoryConfirmEmployee,
  HistoryConfirmRow,
  HistoryConfirmTab,
} from '../../../src/plans/approvals/history/rows.ts';
import type { ManagerPlanDay, ManagerPlanEmployee, ManagerPlanGroup } from '../../../src/plans/approvals/week/rows.ts';
import type { PgConfirmItem, SrConfirmItem, SrConfirmShopItem } from '../../../src/storage/plans/shiftPlans.ts';
import { dayText } from '../../clock.ts';
import { pgRequests, pgRow, srDays, srRow } from '../../data/approvals.ts';
import { leads } from '../../data/people.ts';
import { keepPgPlan, type PgPlan, pgPlansOf, promoters, shiftOf } from '../../data/shiftPlans.ts';
import { plainPlan, putSrPlan, srPlans } from '../../data/storePlans.ts';
import { type Call, found, get, post, Refusal, reply } from '../../request.ts';
import { decideDays } from './schedule.ts';

/** Refuses users who don't lead others. */
function mustLead({ employee }: Pick<Call, 'employee'>) {
  // A user without a group type is passed as an empty string. Throwing ends the handler that
  // called this.
  if (!leads(employee.groupType ?? '')) throw new Refusal(403, 'Bạn không có quyền duyệt lịch làm việc');
}

interface Listed {
  employeeName: string | null;
  auditDate: string | null;
}

/** Returns the requests with lists of their days and their employees. */
const listed = (rows: Listed[]) => ({
  table1: rows,
  table: [...new Set(rows.map(({ auditDate }) => auditDate))].map((planDate) => ({ planDate, colorPlan: 'warning' })),
  table2: [...new Set(rows.map(({ employeeName }) => employeeName))].map((employeeName) => ({ employeeName })),
});

const ofPromoters = post('workingplan/confirmpg', 'once', (call) => {
  mustLead(call);
  return listed(pgRequests(call).map((plan) => pgRow(call, plan)));
});

const ofSalesStaff = post('workingplan/confirmsr', 'once', (call) => {
  mustLead(call);
  return listed(srDays(call).map((day) => srRow(call, day)));
});

/**
 * One item can decide three things of a plan: the change of shift, coming late and leaving early.
 * A decision of 0 keeps the earlier one, so { Confirm: 1, ConfirmLate: 0 } touches only the shift.
 * The notes are taken over in any case.
 */
const decidePg = post<PgConfirmItem[]>('workingplan/pg/supconfirm', 'twice', (call) => {
  mustLead(call);
  const plans = pgRequests(call);
  for (const item of call.body) {
    const plan = plans.find(({ planId }) => planId === item.PlanId);
    // An unknown plan ends the request here, while the items before it are already kept.
    if (!plan) return reply(404, 'Không tìm thấy yêu cầu');
    keepPgPlan(call.state, {
      ...plan,
      confirmShift: item.Confirm || plan.confirmShift,
      confirmLate: item.ConfirmLate || plan.confirmLate,
      confirmEarlier: item.ConfirmEarlier || plan.confirmEarlier,
      supNote: item.SupNote,
      supNoteLate: item.SupNoteLate,
      supNoteEarlier: item.SupNoteEarlier,
    });
  }
  return reply(200, `Đã ghi nhận ${call.body.length} yêu cầu`);
});

const decideSr = post<SrConfirmItem[]>('workingplan/sr/supconfirm', 'twice', (call) => {
  mustLead(call);
  // Decisions on the weekly schedule are sent to the same address.
  if (call.body.some((item) => 'WeekByYear' in item)) return decideDays(call as Call<never>);
  const { body, state } = call;
  // Saves the decision on one store of a day, starting from the known plan or from a plain one.
  // The plans are read again on every call, so changes by earlier items are included.
  const put = (employeeId: number, day: string, shopId: number, confirm: number, status: number, supNote: string) => {
    const known = srPlans(state).find(
      (plan) => plan.employeeId === employeeId && plan.day === day && plan.shopId === shopId,
    );
    // The status is written in any case. A confirm of 0 spreads nothing, so the earlier decision
    // and its note stay.
    putSrPlan(state, {
      ...(known ?? plainPlan(employeeId, day, shopId, 1)),
      status,
      ...(confirm && { confirm, supNote }),
    });
  };
  for (const { EmployeeId, PlanDate, Confirm, SupNote, ShopList } of body) {
    const [employeeId, day] = [Number(EmployeeId), dayText(Number(PlanDate))];
    // The request for the day itself, such as leave, is kept like a store's plan with the
    // employee's ID in place of the store's.
    if (Confirm) put(employeeId, day, employeeId, Number(Confirm), 1, SupNote ?? '');
    // The stores of the day arrive as a JSON string inside the item.
    for (const shop of JSON.parse(ShopList) as SrConfirmShopItem[]) {
      put(employeeId, day, Number(shop.ShopId), Number(shop.Confirm), Number(shop.Status), shop.SupNoteShop);
    }
  }
  return reply(200, `Đã ghi nhận ${body.length} yêu cầu`);
});

/**
 * A request for another shift counts as leave if that shift belongs to the group "OFF". This
 * separates SHIFT from OFF below, as both are decided in confirmShift. For the wrong kind the
 * result is false, which equals neither 1 nor -1, so the plan appears in neither tab.
 */
const isLeave = ({ shiftChange }: PgPlan) => shiftOf(shiftChange)?.ShiftGroup === 'OFF';
/** Returns the decision on a plan's request, by the kind of the request. */
const decisions: Record<string, (plan: PgPlan) => unknown> = {
  SHIFT: (plan) => !isLeave(plan) && plan.confirmShift,
  OFF: (plan) => isLeave(plan) && plan.confirmShift,
  LATE: ({ confirmLate }) => confirmLate,
  EARLIER: ({ confirmEarlier }) => confirmEarlier,
};

const historyRow = (plan: PgPlan, address: string | null): HistoryConfirmRow => ({
  EmployeeId: plan.employeeId,
  EmployeeName: plan.fullName ?? null,
  AuditDate: plan.auditDate,
  ShopName: plan.shopName,
  Address: address,
  ShiftName: plan.shiftTypeName,
  LastChangeName: plan.shiftChangeName,
  NoteShift: plan.notes,
  ConfirmNote: plan.supNote ?? null,
  TimeLate: plan.timeLate ? `${plan.timeLate} phút` : null,
  NoteLate: plan.noteLate,
  ConfirmNoteLate: plan.supNoteLate ?? null,
  TimeEarlier: plan.timeEarlier ? `${plan.timeEarlier} phút` : null,
  NoteEarlier: plan.noteEarlier,
  ConfirmNoteEarlier: plan.supNoteEarlier ?? null,
});

const history = get('history/confirmplan', (call) => {
  mustLead(call);
  const { header, world } = call;
  // Year and month become one number, such as 202405. A date like 20240517 divided by 100 and
  // rounded down gives the same number.
  const month = Number(header('Year')) * 100 + Number(header('Month'));
  // An unknown type gives 0 for each plan, so both tabs stay empty.
  const decisionOf = decisions[header('TypeConfirm')] ?? (() => 0);
  const ofMonth = pgRequests(call).filter(({ auditDate }) => Math.floor(auditDate / 100) === month);
  // Without the header "ChildEmployee" the plans of all employees stay. This narrows only the
  // tabs; the counts per employee below still use the whole month.
  const own = ofMonth.filter(
    ({ employeeId }) => !header('ChildEmployee') || String(employeeId) === header('ChildEmployee'),
  );
  const addressOf = (id: unknown) => world.stores.find(({ shopId }) => shopId === id)?.address ?? null;
  const tab = (tabName: string, decision: number): HistoryConfirmTab => {
    const plans = own.filter((plan) => decisionOf(plan) === decision);
    return { tabName, tabData: JSON.stringify(plans.map((plan) => historyRow(plan, addressOf(plan.shopId)))) };
  };
  const employees: HistoryConfirmEmployee[] = promoters.map(({ id, name }) => ({
    employeeId: id,
    employeeName: name,
    typeName: 'PG',
    isData: ofMonth.filter((plan) => plan.employeeId === id && [1, -1].includes(Number(decisionOf(plan)))).length,
  }));
  return found({ table: [tab('Đã duyệt', 1), tab('Đã từ chối', -1)], table1: employees, table2: [] });
});

/**
 * The date "2024-05-17" is shown as "17/05". A change of shift that is still waiting (3) comes
 * before the group of the shift; after that, 2 is work, 1 is a day off and 0 is neither.
 */
const planDay = (plan: PgPlan): ManagerPlanDay => ({
  DayView: `${plan.workDate.slice(8)}/${plan.workDate.slice(5, 7)}`,
  IsWorking: plan.confirmShift === 3 ? 3 : plan.shiftGroup === 'ON' ? 2 : plan.shiftGroup === 'OFF' ? 1 : 0,
  TypeOff: plan.shiftGroup === 'OFF' ? plan.shiftType : null,
});

const weekPlans = get('workingplan/managerplan', (call) => {
  mustLead(call);
  // Cuts off the time. The rest is YYYY-MM-DD, where the order of the strings is the order of the
  // days, so they can be compared as text.
  const [first, last] = [call.header('FromDate').slice(0, 10), call.header('ToDate').slice(0, 10)];
  const people = promoters.map(({ id, name }): ManagerPlanEmployee => {
    const plans = pgPlansOf(call, id).filter(({ workDate }) => workDate >= first && workDate <= last);
    // A day with several stores is shown once, with the first one.
    const days = plans.filter(({ workDate }, index) => workDate !== plans[index - 1]?.workDate);
    return { EmployeeName: name, DataWeek: JSON.stringify(days.map(planDay)) };
  });
  const table: ManagerPlanGroup[] = [
    { titleName: 'Nhân viên bán hàng', countItem: people.length, dataDetail: JSON.stringify(people) },
    { titleName: 'Nhân viên thời vụ', countItem: 0 },
  ];
  return found({ table, table1: [] });
});

export const approvalsRequests = [ofPromoters, ofSalesStaff, decidePg, decideSr, history, weekPlans];
