import { listIn } from '@/core/format/read';
import type { TripBillRow } from '../bills';

interface Status {
  Id: number;
  nameVN: string | null;
}

/** Returns a tab for each status that trips of the month have, in the order that the first row gives. */
export function statusTabs(rows: readonly TripBillRow[]) {
  const statuses = listIn<Status>(rows[0]?.listTab) ?? [];
  return statuses
    .map(({ Id, nameVN }) => ({
      key: String(Id),
      title: nameVN,
      rows: rows.filter(({ statusId }) => Number(statusId) === Number(Id)),
    }))
    .filter((tab) => tab.rows.length > 0)
    .map((tab, index) => ({ ...tab, place: index, count: tab.rows.length }));
}
