import type { GroupedRow } from '../../kit/groupedRows/grouping';
import { has } from '../../kit/rules/rows';

/** A warehouse that may serve the store. */
export interface WarehouseReportRow extends GroupedRow {
  WareHouseId: number;
  WareHouseName: string | null;
  WareHouseCode: string | null;
  Address: string | null;
  /** What it may be for the store: a list of `ItemName`. */
  WareHouseType?: unknown;
  /** What it is: a warehouse without it does not serve the store. */
  WareType?: string | null;
}

export const isReported = ({ WareType }: WarehouseReportRow) => has(WareType);

export const searchIn = [
  'WareHouseName',
  'WareHouseCode',
  'Address',
  'DealerCode',
  'DealerName',
  'ProvinceName',
  'DistrictName',
  'TownName',
];
