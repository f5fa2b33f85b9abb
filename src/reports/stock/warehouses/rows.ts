import type { GroupedRow } from '../../kit/groupedRows/grouping';
import { has } from '../../kit/rules/rows';

/** A warehouse that may serve the store. */
export interface WarehouseReportRow extends GroupedRow {
  WareHouseId: number;
  WareHouseName: string | null;
  WareHouseCode: string | null;
  Address: string | null;
  /** The roles to choose from: a list or its JSON, each with its `ItemName`. */
  WareHouseType?: unknown;
  /** The chosen role. Without one, the warehouse does not serve the store. */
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
