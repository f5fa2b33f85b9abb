import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  reportzalo: () => require('./ReportZalo').ReportZalo,
  shopreportzalo: () => require('./ShopReportZalo').ShopReportZalo,
  sharereportinfo: () => require('./ShareReportInfo').ShareReportInfo,
};
