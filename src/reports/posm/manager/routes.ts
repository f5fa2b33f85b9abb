import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  popmenu: () => require('./POPMenu').POPMenu,
  popwarehouse: needing('popMenu', () => require('./POPWarehouse').POPWarehouse),
  popwarningitem: needing('popMenu', () => require('./POPWarningItem').POPWarningItem),
  poporderitem: needing('popMenu', () => require('../newOrder/POPOrderItem').POPOrderItem),
  followorderlist: needing('popMenu', () => require('../orders/FollowOrderList').FollowOrderList),
  orderfollowdetail: needing('dataOrderDetail', () => require('../orders/OrderPOPDetail').OrderPOPDetail),
  glnpop: () => require('./GLNPOP').GLNPOP,
  followPOP: () => require('../orders/FollowPOP').FollowPOP,
  detailOrderPOP: needing('orderNo', () => require('../orders/DetailOrderPOP').DetailOrderPOP),
  damageNote: needing('orderNo', () => require('../orders/DamageNote').DamageNote),
};
