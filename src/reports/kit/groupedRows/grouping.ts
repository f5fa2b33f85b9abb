import { removeDuplicate } from '@/core/format/lists';
import { finder } from '@/core/format/text';

/** A row of a report whose form the server defines; the settings say which of its fields group it. */
export type GroupedRow = Record<string, unknown> & {
  /** 1: the row belongs to a chosen group. */
  isChooseTag?: number | null;
};

/** Names of fields: what identifies a row's group and its tab, what names them, and the heading inside a tab. */
export interface GroupKeys {
  keyGroup: string;
  keyGroupName: string;
  keyTab: string;
  keyTabName: string;
  keySubTabName: string;
}

const usual: GroupKeys = {
  keyGroup: 'CompetitorId',
  keyGroupName: 'CompetitorName',
  keyTab: 'CategoryId',
  keyTabName: 'CategoryName',
  keySubTabName: 'SubCategoryName',
};

/** Where a search for a product looks. */
export const productFields = [
  'ProductName',
  'ProductCode',
  'CategoryName',
  'CategoryCode',
  'CompetitorName',
  'SubCategoryCode',
  'SubCategoryName',
];

/** The keys from the settings of a report. A key that is missing there has its usual value. */
export const keysOf = (settings: Partial<GroupKeys> = {}): GroupKeys => ({
  keyGroup: settings.keyGroup || usual.keyGroup,
  keyGroupName: settings.keyGroupName || usual.keyGroupName,
  keyTab: settings.keyTab || usual.keyTab,
  keyTabName: settings.keyTabName || usual.keyTabName,
  keySubTabName: settings.keySubTabName || usual.keySubTabName,
});

export const isChosen = ({ isChooseTag }: GroupedRow) => Number(isChooseTag) === 1;

/** The first row of each value of a field, which stands for its group or tab. */
export const firstOfEach = <Row extends GroupedRow>(rows: readonly Row[], key: string): Row[] =>
  removeDuplicate(rows, key);

export interface ChoiceRule {
  /** A press on a chosen group leaves it chosen. Otherwise the press ends the choice. */
  keeps?: boolean;
  /** Several groups can be chosen at once. */
  isMultiple?: boolean;
}

/** The rows after a press on a group. */
export const choose = <Row extends GroupedRow>(
  rows: readonly Row[],
  keyGroup: string,
  group: unknown,
  { keeps, isMultiple }: ChoiceRule = {},
): Row[] =>
  rows.map((row) => {
    const isMeant = row[keyGroup] === group;
    const isOn = isMeant ? keeps || !isChosen(row) : isMultiple && isChosen(row);
    return { ...row, isChooseTag: isOn ? 1 : 0 };
  });

/** A filter for the rows that fit now. They stay in view when their values change later. */
export function fittingNow<Row extends GroupedRow>(rows: readonly Row[], id: keyof Row, fits: (row: Row) => boolean) {
  const ids = new Set(rows.filter(fits).map((row) => row[id]));
  return (row: Row) => ids.has(row[id]);
}

interface Shown<Row> {
  search: string;
  searchIn: readonly string[];
  /** What else a row must be, such as out of stock. */
  filter?: (row: Row) => boolean;
  /** If no group is chosen, all rows are shown instead of none. */
  allWithoutChoice?: boolean;
}

/** The rows of the chosen groups that hold the text and pass the filter. */
export function shownOf<Row extends GroupedRow>(rows: readonly Row[], { search, searchIn, ...rule }: Shown<Row>) {
  const chosen = rows.filter(isChosen);
  const found = finder(search);
  const all = chosen.length || !rule.allWithoutChoice ? chosen : rows;
  return all.filter((row) => found(...searchIn.map((field) => row[field])) && (!rule.filter || rule.filter(row)));
}
