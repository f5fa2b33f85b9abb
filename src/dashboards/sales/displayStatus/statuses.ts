import { removeDuplicate } from '@/core/format/lists';
import { searched } from '@/core/format/text';

/** A store with the state of its display report. */
export interface DisplayStatusRow {
  shopId: number;
  shopCode?: string | null;
  shopName?: string | null;
  address?: string | null;
  updateBy?: string | null;
  /** A date in a format that sorts correctly as text. */
  lastUpdate?: string | null;
  /** What the server calls the state, and its colour in the palette. */
  groupName?: string | null;
  colorGroup?: string | null;
  /** Whether the store has a promoter of its own. */
  headCountType?: string | null;
  reportId?: number | null;
}

export interface StatusFilter {
  groupName?: string | null;
  search: string;
  newest: boolean;
  headcount?: string | null;
}

export const everything: StatusFilter = { search: '', newest: false };

const ofHeadcount = (rows: readonly DisplayStatusRow[], { headcount }: StatusFilter) =>
  rows.filter(({ headCountType }) => !headcount || headCountType === headcount);

const found = (rows: readonly DisplayStatusRow[], { search }: StatusFilter) =>
  searched(rows, search, ['shopCode', 'shopName', 'address']);

/** The stores that pass the filter, sorted by the date of their report. */
export function filtered(rows: readonly DisplayStatusRow[], filter: StatusFilter): DisplayStatusRow[] {
  const { groupName, newest } = filter;
  const later = newest ? -1 : 1;
  return found(ofHeadcount(rows, filter), filter)
    .filter((row) => !groupName || row.groupName === groupName)
    .sort((one, other) => {
      const [date, otherDate] = [one.lastUpdate ?? '', other.lastUpdate ?? ''];
      if (date === otherDate) return 0;
      return date > otherDate ? later : -later;
    });
}

/**
 * The states in the server's order, each with the number of its stores and that of all stores. A search narrows only
 * the first number, the filter by headcount narrows both.
 */
export function groupsOf(rows: readonly DisplayStatusRow[], filter: StatusFilter) {
  const all = ofHeadcount(rows, filter);
  const inSearch = found(all, filter);
  return removeDuplicate(rows, 'groupName').map(({ groupName, colorGroup }) => {
    const count = inSearch.filter((row) => row.groupName === groupName).length;
    const share = all.length ? (count / all.length) * 100 : 0;
    return { groupName, colorGroup, count: `(${count}/${all.length})`, share: `${share.toFixed(2)} %` };
  });
}
