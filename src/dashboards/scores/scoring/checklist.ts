// A checklist holds its items as JSON text in its groups. Groups and items keep every member that they came with.
import { dayjs } from '@/core/format/dates';
import { isValid } from '@/core/format/numbers';
import { isOn, listIn } from '@/core/format/read';
import type { KPIItem, ScoreKPIGroup } from '@/storage/dashboard/kpiRequests';

export const itemsOf = ({ detail }: Pick<ScoreKPIGroup, 'detail'>) => listIn<KPIItem>(detail) ?? [];
/** Each is the first of its items. */
export const subGroupsOf = ({ groupDetail }: ScoreKPIGroup) => listIn<KPIItem>(groupDetail) ?? [];

export const isTogether = (one: KPIItem, other: KPIItem) => (one.SubGroupId || 0) === (other.SubGroupId || 0);

const withItems = (group: ScoreKPIGroup, items: KPIItem[]): ScoreKPIGroup => ({
  ...group,
  detail: JSON.stringify(items),
});
const withRows = (group: ScoreKPIGroup, rows: KPIItem[]): ScoreKPIGroup => ({
  ...group,
  groupDetail: JSON.stringify(rows),
});

export function withSubGroups(group: ScoreKPIGroup): ScoreKPIGroup {
  const items = itemsOf(group);
  return withRows(
    group,
    items.filter((item, index) => items.findIndex((other) => isTogether(other, item)) === index),
  );
}

const toggled = (flag: unknown) => (isOn(flag) ? 0 : 1);

/** Ticks the item at a place, or takes its tick away. */
export const tick = (group: ScoreKPIGroup, index: number) =>
  withItems(
    group,
    itemsOf(group).map((item, at) => (at === index ? { ...item, IsChecked: toggled(item.IsChecked) } : item)),
  );

/** The same; where the item allows no other one beside it, those of its sub-group lose theirs. */
export function tickAlone(group: ScoreKPIGroup, index: number) {
  const tapped = itemsOf(group)[index];
  const next = tick(group, index);
  if (!tapped || !isOn(tapped.isSingleChoice)) return next;
  return withItems(
    next,
    itemsOf(next).map((item, at) => (at !== index && isTogether(item, tapped) ? { ...item, IsChecked: 0 } : item)),
  );
}

export function noteSubGroup(group: ScoreKPIGroup, row: KPIItem, note: string) {
  const noted = (item: KPIItem) => (isTogether(item, row) ? { ...item, note } : item);
  return withRows(withItems(group, itemsOf(group).map(noted)), subGroupsOf(group).map(noted));
}

export const foldSubGroup = (group: ScoreKPIGroup, row: KPIItem) =>
  withRows(
    group,
    subGroupsOf(group).map((one) => (isTogether(one, row) ? { ...one, isShowDetail: toggled(one.isShowDetail) } : one)),
  );

/** A note is taken only where the server says so. */
export const takesNote = ({ isLock }: Pick<ScoreKPIGroup, 'isLock'>) => isValid(isLock) && isOn(isLock, 0);

/** Some of it was scored before: its ticks are those of its own day. */
export const isScored = (groups: readonly ScoreKPIGroup[]) =>
  groups.flatMap((group) => [group, ...itemsOf(group)]).some(({ isLock }) => isOn(isLock));

/** `day`: YYYYMMDD. */
export const redated = (group: ScoreKPIGroup, day: string): ScoreKPIGroup => ({
  ...group,
  auditDate: dayjs(day).format('DD MMM, YYYY'),
  workDate: Number(day),
});

/** Tenths add up to fractions that nobody has given. */
const exact = (sum: number) => Number(sum.toFixed(6));
const pointsOf = ({ IsChecked, Point }: KPIItem) => (isOn(IsChecked) ? Number(Point) || 0 : 0);

/** What the ticked items bring, were there no limit. */
export const sumOf = (items: readonly KPIItem[]) => exact(items.reduce((sum, item) => sum + pointsOf(item), 0));

/** The limit holds after each item: what lies above it does not make up for a later deduction. */
const totalOf = (group: ScoreKPIGroup) =>
  itemsOf(group).reduce((sum, item) => {
    const next = exact(sum + pointsOf(item));
    return isValid(item.GroupPoint) ? Math.min(next, Number(item.GroupPoint)) : next;
  }, 0);

export type GroupTotal = {
  groupId: ScoreKPIGroup['groupId'];
  groupName: string | null;
  totalByGroup: number;
};

/** The total of a checklist, and after it those of its groups. */
export function countByData(groups: readonly ScoreKPIGroup[]): [{ totalSummary: number }, ...GroupTotal[]] {
  const totals = groups.map((group) => ({
    groupId: group.groupId,
    groupName: group.groupName,
    totalByGroup: totalOf(group),
  }));
  return [{ totalSummary: exact(totals.reduce((sum, { totalByGroup }) => sum + totalByGroup, 0)) }, ...totals];
}
