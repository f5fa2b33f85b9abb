import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  documentgroup: () => require('./groups/DocumentGroup').DocumentGroup,
  documentgroupbyshop: () => require('./groups/DocumentGroupByShop').DocumentGroupByShop,
  documentlist: () => require('./files/DocumentList').DocumentList,
  video: () => require('./videos/VideoList').VideoList,
  videobytype: needing('_filter', () => require('./videos/VideoByType').VideoByType),
  videoplay: needing('item', () => require('./player/VideoPlay').VideoPlay),
};
