import type { FieldRequest } from '../request.ts';
import { attendantRequests } from './attendants.ts';
import { dashboardRequests } from './dashboards/index.ts';
import { downloadRequests } from './download.ts';
import { employeeRequests } from './employee.ts';
import { employeeRecordRequests } from './employees/index.ts';
import { evidenceRequests } from './evidence.ts';
import { formRequests } from './forms.ts';
import { historyRequests } from './history.ts';
import { inStoreShareRequests } from './inStoreShare.ts';
import { issueStatusRequests } from './issueStatus.ts';
import { libraryRequests } from './library/index.ts';
import { materialRequests } from './materials.ts';
import { messageRequests } from './messages.ts';
import { outOfStockRequests } from './outOfStock.ts';
import { placeRequests } from './places.ts';
import { planRequests } from './plans/index.ts';
import { priceRequests } from './prices.ts';
import { reportRequests } from './reports.ts';
import { saleRequests } from './sales.ts';
import { sellInRequests } from './sellIn.ts';
import { sessionRequests } from './session.ts';
import { shareRequests } from './share.ts';
import { sharedDisplayRequests } from './sharedDisplay.ts';
import { shopRequests } from './shops.ts';
import { stockRequests } from './stock.ts';
import { storeAdminRequests } from './storeAdmin.ts';
import { storeIssueRequests } from './storeIssues.ts';
import { timesheetRequests } from './timesheets.ts';
import { tripRequests } from './trips/index.ts';
import { uploadRequests } from './upload.ts';

/** The requests of the application that the server answers. A new family adds its line here. */
export const families: FieldRequest[] = [
  ...sessionRequests,
  ...employeeRequests,
  ...downloadRequests,
  ...storeIssueRequests,
  ...messageRequests,
  ...formRequests,
  ...reportRequests,
  ...uploadRequests,
  ...saleRequests,
  ...sellInRequests,
  ...sharedDisplayRequests,
  ...attendantRequests,
  ...timesheetRequests,
  ...historyRequests,
  ...inStoreShareRequests,
  ...issueStatusRequests,
  ...evidenceRequests,
  ...shopRequests,
  ...storeAdminRequests,
  ...shareRequests,
  ...outOfStockRequests,
  ...placeRequests,
  ...stockRequests,
  ...priceRequests,
  ...materialRequests,
  ...dashboardRequests,
  ...planRequests,
  ...employeeRecordRequests,
  ...libraryRequests,
  ...tripRequests,
];
