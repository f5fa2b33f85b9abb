// The server's administrative tree, and what a choice on one of its levels does to the others.
import { listIn, recordIn } from '@/core/format/read';

type Code = number | string | null;

export interface Place {
  provinceCode?: Code;
  districtCode?: Code;
  /** Of a ward or commune. */
  townCode?: Code;
}

/** A row of a level, which also names the levels above it. */
export interface Region extends Place {
  itemName: string;
  itemNameEn?: string | null;
  /** The name of its region. */
  area?: string | null;
  provinceName?: string | null;
  districtName?: string | null;
  townName?: string | null;
}

/** From the regions of the country down to the wards; the last list names the places that have an id. */
export interface RegionTree {
  table: Region[];
  table1: Region[];
  table2: Region[];
  table3: Region[];
  table4: (Place & { regionID: number })[];
}

/** Reads the tree of a reply. Undefined if there are no provinces, so that the user can load it again. */
export function treeIn(data: unknown): RegionTree | undefined {
  const tree = recordIn(data) ?? {};
  const [table = [], table1 = [], table2 = [], table3 = []] = ['table', 'table1', 'table2', 'table3'].map(
    (level) => listIn<Region>(tree[level]) ?? [],
  );
  if (!table1.length) return;
  return { table, table1, table2, table3, table4: listIn(tree.table4) ?? [] };
}

export type Level = 'REGION' | 'PROVINCE' | 'DISTRICT' | 'TOWN';

/** The place that the field passes to its form. Levels that are not chosen are null. */
export interface RegionResult {
  regionId: number | null;
  regionName: string | null;
  provinceCode: Code;
  provinceName: string | null;
  districtCode: Code;
  districtName: string | null;
  townCode: Code;
  townName: string | null;
}

export interface Selection {
  value: RegionResult;
  /** The rows to choose from. */
  shown: Record<Level, readonly Region[]>;
}

const noTown = { townCode: null, townName: null };
const noDistrict = { districtCode: null, districtName: null, ...noTown };
const noProvince = { provinceCode: null, provinceName: null, ...noDistrict };

const isThere = (code: Code | undefined) => code !== null && code !== undefined;
/** Codes come as numbers and as texts. */
const isSame = (one: Code | undefined, other: Code | undefined) => Number(one ?? 0) === Number(other ?? 0);

type CodeName = 'provinceCode' | 'districtCode' | 'townCode';

/** The rows of a level below a place. Rows without a code of their own level are left out. */
const below = (rows: readonly Region[], own: CodeName, above: CodeName, place: Place) =>
  rows.filter((row) => isThere(row[own]) && isSame(row[above], place[above]));
export const districtsOf = ({ table2 }: RegionTree, place: Place) =>
  below(table2, 'districtCode', 'provinceCode', place);
export const townsOf = ({ table3 }: RegionTree, place: Place) => below(table3, 'townCode', 'districtCode', place);
const provincesOf = ({ table1 }: RegionTree, area: Region['area']) =>
  table1.filter((row) => isThere(row.provinceCode) && row.area === area);

/** Nothing is chosen, and every place can be. */
const unchosen = ({ table, table1, table2, table3 }: RegionTree): Selection => ({
  value: { regionId: null, regionName: null, ...noProvince },
  shown: {
    REGION: table,
    PROVINCE: table1,
    DISTRICT: table2.filter(({ districtCode }) => isThere(districtCode)),
    TOWN: table3.filter(({ townCode }) => isThere(townCode)),
  },
});

/** Selects a place with the levels above it, and lists the rows to choose from on each level. */
function selectionAt(tree: RegionTree, place: Place, regionId: number | null): Selection {
  const find = (rows: readonly Region[], code: CodeName) =>
    isThere(place[code]) ? rows.find((row) => isSame(row[code], place[code])) : undefined;
  const province = find(tree.table1, 'provinceCode');
  const district = find(tree.table2, 'districtCode');
  const town = find(tree.table3, 'townCode');
  const region = province && tree.table.find(({ area }) => area === province.area);
  return {
    value: {
      regionId,
      regionName: region?.area ?? null,
      provinceCode: province?.provinceCode ?? null,
      provinceName: province?.provinceName ?? null,
      districtCode: district?.districtCode ?? null,
      districtName: district?.districtName ?? null,
      townCode: town?.townCode ?? null,
      townName: town?.townName ?? null,
    },
    shown: {
      REGION: tree.table,
      PROVINCE: province
        ? provincesOf(tree, region?.area)
        : tree.table1.filter(({ provinceCode }) => isThere(provinceCode)),
      DISTRICT: (district ?? province) ? districtsOf(tree, district ?? province ?? {}) : [],
      TOWN: (town ?? district) ? townsOf(tree, town ?? district ?? {}) : [],
    },
  };
}

/** The first selection: the place with the id, or the one with the codes that a form has saved, or none. */
export function selectionFrom(tree: RegionTree, regionId: number | null | undefined, kept: Place = {}): Selection {
  if (regionId) {
    const place = tree.table4.find(({ regionID }) => isSame(regionID, regionId));
    return selectionAt(tree, place ?? {}, regionId);
  }
  return isThere(kept.provinceCode) ? selectionAt(tree, kept, null) : unchosen(tree);
}

/**
 * Returns the selection after a choice, which also fills in missing levels above it. The region of a ward is added by
 * `filledUp`.
 */
export function chosen(tree: RegionTree, { value, shown }: Selection, row: Region, level: Level): Selection {
  const { provinceCode = null, provinceName = null, districtCode = null, districtName = null } = row;
  switch (level) {
    case 'REGION':
      return {
        value: { ...value, regionName: row.area ?? null, ...noProvince },
        shown: { ...shown, PROVINCE: provincesOf(tree, row.itemName), DISTRICT: [], TOWN: [] },
      };
    case 'PROVINCE':
      return {
        value: {
          ...value,
          regionName: value.regionName ?? row.area ?? null,
          provinceCode,
          provinceName,
          ...noDistrict,
        },
        shown: { ...shown, DISTRICT: districtsOf(tree, row), TOWN: [] },
      };
    case 'DISTRICT': {
      const province = shown.PROVINCE.find((one) => isSame(one.provinceCode, provinceCode));
      const above = isThere(value.provinceCode)
        ? { value, rows: shown.PROVINCE }
        : { value: province, rows: below(tree.table1, 'provinceCode', 'provinceCode', row) };
      return {
        value: {
          ...value,
          regionName: value.regionName ?? province?.area ?? null,
          provinceCode: above.value?.provinceCode ?? null,
          provinceName: above.value?.provinceName ?? null,
          districtCode,
          districtName,
          ...noTown,
        },
        shown: { ...shown, PROVINCE: above.rows, TOWN: townsOf(tree, row) },
      };
    }
    case 'TOWN': {
      const { townCode = null, townName = null } = row;
      const regionId = regionIdOf(tree, row);
      return {
        value: { ...value, regionId, provinceCode, provinceName, districtCode, districtName, townCode, townName },
        shown,
      };
    }
  }
}

/** Adds the levels above a ward that was chosen before them. */
export function filledUp(tree: RegionTree, selection: Selection): Selection {
  const { value } = selection;
  const isWhole = isThere(value.districtCode) && isThere(value.provinceCode) && !!value.regionName;
  return isWhole ? selection : selectionAt(tree, value, value.regionId);
}

/** The id of the lowest place that a row names; null if it has none. */
function regionIdOf({ table4 }: RegionTree, row: Place): number | null {
  const names = ['provinceCode', 'districtCode', 'townCode'] as const;
  const lowest = names.findLastIndex((name) => Number(row[name]) > 0);
  if (lowest < 0) return null;
  const codes = names.slice(0, lowest + 1);
  return table4.find((place) => codes.every((name) => isSame(place[name], row[name])))?.regionID || null;
}
