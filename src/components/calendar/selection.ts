// What a tap on a day of `CalendarSelected` does.
export interface Selection {
  /** The start of the range, or the chosen day; '' while there is none. */
  startDate: string;
  endDate: string;
}

interface Result {
  selection: Selection;
  warning?: string;
  /** What the screen is told: a day, or the first and last day of a range. */
  report?: [string, string?];
}

export const nothing: Selection = { startDate: '', endDate: '' };

export function tapDay(selection: Selection, day: string, last?: string): Result {
  if (last && day > last) return { selection, warning: 'Vui lòng chọn ngày hôm nay hoặc ngày quá khứ' };
  return { selection: { startDate: day, endDate: '' }, report: [day] };
}

export function tapRange(selection: Selection, day: string, lockOutMonth = false): Result {
  const { startDate, endDate } = selection;
  if (!startDate || endDate) return { selection: { startDate: day, endDate: '' } };
  const outside = lockOutMonth && day.slice(0, 7) !== startDate.slice(0, 7);
  const warning = outside ? 'Vui lòng chọn ngày bắt đầu - kết thúc trong tháng' : undefined;
  if (day < startDate) return { selection: nothing, warning };
  if (outside) return { selection, warning };
  return { selection: { startDate, endDate: day }, report: [startDate, day] };
}
