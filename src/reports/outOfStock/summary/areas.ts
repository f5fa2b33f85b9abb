import type { AreaFilterRow } from '@/storage/dashboard/DashboardAPI';

/** What a summary is narrowed to; null and a missing field let everything pass. */
export type AreaFilter = Partial<AreaFilterRow>;

export const areaFields = [
  ['areaName', 'Miền'],
  ['provinceName', 'Tỉnh/Thành phố'],
  ['districtName', 'Quận/Huyện'],
] as const;

/** The rows that agree with every choice: a province leaves its area and its districts, and a district its province. */
export const offered = (rows: readonly AreaFilterRow[], area: AreaFilter) =>
  rows.filter((row) => areaFields.every(([field]) => !area[field] || row[field] === area[field]));
