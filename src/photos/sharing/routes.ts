import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  reportzalo: () => require('./ReportZalo').ReportZalo,
  shopreportzalo: needing('dataMain', () => require('./ShopReportZalo').ShopReportZalo),
  sharereportinfo: () => require('./ShareReportInfo').ShareReportInfo,
};
