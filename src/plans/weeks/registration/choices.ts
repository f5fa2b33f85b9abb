import { listIn } from '@/core/format/read';
import type { PlanWeek, ShiftType } from '@/storage/plans/shiftPlans';
import type { Id } from '@/storage/rawReports/rawReports';
import { chooseOne } from '../../parts/ChoiceSheet';
import type { WeekKind } from './kinds';
import { chosenShift, type Entry, noShift, type ShownRow, shiftChoices } from './rows';

export const chooseWeek = async (weeks: readonly PlanWeek[], shown: PlanWeek | undefined) =>
  (await chooseOne({
    title: 'Chọn Tuần',
    options: weeks.map((week) => ({ value: week, name: week.label, isChosen: week.fromDate === shown?.fromDate })),
  })) ?? undefined;

/** What the user's choice of a shift changes in a row. */
export async function chooseShift(
  rows: readonly ShownRow[],
  row: ShownRow,
  { hasOneShiftList, needsReasons, marksNote }: WeekKind,
): Promise<Entry | undefined> {
  const now = row.mayAsk ? row.shiftChange : row.shiftType;
  const choices = shiftChoices(rows, row, hasOneShiftList && rows[0]);
  const shift = await chooseOne<ShiftType>({
    title: 'Chọn Ca Làm Việc',
    options: choices.map(({ shift, isTaken }) => ({
      value: shift,
      name: shift.Name,
      icon: isTaken ? 'check-circle' : 'thumbs-up',
      iconColor: isTaken ? 'info' : 'helper',
      isChosen: shift.Code === now,
      refusal: isTaken && (hasOneShiftList || shift.ShiftGroup === 'ON') && 'Trùng ca trong ngày!',
    })),
    clear: row.mayAsk && !!now && 'Bỏ ca chuyển',
  });
  if (shift === undefined) return;
  if (shift === null) return { ...noShift, shiftGroup: row.known.shiftGroup };
  return {
    ...chosenShift(row, shift),
    ...(needsReasons && { shiftGroup: shift.ShiftGroup }),
    ...(marksNote && { needsNote: true }),
  };
}

interface Shop {
  ShopId: Id;
  ShopName: string | null;
}

/** The stores that the server lists with the week. */
export async function chooseStore([first]: readonly ShownRow[]): Promise<Entry | undefined> {
  const shop = await chooseOne({
    title: 'Chọn cửa hàng',
    options: (listIn<Shop>(first?.shopList) ?? []).map((shop) => ({ value: shop, name: shop.ShopName })),
  });
  return shop ? { shopId: shop.ShopId, shopName: shop.ShopName } : undefined;
}
