import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  followorderlist: needing('popMenu', () => require('./FollowOrderList').FollowOrderList),
  orderfollowdetail: needing('dataOrderDetail', () => require('./OrderPOPDetail').OrderPOPDetail),
  followPOP: () => require('./FollowPOP').FollowPOP,
  detailOrderPOP: needing('orderNo', () => require('./DetailOrderPOP').DetailOrderPOP),
  damageNote: needing('orderNo', () => require('./DamageNote').DamageNote),
};
