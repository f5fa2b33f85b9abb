import type { AreaFilterRow } from '@/storage/dashboard/DashboardAPI';

/** What a list of stores is narrowed to; null and a missing field let everything pass. */
export type AreaFilter = Partial<AreaFilterRow>;

type AreaField = readonly [field: keyof AreaFilterRow, title: string];

export const areaFields: readonly AreaField[] = [
  ['areaName', 'Miền'],
  ['provinceName', 'Tỉnh/Thành phố'],
  ['districtName', 'Quận/Huyện'],
];
export const dealerAndArea: readonly AreaField[] = [['dealerName', 'Nhà phân phối'], ...areaFields];

/** The rows that agree with every choice: a province leaves its area and its districts, and a district its province. */
export const offered = (rows: readonly AreaFilterRow[], area: AreaFilter) =>
  rows.filter((row) => dealerAndArea.every(([field]) => !area[field] || row[field] === area[field]));
