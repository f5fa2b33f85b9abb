import { chooseOption } from '@/components/pick/OptionSheet';
import { listIn } from '@/core/format/read';
import type { PlanWeek, ShiftType } from '@/storage/plans/shiftPlans';
import type { Id } from '@/storage/rawReports/rawReports';
import type { WeekKind } from './kinds';
import { chosenShift, type Entry, noShift, type ShownRow, shiftChoices } from './rows';

export const chooseWeek = (weeks: readonly PlanWeek[], shown: PlanWeek | undefined) =>
  chooseOption({
    title: 'Chọn Tuần',
    options: weeks.map((week) => ({ id: week, name: week.label })),
    chosen: weeks.filter(({ fromDate }) => fromDate === shown?.fromDate),
  });

/** Lets the user choose a shift, and returns what it changes in the row; undefined if the user cancels. */
export async function chooseShift(
  rows: readonly ShownRow[],
  row: ShownRow,
  { hasOneShiftList, needsReasons, marksNote }: WeekKind,
): Promise<Entry | undefined> {
  const now = row.mayAsk ? row.shiftChange : row.shiftType;
  const choices = shiftChoices(rows, row, hasOneShiftList && rows[0]);
  const options = choices.map(({ shift, isTaken }) => ({
    id: shift,
    name: shift.Name,
    icon: isTaken ? 'check-circle' : 'thumbs-up',
    iconColor: isTaken ? ('info' as const) : ('helper' as const),
    refusal: isTaken && (hasOneShiftList || shift.ShiftGroup === 'ON') && 'Trùng ca trong ngày!',
  }));
  const none = { id: null, name: 'Bỏ ca chuyển', icon: 'backspace' };
  const shift = await chooseOption<ShiftType | null>({
    title: 'Chọn Ca Làm Việc',
    options: row.mayAsk && now ? [...options, none] : options,
    chosen: choices.map(({ shift }) => shift).filter(({ Code }) => Code === now),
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

/** Lets the user choose one of the stores that the server lists with the week. */
export async function chooseStore([first]: readonly ShownRow[]): Promise<Entry | undefined> {
  const shop = await chooseOption({
    title: 'Chọn cửa hàng',
    options: (listIn<Shop>(first?.shopList) ?? []).map((shop) => ({ id: shop, name: shop.ShopName })),
  });
  return shop ? { shopId: shop.ShopId, shopName: shop.ShopName } : undefined;
}
