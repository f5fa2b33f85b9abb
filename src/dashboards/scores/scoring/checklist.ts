// A checklist holds its items as JSON text in its groups. Groups and items keep every member that they came with.
import { dayjs } from '@/core/format/dates';
import { isValid } from '@/core/format/numbers';
import { isOn, listIn } from '@/core/format/read';
import type { KPIItem, ScoreKPIGroup } from '@/storage/dashboard/kpiRequests';

export const itemsOf = ({ detail }: Pick<ScoreKPIGroup, 'detail'>) => listIn<KPIItem>(detail) ?? [];
/** The sub-groups; each is a copy of its first item. */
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

/** Ticks or unticks the item at the index. */
export const tick = (group: ScoreKPIGroup, index: number) =>
  withItems(
    group,
    itemsOf(group).map((item, at) => (at === index ? { ...item, IsChecked: toggled(item.IsChecked) } : item)),
  );

/** Like `tick`, but an item with `isSingleChoice` also unticks the others of its sub-group. */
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

/** A note can be entered only if the server has sent 0 for `isLock`. */
export const takesNote = ({ isLock }: Pick<ScoreKPIGroup, 'isLock'>) => isValid(isLock) && isOn(isLock, 0);

/** Whether a part of the checklist was scored before. Its ticks then belong to its own day. */
export const isScored = (groups: readonly ScoreKPIGroup[]) =>
  groups.flatMap((group) => [group, ...itemsOf(group)]).some(({ isLock }) => isOn(isLock));

/** Moves the group to another day (YYYYMMDD). */
export const redated = (group: ScoreKPIGroup, day: string): ScoreKPIGroup => ({
  ...group,
  auditDate: dayjs(day).format('DD MMM, YYYY'),
  workDate: Number(day),
});

/** Removes rounding errors, such as those of 0.1 + 0.2. */
const exact = (sum: number) => Number(sum.toFixed(6));
const pointsOf = ({ IsChecked, Point }: KPIItem) => (isOn(IsChecked) ? Number(Point) || 0 : 0);

/** The points of the ticked items, without the limit of the group. */
export const sumOf = (items: readonly KPIItem[]) => exact(items.reduce((sum, item) => sum + pointsOf(item), 0));

/** Applies the limit after each item, so that points above it don't make up for a later deduction. */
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
