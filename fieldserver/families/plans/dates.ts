/*
 * Shows a salesperson's plan for one day and takes requests to change it. The day's leave and the
 * stores are kept as the same kind of plan; for the leave, the employee's own ID takes the place
 * of the store's. Reading combines stored plans with plain defaults, so a day nobody has changed
 * needs no record. A change request starts from the same defaults, and leaves the request waiting
 * as 3 until a leader decides it.
 */
import type { SrPlanMark, SrPlanRow } from '../../../src/plans/dates/rows.ts';
import type { SrPlanActionItem } from '../../../src/storage/plans/shiftPlans.ts';
import { dayNumber, dayText, shownDay } from '../../clock.ts';
import { leaveOf } from '../../data/leave.ts';
import { accounts, leads } from '../../data/people.ts';
import {
  changeReasons,
  keyOfPlan,
  leaveTypes,
  plainPlan,
  plannedStatus,
  putSrPlan,
  type SrPlan,
  srPlans,
  srRequests,
} from '../../data/storePlans.ts';
import type { StoreRow } from '../../data/stores.ts';
import { daysOf } from '../../data/timesheets.ts';
import { type Call, type FieldRequest, get, listIn, post, reply } from '../../request.ts';
import { visitsOf } from '../visits.ts';

/**
 * The keys are the values of "confirm": 1 is approved, 3 is waiting and -1 is refused. There is no
 * entry for 0, which means that nothing was asked.
 */
const colors: Record<number, string> = { 1: '#7ed957', 3: '#ffc107', [-1]: '#ff8a80' };
const decisions: Record<number, string> = { 1: 'Đã duyệt', 3: 'Chờ duyệt', [-1]: 'Không duyệt' };
const told = ({ confirm }: SrPlan, what: string) => (confirm ? `${decisions[confirm]} ${what}` : null);

/**
 * Worked out once when the module loads, and sent with each day as the people who can decide.
 */
const deciding = accounts.filter(({ groupType }) => leads(groupType)).map(({ id }) => id);

/** The employee's stores, and some that can be added. */
function storesFor({ world, employee }: Call): [store: StoreRow, isPlanned: boolean][] {
  const own = world.storesOf(employee.employeeId);
  // At most three other stores are offered. They must come after the employee's own, because the
  // numbering and the locks below count on that order.
  const others = world.stores.filter((store) => !own.includes(store)).slice(0, 3);
  return [
    ...own.map((store): [StoreRow, boolean] => [store, true]),
    ...others.map((store): [StoreRow, boolean] => [store, false]),
  ];
}

const datePlan = get('workingplan/plansr', (call) => {
  const { header, employee, state } = call;
  const number = Number(header('PlanDate'));
  const day = dayText(number);
  // Today isn't past, so it can still be changed.
  const isPast = number < dayNumber() ? 1 : 0;
  const plans = new Map(srPlans(state).map((plan) => [keyOfPlan(plan), plan]));
  // Returns the stored plan, or a plain one if nothing was ever changed. The key is built from a
  // plain plan so that it has the same form as those in the map.
  const planOf = (shopId: number, status: number) => {
    const plain = plainPlan(employee.employeeId, day, shopId, status);
    return plans.get(keyOfPlan(plain)) ?? plain;
  };
  const common = {
    employeeId: employee.employeeId,
    auditDate: day,
    fullName: employee.employeeName,
    dateView: shownDay(number),
  };

  // The leave of the day, found under the employee's ID instead of a store's.
  const leave = planOf(employee.employeeId, 1);
  const type = leaveTypes.find(({ Code }) => Code === leave.shiftChange);
  const reason = changeReasons.find(({ Id }) => Id === leave.reasonId);
  // Leave counts while it is waiting (3) or approved (1), but not once it is refused (-1). The
  // stores are then locked.
  const isOff = type?.ShiftGroup === 'OFF' && leave.confirm > 0;
  const stores = storesFor(call);
  // Numbers from 1, matching the mainIndex of the store rows; 0 belongs to the row of the day.
  const places = [...stores.keys()].map((index) => ({ MainIndex: index + 1 }));
  // The first row stands for the day itself. Its planId joins the digits of the employee and the
  // date: 12 and 20240517 give 1220240517. The free note is shown only for the reason 100. The
  // shift is locked on past days and after approval; approved leave that isn't past can be
  // withdrawn instead, which comes back as "UNPLAN".
  const dayRow: SrPlanRow = {
    ...common,
    mainIndex: 0,
    planId: Number(`${employee.employeeId}${number}`),
    shopId: employee.employeeId,
    status: 1,
    lastStatus: null,
    shiftType: 'HC',
    notes: reason?.Id === 100 ? leave.notes : null,
    checkWP: 1,
    phepTon: `Phép còn lại: ${leaveOf(call, employee.employeeId).left} ngày`,
    shiftName: 'Hành chính',
    shiftStatus: told(leave, 'nghỉ phép'),
    colorStatusShift: colors[leave.confirm] ?? '#',
    supNote: leave.supNote,
    shiftChange: type?.Name ?? 'Chọn loại nghỉ phép',
    reasonName: reason?.title ?? 'Chọn lí do thay đổi',
    ref_Code: type?.ShiftGroup ?? null,
    shiftList: JSON.stringify(leaveTypes),
    refList: JSON.stringify(changeReasons),
    listIndex: JSON.stringify([{ MainIndex: 0 }, ...places]),
    parentList: deciding.join(','),
    supConfirm: leave.confirm,
    isLockShift: isPast || leave.confirm === 1 ? 1 : 0,
    isUnPlan: !isPast && leave.confirm === 1 ? 1 : 0,
  };
  const visitsOn = visitsOf(call, employee.employeeId);
  // Collects the stores visited on each of these days, so that the rows below needn't search the
  // visits again for every store.
  const month = daysOf(header('PlanDate')).map((day) => ({
    day,
    stores: visitsOn(Number(day)).map(({ store }) => store.shopId),
  }));
  const storeRows = stores.map(([store, isPlanned], index): SrPlanRow => {
    const plan = planOf(store.shopId, isPlanned ? 1 : 0);
    // The days keep their order, so the last one is the latest visit.
    const visited = month.filter(({ stores }) => stores.includes(store.shopId)).map(({ day }) => day);
    // After a refusal the row shows the status from before the request: with status 0 and
    // statusMain 1 it shows 1. The planId also takes the store's ID modulo 1000, so 1005 adds just
    // "5". A store without visits gets none of the frequency fields, as spreading 0 adds nothing,
    // and fewer than four visits are highlighted.
    return {
      ...common,
      mainIndex: index + 1,
      planId: Number(`${employee.employeeId}${number}${store.shopId % 1000}`),
      shopId: store.shopId,
      shopCode: store.shopCode,
      shopName: store.shopName,
      address: store.address,
      status: plan.confirm === -1 ? plan.statusMain : plan.status,
      statusMain: plannedStatus(plan),
      lastStatus: plan.lastStatus,
      shiftType: 'HC',
      notes: plan.notes,
      confirmShop: plan.confirm,
      statusChangeShop: told(plan, plan.lastStatus === 'ADD' ? 'thêm cửa hàng' : 'bỏ cửa hàng'),
      confirmPlanNote: plan.supNote,
      isLocked: isOff ? 1 : 0,
      isLockStatus: isPast,
      checkNote: isPlanned ? 1 : 0,
      checkNoteOnClose: 1,
      colorPlan: isPlanned ? '#085294' : '#c2c2c2',
      ...(visited.length && {
        actualFrequency: `Đã ghé: ${visited.length} lần`,
        monthlyFrequency: 'Tần suất: 4 lần/tháng',
        lastDate: `Ghé gần nhất: ${shownDay(Number(visited.at(-1)))}`,
        colorHighlight: visited.length < 4 ? '#C02739' : null,
      }),
    };
  });
  const marks = srRequests(state)
    .filter(({ employeeId }) => employeeId === employee.employeeId)
    .map((plan): SrPlanMark => ({ planDate: `${plan.day}T00:00:00`, colorPlan: colors[plan.confirm] ?? null }));
  // On a day off, stores can still be added to the plan.
  const locks = places.slice(0, stores.filter(([, isPlanned]) => isPlanned).length);
  return { table1: [dayRow, ...storeRows], table: marks, table2: [{ mListIndex: JSON.stringify(locks) }] };
});

const change = post<object>('workingplan/sraction', 'once', (call) => {
  const { body, employee, state } = call;
  // The first item is the day itself and the others are its stores, so their order in the request
  // matters.
  const [day, ...stores] = listIn<SrPlanActionItem>(body, 'dataPlan');
  if (!day?.PlanDate) return reply(400, 'Yêu cầu không có ngày');
  // Without its dashes the date can be compared with today's number. Today is still accepted.
  if (Number(day.PlanDate.replaceAll('-', '')) < dayNumber()) return reply(400, 'Ngày này đã qua, không thể thay đổi');
  // Read once for the whole request; the plans below are built from this state.
  const known = srPlans(state);
  const planOf = (shopId: number, status: number) => {
    const plain = plainPlan(employee.employeeId, day.PlanDate ?? '', shopId, status);
    return known.find((plan) => keyOfPlan(plan) === keyOfPlan(plain)) ?? plain;
  };
  const leave = planOf(employee.employeeId, 1);
  // Withdrawing leave replaces the stored plan with a plain one and ends here, so stores in the
  // same request aren't looked at.
  if (day.LastStatus === 'UNPLAN') {
    putSrPlan(state, plainPlan(employee.employeeId, leave.day, employee.employeeId, 1));
    return reply(200, 'Đã gỡ phép');
  }
  // The application sends a decided request back as it was.
  if ([0, 3].includes(Number(day.SupConfirm))) {
    const shiftChange = day.ShiftChange ?? null;
    const asked = { shiftChange, reasonId: Number(day.ReasonId) || null, notes: day.Notes ?? null, supNote: null };
    putSrPlan(state, { ...leave, ...asked, confirm: shiftChange ? 3 : 0 });
  }
  // Stores of the employee start as planned and others as not planned, just as in the day's list.
  const planned = new Set(call.world.storesOf(employee.employeeId).map(({ shopId }) => shopId));
  for (const { ShopId, LastStatus, Notes = null, ConfirmPlan } of stores) {
    const plan = planOf(Number(ShopId), planned.has(Number(ShopId)) ? 1 : 0);
    const statusMain = plannedStatus(plan);
    // Anything but "ADD" means that the store is taken off the plan.
    const status = LastStatus === 'ADD' ? 1 : 0;
    // If the store is planned as before, there is nothing left to decide.
    const isBack = status === statusMain;
    // With statusMain 1, removing a store gives status 0 and a waiting request. Adding it again
    // gives 1, which equals statusMain, so the mark, the decision and the note are cleared. A
    // ConfirmPlan of 1 keeps the change approved instead of waiting.
    putSrPlan(state, {
      ...plan,
      status,
      statusMain,
      lastStatus: isBack ? null : LastStatus === 'ADD' ? 'ADD' : 'DEL',
      confirm: isBack ? 0 : ConfirmPlan === 1 ? 1 : 3,
      notes: isBack ? null : Notes,
      supNote: null,
    });
  }
  return reply(200, 'Đã gửi yêu cầu thay đổi lịch làm việc');
});

export const datesRequests: FieldRequest[] = [datePlan, change];
