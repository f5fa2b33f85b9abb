import { routes as attendance } from '@/attendance/routes';
import { routes as messages } from '@/core/screens/messages/routes';
import { routes as products } from '@/core/screens/products/routes';
import { routes as settings } from '@/core/screens/settings/routes';
import { routes as webPage } from '@/core/screens/webPage/routes';
import { routes as home } from '@/editions/homes/routes';
import { routes as photoAlbum } from '@/photos/album/routes';
import { routes as photoCamera } from '@/photos/camera/routes';
import { routes as photoLibrary } from '@/photos/library/routes';
import { routes as qrCode } from '@/photos/qr/routes';
import { routes as serverPhotos } from '@/photos/serverPhotos/routes';
import { routes as photoSharing } from '@/photos/sharing/routes';
import { routes as accessories } from '@/reports/audits/accessories/routes';
import { routes as checklists } from '@/reports/audits/checklists/routes';
import { routes as auditItems } from '@/reports/audits/items/routes';
import { routes as notedPhotos } from '@/reports/audits/notedPhotos/routes';
import { routes as programmeAudits } from '@/reports/audits/programmes/routes';
import { routes as displayByCategory } from '@/reports/display/byCategory/routes';
import { routes as displayByModel } from '@/reports/display/byModel/routes';
import { routes as displayByPicks } from '@/reports/display/byPicks/routes';
import { routes as displayBySettings } from '@/reports/display/bySettings/routes';
import { routes as displayByTarget } from '@/reports/display/byTarget/routes';
import { routes as displayOfStore } from '@/reports/display/ofStore/routes';
import { routes as sharedDisplay } from '@/reports/display/shared/routes';
import { routes as shelfAndPromoters } from '@/reports/display/shelfAndPromoters/routes';
import { routes as displaySituations } from '@/reports/display/situations/routes';
import { routes as displaySurvey } from '@/reports/display/survey/routes';
import { routes as tracking } from '@/reports/display/tracking/routes';
import { routes as displayWithOthers } from '@/reports/display/withOthers/routes';
import { routes as displayPrice } from '@/reports/display/withPrices/routes';
import { routes as displayAndStock } from '@/reports/display/withStock/routes';
import { routes as marketIssues } from '@/reports/issues/market/routes';
import { routes as storeIssues } from '@/reports/issues/ofStores/routes';
import { routes as issueStatus } from '@/reports/issues/status/routes';
import { routes as photoGroups } from '@/reports/kit/photoGroups/routes';
import { routes as decor } from '@/reports/materials/decor/routes';
import { routes as deployedMaterial } from '@/reports/materials/deployment/routes';
import { routes as installedMaterial } from '@/reports/materials/installation/routes';
import { routes as materialManager } from '@/reports/materials/manager/routes';
import { routes as newMaterialOrder } from '@/reports/materials/newOrder/routes';
import { routes as materialOnProducts } from '@/reports/materials/onProducts/routes';
import { routes as materialOrders } from '@/reports/materials/orders/routes';
import { routes as materialWarehouse } from '@/reports/materials/warehouse/routes';
import { routes as otherBrandCounts } from '@/reports/otherBrands/counts/routes';
import { routes as otherBrandModels } from '@/reports/otherBrands/models/routes';
import { routes as otherBrandProducts } from '@/reports/otherBrands/products/routes';
import { routes as dealerPrices } from '@/reports/prices/dealers/routes';
import { routes as marketPrices } from '@/reports/prices/market/routes';
import { routes as promotionPrices } from '@/reports/prices/promoted/routes';
import { routes as promotions } from '@/reports/prices/promotions/routes';
import { routes as sellInByStore } from '@/reports/sellIn/byStore/routes';
import { routes as sellIn } from '@/reports/sellIn/orders/routes';
import { routes as sellOutEvidence } from '@/reports/sellOut/evidence/routes';
import { routes as invoices } from '@/reports/sellOut/invoices/routes';
import { routes as inStoreShare } from '@/reports/sellOut/monthlyShare/routes';
import { routes as onlineSale } from '@/reports/sellOut/online/routes';
import { routes as otherBrandSales } from '@/reports/sellOut/otherBrands/routes';
import { routes as sellOutPages } from '@/reports/sellOut/pages/routes';
import { routes as sellOut } from '@/reports/sellOut/sales/routes';
import { routes as capacity } from '@/reports/stock/capacity/routes';
import { routes as stock } from '@/reports/stock/counts/routes';
import { routes as outOfStock } from '@/reports/stock/outOfStock/routes';
import { routes as warehouse } from '@/reports/stock/warehouses/routes';
import { routes as adhoc } from '@/reports/surveys/adhoc/routes';
import { routes as approach } from '@/reports/surveys/approach/routes';
import { routes as marketVisit } from '@/reports/surveys/marketVisit/routes';
import { routes as realtimeNumbers } from '@/reports/surveys/numbers/routes';
import { routes as questionnaire } from '@/reports/surveys/questionnaire/routes';
import { routes as storeConfirmation } from '@/stores/confirmation/routes';
import { routes as storeFacts } from '@/stores/facts/routes';
import { routes as storeForm } from '@/stores/form/routes';
import { routes as storesInCharge } from '@/stores/inCharge/routes';
import { routes as storeInformation } from '@/stores/information/routes';
import { routes as storeLists } from '@/stores/list/routes';
import { routes as storePage } from '@/stores/page/routes';
import { routes as storeStatistics } from '@/stores/statistics/routes';
import { routes as storeTasks } from '@/stores/todo/routes';
import { routes as timesheets } from '@/timesheets/routes';
import type { Routes } from '../navigation/navigation';

/** Every feature's screens; a new feature adds its `routes` here. */
export const routes: Routes = {
  ...home,
  ...attendance,
  ...accessories,
  ...adhoc,
  ...approach,
  ...auditItems,
  ...capacity,
  ...dealerPrices,
  ...decor,
  ...deployedMaterial,
  ...checklists,
  ...displayAndStock,
  ...displayByCategory,
  ...displayByModel,
  ...displayByPicks,
  ...displayBySettings,
  ...displayByTarget,
  ...displayOfStore,
  ...displayPrice,
  ...displaySituations,
  ...displaySurvey,
  ...displayWithOthers,
  ...inStoreShare,
  ...installedMaterial,
  ...invoices,
  ...issueStatus,
  ...marketIssues,
  ...marketPrices,
  ...marketVisit,
  ...materialManager,
  ...materialOrders,
  ...newMaterialOrder,
  ...materialOnProducts,
  ...materialWarehouse,
  ...onlineSale,
  ...otherBrandCounts,
  ...otherBrandProducts,
  ...otherBrandModels,
  ...otherBrandSales,
  ...outOfStock,
  ...programmeAudits,
  ...promotionPrices,
  ...promotions,
  ...questionnaire,
  ...realtimeNumbers,
  ...sharedDisplay,
  ...shelfAndPromoters,
  ...stock,
  ...tracking,
  ...warehouse,
  ...messages,
  ...products,
  ...settings,
  ...webPage,
  ...photoAlbum,
  ...photoCamera,
  ...photoGroups,
  ...photoLibrary,
  ...photoSharing,
  ...notedPhotos,
  ...qrCode,
  ...serverPhotos,
  ...sellIn,
  ...sellInByStore,
  ...sellOut,
  ...sellOutEvidence,
  ...sellOutPages,
  ...storeConfirmation,
  ...storeFacts,
  ...storeForm,
  ...storeIssues,
  ...storeInformation,
  ...storesInCharge,
  ...storeLists,
  ...storePage,
  ...storeStatistics,
  ...storeTasks,
  ...timesheets,
};

// For those who build with them: the parts of the kit, and what shows only for a moment.
if (__DEV__ || process.env.EXPO_PUBLIC_LAB) {
  Object.assign(routes, require('@/components/gallery/routes').routes);
  routes.Welcome = () => require('@/core/screens/splash/root').Welcome;
}
