// What the sheet of a day holds until it is confirmed.
import type { Checks } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import type { MonthPlanDay, MonthPlanEntry, MonthPlanShift } from '@/storage/plans/WorkingPlanAPI';
import type { Id } from '@/storage/rawReports/rawReports';
import { isSame } from '../parts/same';
import { entriesOf, isReadOnly, type Settings } from './month';

export interface DayChoice {
  /** Work or leave. */
  mode: MonthPlanEntry['ShiftType'];
  /** The code of the shift, or of the type of leave. */
  code: string | null;
  shopIds: readonly Id[];
  note: string | null;
  /** Only the stores of these provinces are listed, or all stores if this is empty. */
  provinces: readonly string[];
}

export const nothingChosen: DayChoice = { mode: 'ON', code: null, shopIds: [], note: null, provinces: [] };

/** Who plans, and what there is to choose from. */
interface Facts {
  shifts: readonly MonthPlanShift[];
  employeeId: Id;
}

const shiftOf = ({ mode, code }: Pick<DayChoice, 'mode' | 'code'>, { shifts }: Facts) =>
  shifts.find(({ shiftGroup, shiftCode }) => shiftGroup === mode && shiftCode === code);
const needsNoShop = (...of: Parameters<typeof shiftOf>) => isOn(shiftOf(...of)?.noneShop);

/** Returns what the sheet starts with. A free day takes over the shift of the day that was planned before it. */
export function choiceOn(day: MonthPlanDay, before: DayChoice, facts: Facts): DayChoice {
  const entries = entriesOf(day);
  const [first] = entries;
  if (!first && isReadOnly(day)) return { ...nothingChosen, provinces: before.provinces };
  if (!first) {
    // Another month may have other shifts.
    const isKept = before.mode === 'ON' && shiftOf(before, facts);
    return { ...before, code: isKept ? before.code : null, shopIds: [] };
  }
  const { ShiftType: mode, ShiftCode: code, Note: note } = first;
  if (mode === 'OFF') return { ...before, mode, code, note, shopIds: [] };
  const isWithoutShop = needsNoShop({ mode, code }, facts);
  const ids = entries.map(({ ShopId }) => ShopId);
  return { ...before, mode, code, shopIds: isWithoutShop ? ids.filter((id) => !isSame(id, facts.employeeId)) : ids };
}

/** The shops after one was pressed. */
export function withShop(ids: readonly Id[], id: Id, { isSingleStore }: Pick<Settings, 'isSingleStore'>): Id[] {
  const others = ids.filter((one) => !isSame(one, id));
  if (others.length < ids.length) return others;
  return isSingleStore ? [id] : [...others, id];
}

/** The new entries of the day; empty while too little is chosen. */
export function entriesFor(choice: DayChoice, facts: Facts): MonthPlanEntry[] {
  const { mode, code, shopIds, note } = choice;
  const isWork = mode === 'ON';
  const ids = isWork && shopIds.length ? shopIds : [facts.employeeId];
  if (isWork ? !shopIds.length && !needsNoShop(choice, facts) : !code) return [];
  return ids.map((ShopId) => ({
    ShopId,
    ShiftType: mode,
    ShiftCode: code,
    Status: 3,
    Note: isWork ? null : note,
  }));
}

/** Whether the user has entered something that would be lost with the sheet. */
export const isEntered = (choice: DayChoice, opened: DayChoice) =>
  (choice.code !== null && choice.code !== opened.code) ||
  choice.note !== opened.note ||
  String(choice.shopIds) !== String(opened.shopIds);

/** The checks before the plan of a day is confirmed. */
export const dayChecks: Checks<DayChoice & Pick<Settings, 'maxCall'>> = [
  ({ code }) => !code && { text: 'Bạn chưa chọn ca đi làm hoặc lý do nghỉ', title: 'Chọn trạng thái', by: 'toast' },
  ({ mode, shopIds, maxCall }) =>
    mode === 'ON' &&
    shopIds.length < maxCall && {
      text: `Vui lòng đăng kí đủ ${maxCall} call trong ngày`,
      title: 'Tổng call đăng kí',
      by: 'toast',
    },
];
