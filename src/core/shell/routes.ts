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
import { routes as accessories } from '@/reports/accessories/routes';
import { routes as adhoc } from '@/reports/adhoc/routes';
import { routes as approach } from '@/reports/approach/routes';
import { routes as auditItems } from '@/reports/auditItems/routes';
import { routes as capacity } from '@/reports/capacity/routes';
import { routes as checklists } from '@/reports/checklists/routes';
import { routes as dealerPrices } from '@/reports/dealerPrices/routes';
import { routes as displayAndStock } from '@/reports/displayAndStock/routes';
import { routes as displayByCategory } from '@/reports/displayByCategory/routes';
import { routes as displayByModel } from '@/reports/displayByModel/routes';
import { routes as displayByPicks } from '@/reports/displayByPicks/routes';
import { routes as displayBySettings } from '@/reports/displayBySettings/routes';
import { routes as displayByTarget } from '@/reports/displayByTarget/routes';
import { routes as displayOfStore } from '@/reports/displayOfStore/routes';
import { routes as displayPrice } from '@/reports/displayPrice/routes';
import { routes as displaySituations } from '@/reports/displaySituations/routes';
import { routes as displaySurvey } from '@/reports/displaySurvey/routes';
import { routes as displayWithOthers } from '@/reports/displayWithOthers/routes';
import { routes as inStoreShare } from '@/reports/inStoreShare/routes';
import { routes as invoices } from '@/reports/invoices/routes';
import { routes as issueStatus } from '@/reports/issueStatus/routes';
import { routes as marketIssues } from '@/reports/marketIssues/routes';
import { routes as marketPrices } from '@/reports/marketPrices/routes';
import { routes as marketVisit } from '@/reports/marketVisit/routes';
import { routes as notedPhotos } from '@/reports/notedPhotos/routes';
import { routes as onlineSale } from '@/reports/onlineSale/routes';
import { routes as otherBrandCounts } from '@/reports/otherBrandCounts/routes';
import { routes as otherBrandModels } from '@/reports/otherBrandModels/routes';
import { routes as otherBrandProducts } from '@/reports/otherBrandProducts/routes';
import { routes as otherBrandSales } from '@/reports/otherBrandSales/routes';
import { routes as outOfStock } from '@/reports/outOfStock/routes';
import { routes as photoGroups } from '@/reports/photoGroups/routes';
import { routes as decor } from '@/reports/posm/decor/routes';
import { routes as deployedMaterial } from '@/reports/posm/deployment/routes';
import { routes as installedMaterial } from '@/reports/posm/installation/routes';
import { routes as materialManager } from '@/reports/posm/manager/routes';
import { routes as newMaterialOrder } from '@/reports/posm/newOrder/routes';
import { routes as materialOrders } from '@/reports/posm/orders/routes';
import { routes as materialOnProducts } from '@/reports/posm/products/routes';
import { routes as materialWarehouse } from '@/reports/posm/warehouse/routes';
import { routes as programmeAudits } from '@/reports/programmeAudits/routes';
import { routes as promotionPrices } from '@/reports/promotionPrices/routes';
import { routes as promotions } from '@/reports/promotions/routes';
import { routes as questionnaire } from '@/reports/questionnaire/routes';
import { routes as realtimeNumbers } from '@/reports/realtimeNumbers/routes';
import { routes as sellIn } from '@/reports/sellIn/routes';
import { routes as sellInByStore } from '@/reports/sellInByStore/routes';
import { routes as sellOut } from '@/reports/sellOut/routes';
import { routes as sellOutEvidence } from '@/reports/sellOutEvidence/routes';
import { routes as sellOutPages } from '@/reports/sellOutPages/routes';
import { routes as sharedDisplay } from '@/reports/sharedDisplay/routes';
import { routes as shelfAndPromoters } from '@/reports/shelfAndPromoters/routes';
import { routes as stock } from '@/reports/stock/routes';
import { routes as storeIssues } from '@/reports/storeIssues/routes';
import { routes as tracking } from '@/reports/tracking/routes';
import { routes as warehouse } from '@/reports/warehouse/routes';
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
