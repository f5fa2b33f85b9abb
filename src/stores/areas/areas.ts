import type { AreaFilterRow } from '@/storage/dashboard/DashboardAPI';

/** The filter of a list of stores. A field that is null or missing does not filter. */
export type AreaFilter = Partial<AreaFilterRow>;

type AreaField = readonly [field: keyof AreaFilterRow, title: string];

export const areaFields: readonly AreaField[] = [
  ['areaName', 'Miền'],
  ['provinceName', 'Tỉnh/Thành phố'],
  ['districtName', 'Quận/Huyện'],
];
export const dealerAndArea: readonly AreaField[] = [['dealerName', 'Nhà phân phối'], ...areaFields];

/** The rows that match every choice. For example, a chosen province leaves only its area and its districts. */
export const offered = (rows: readonly AreaFilterRow[], area: AreaFilter) =>
  rows.filter((row) => dealerAndArea.every(([field]) => !area[field] || row[field] === area[field]));
