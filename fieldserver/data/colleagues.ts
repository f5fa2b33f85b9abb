import { dayNumber, dayText } from '../clock.ts';
import type { Report } from '../families/upload.ts';
import { dueReports } from './menus.ts';
import type { StoreRow } from './stores.ts';

const shown = ['Khu vực tivi', 'Khu vực tủ lạnh', 'Kệ cạnh quầy thu ngân'];

/** A report that a colleague sent from the second store this morning, so that there are photos from the start. */
export function reportsOfColleagues(stores: readonly StoreRow[]): Report[] {
  const [reportId = 0] = dueReports;
  const reportDate = dayNumber();
  const photos = shown.map((photoDesc, index) => ({
    photoPath: `uploaded/demo/store-${index}.png`,
    photoType: 'TV',
    photoDesc,
    photoFullTime: `${dayText(reportDate)} 08:1${index}:00`,
  }));
  return stores.slice(1, 2).map(({ shopId }) => ({ employeeId: 105, shopId, reportId, reportDate, rows: [], photos }));
}
