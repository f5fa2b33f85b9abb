import type { Stop } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import type { SrPlanActionItem } from '@/storage/plans/shiftPlans';
import { type DatePlan, hasOwnReason, isChangedStore, isShownDay, leaveOf, type PlanRow, reasonOf } from './datePlan';
import type { Kind } from './kinds';

/** What the server is asked for. The year is that of the date, even if its week belongs to another year. */
export function filterOf(date: string, { weeksAhead }: Kind) {
  const day = dayjs(date);
  return { PlanDate: Number(day.format('YYYYMMDD')), Week: day.isoWeek() + weeksAhead, Year: day.year() };
}

/** Returns `none` if there is no note, `short` if it is too short, otherwise false. */
const noteFault = (notes: string | null, none: string, short: string) => {
  const { length } = String(notes ?? '').trim();
  return length ? length < shortestNote && short : none;
};

function faultOfDay(plan: DatePlan): Stop | false {
  const [day] = plan.rows;
  const [leave, reason] = [leaveOf(plan), reasonOf(plan)];
  // A day that cannot be changed must not prevent changes of its stores.
  if (!day || !isShownDay(day) || isOn(day.isLockShift)) return false;
  const at = (field: keyof PlanRow) => ({ row: day, field });
  if (leave && !reason) return { text: 'Vui lòng nhập lí do xin nghỉ phép', at: at('reasonName') };
  if (!leave && reason?.group === 'OFF') return { text: 'Vui lòng chọn loại nghỉ phép', at: at('shiftChange') };
  const text =
    hasOwnReason(plan) && noteFault(day.notes, 'Vui lòng nhập lí do khác', 'Lí do quá ngắn, vui lòng nhập lại');
  return !!text && { text, at: at('notes') };
}

function faultOfStore(store: PlanRow): Stop | false {
  const text = noteFault(
    store.notes,
    phrase`Vui lòng nhập lí do thay đổi cửa hàng ${store.shopName}`,
    phrase`Lí do thay đổi cửa hàng ${store.shopName} quá ngắn`,
  );
  return !!text && { text, at: { row: store, field: 'notes' } };
}

/** Returns the last fault. */
export function faultOf(plan: DatePlan, date: string, { needsNote }: Kind): Stop | undefined {
  const noted = reasonOf(plan)
    ? []
    : plan.rows
        .slice(1)
        .filter((store) => isChangedStore(store) && !isOn(store.isLockStatus) && needsNote(store, date));
  return [faultOfDay(plan), ...noted.map(faultOfStore)].findLast((fault) => fault !== false) || undefined;
}

const stateOf = ({ planId, shopId, auditDate, status, lastStatus }: PlanRow) => ({
  PlanId: planId,
  ShopId: shopId,
  PlanDate: auditDate,
  Status: Number(status) ? 1 : 0,
  LastStatus: lastStatus,
});
const itemOf = (row: PlanRow) => ({ ...stateOf(row), ShiftType: row.shiftType });

/** The items to send: always the day, then the changed stores. */
export function itemsOf(plan: DatePlan, { leaveIsShift, confirmPlan }: Kind): SrPlanActionItem[] {
  const [day, ...stores] = plan.rows;
  if (!day) return [];
  const reason = reasonOf(plan);
  const code = (leaveOf(plan)?.id ?? null) as string | null;
  return [
    {
      ...(leaveIsShift ? { ...stateOf(day), ConfirmPlan: 3, ShiftType: code } : itemOf(day)),
      ShiftChange: code,
      ReasonId: reason?.id ?? null,
      Notes: hasOwnReason(plan) ? day.notes : (reason?.name ?? null),
      SupConfirm: day.supConfirm,
    },
    ...stores.filter(isChangedStore).map((store) => ({
      ...itemOf(store),
      ShiftChange: null,
      ReasonId: null,
      Notes: store.notes,
      ConfirmPlan: confirmPlan,
    })),
  ];
}

/** The text of the notice to the managers. */
export function noticeOf({ rows }: DatePlan): string {
  const store = rows.slice(1).at(-1);
  return store ? phrase`Nhân viên ${store.fullName} yêu cầu thay đổi lịch làm việc ngày ${store.dateView}` : '';
}

/** The item and the notice that take back the leave of a day. */
export const leaveBack = (day: PlanRow) => ({
  items: [{ ...itemOf(day), LastStatus: 'UNPLAN', SupConfirm: day.supConfirm }],
  notice: phrase`Nhân viên ${day.fullName} yêu cầu gỡ phép ngày ${day.dateView}`,
});
