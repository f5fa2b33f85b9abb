import type { PgConfirmRow, SrConfirmRow, SrConfirmShopEntry } from '../../src/plans/approvals/decisions/rows.ts';
import { shownDay } from '../clock.ts';
import type { Call } from '../request.ts';
import { leaveOf } from './leave.ts';
import { accounts } from './people.ts';
import { evidenceOf, type PgPlan, pgPlansOf, promoters, shiftOf } from './shiftPlans.ts';
import { changeReasons, leaveTypes, type SrPlan, srRequests } from './storePlans.ts';

type Source = Pick<Call, 'state' | 'world'>;

const weekdays = ['Chủ nhật', 'Thứ hai', 'Thứ ba', 'Thứ tư', 'Thứ năm', 'Thứ sáu', 'Thứ bảy'];
const dayName = (day: string) => `${weekdays[new Date(day).getUTCDay()]}, ${shownDay(Number(day.replaceAll('-', '')))}`;

/** Returns the text, the colour and the decision of a request, and 1 if there is nothing left to decide. */
function standing(
  what: string,
  confirm: unknown,
): [status: string | null, color: string | null, decision: number, lock: 0 | 1] {
  if (confirm === 3) return [`${what}: Chờ duyệt`, 'rejection', 0, 0];
  if (confirm === 1) return [`${what}: Đã duyệt`, 'green', 1, 1];
  return confirm === 0 ? [null, null, 0, 1] : [`${what}: Đã từ chối`, 'danger', -1, 1];
}

const minutes = (time: unknown) => (time ? `${time} phút` : null);
const asks = (plan: PgPlan) => !!(plan.confirmShift || plan.confirmLate || plan.confirmEarlier);

/** Returns the promoters' days with a request, decided or not. */
export const pgRequests = (from: Source) => promoters.flatMap(({ id }) => pgPlansOf(from, id)).filter(asks);

export function pgRow({ state, world }: Source, plan: PgPlan): PgConfirmRow {
  const [confirmStatus, statusConfirmShift, confirm, isLockConfirm] = standing('Đổi ca', plan.confirmShift);
  const [confirmLateStatus, statusConfirmLate, confirmLate, isLockConfirmLate] = standing('Đi trễ', plan.confirmLate);
  const [confirmEarlierStatus, statusConfirmEarlier, confirmEarlier, isLockConfirmEarlier] = standing(
    'Về sớm',
    plan.confirmEarlier,
  );
  const own = pgPlansOf({ state, world }, plan.employeeId);
  const count = (name: 'confirmShift' | 'confirmLate' | 'confirmEarlier') => own.filter((one) => one[name]).length;
  return {
    id: plan.planId,
    planId: plan.planId,
    employeeId: plan.employeeId,
    employeeName: plan.fullName ?? null,
    auditDate: String(plan.auditDate),
    dayName: dayName(plan.workDate),
    shopId: plan.shopId,
    shopName: plan.shopName,
    shiftType: plan.shiftType,
    shiftName: plan.shiftTypeName,
    reasonId: null,
    confirmStatus,
    statusConfirmShift,
    shiftChange: plan.shiftChange,
    lastChangedName: plan.shiftChangeName,
    changeNote: plan.notes,
    confirm,
    supNote: plan.supNote ?? null,
    isLockConfirm,
    confirmLateStatus,
    statusConfirmLate,
    timeLate: minutes(plan.timeLate),
    noteLate: plan.noteLate,
    confirmLate,
    supNoteLate: plan.supNoteLate ?? null,
    isLockConfirmLate,
    confirmEarlierStatus,
    statusConfirmEarlier,
    timeEarlier: minutes(plan.timeEarlier),
    noteEarlier: plan.noteEarlier,
    confirmEarlier,
    supNoteEarlier: plan.supNoteEarlier ?? null,
    isLockConfirmEarlier,
    photoEvident: JSON.stringify(evidenceOf(state, plan)),
    isShowCount: 1,
    countChangeShift: count('confirmShift'),
    titleChangeShift: 'Chuyển ca',
    countLate: count('confirmLate'),
    titleLate: 'Đi trễ',
    countEarlier: count('confirmEarlier'),
    titleEarlier: 'Về sớm',
  };
}

/** Returns the requests of the sales staff, grouped by employee and day. */
export function srDays({ state }: Pick<Call, 'state'>): SrPlan[][] {
  const days = new Map<string, SrPlan[]>();
  const byDay = srRequests(state).sort((a, b) => a.employeeId - b.employeeId || a.day.localeCompare(b.day));
  for (const plan of byDay) {
    const key = `${plan.employeeId}/${plan.day}`;
    days.set(key, [...(days.get(key) ?? []), plan]);
  }
  return [...days.values()];
}

const isDay = ({ employeeId, shopId }: SrPlan) => employeeId === shopId;

function shopEntry({ world }: Pick<Call, 'world'>, plan: SrPlan): SrConfirmShopEntry {
  const store = world.stores.find(({ shopId }) => shopId === plan.shopId);
  const what = plan.lastStatus === 'ADD' ? 'Thêm cửa hàng' : 'Bỏ cửa hàng';
  const [status, , confirm, isLockConfirm] = standing(what, plan.confirm);
  return {
    shopId: plan.shopId,
    employeeId: plan.employeeId,
    shopName: store?.shopName ?? null,
    address: store?.address ?? null,
    notes: plan.notes,
    status: plan.status,
    lastStatus: plan.lastStatus,
    TypeList: 1,
    confirm,
    isLockConfirm,
    statusChangeShop: status,
    supNote: plan.supNote,
  };
}

/** A planned store on a day for which leave is requested. The manager can take it out of the plan. */
const plannedEntry = (employeeId: number, { shopId, shopName, address }: Call['world']['stores'][number]) => ({
  shopId,
  employeeId,
  shopName: shopName ?? null,
  address: address ?? null,
  notes: null,
  status: 1,
  lastStatus: null,
  TypeList: 0,
  confirm: 0,
  isLockConfirm: 0,
  statusChangeShop: null,
  supNote: null,
});

export function srRow(from: Source, plans: SrPlan[]): SrConfirmRow {
  const { employeeId, day } = plans[0] as SrPlan;
  const leave = plans.find(isDay);
  const annualLeave = leaveOf(from, employeeId);
  const [confirmStatus, statusConfirmShift, confirm, isLockConfirm] = standing('Nghỉ phép', leave?.confirm ?? 0);
  const stores = from.world.storesOf(employeeId).slice(0, 2);
  const entries = plans.filter((plan) => !isDay(plan)).map((plan) => shopEntry(from, plan));
  const planned = leave?.confirm === 3 ? stores.map((store) => plannedEntry(employeeId, store)) : [];
  const auditDate = day.replaceAll('-', '');
  return {
    id: Number(`${employeeId}${auditDate}`),
    planId: Number(`${employeeId}${auditDate}`),
    employeeId,
    employeeName: accounts.find(({ id }) => id === employeeId)?.name ?? null,
    auditDate,
    dayName: dayName(day),
    shopId: employeeId,
    bShopId: employeeId,
    shopName: 'Kế hoạch trong ngày',
    shiftType: 'HC',
    shiftName: shiftOf('HC')?.Name ?? null,
    reasonId: leave?.reasonId ?? null,
    confirmStatus,
    statusConfirmShift,
    shiftChange: leave?.shiftChange ?? null,
    lastChangedName: leaveTypes.find(({ Code }) => Code === leave?.shiftChange)?.Name ?? null,
    changeNote: leave?.notes ?? changeReasons.find(({ Id }) => Id === leave?.reasonId)?.title ?? null,
    confirm,
    supNote: leave?.supNote ?? null,
    isLockConfirm,
    shopList: JSON.stringify([...entries, ...planned]),
    expandShops: entries.some(({ isLockConfirm }) => !isLockConfirm) ? 1 : 0,
    listShopName: stores.map(({ shopName }) => shopName).join(', '),
    phepTon: annualLeave.left,
    phepConfirm: annualLeave.approved,
  };
}
