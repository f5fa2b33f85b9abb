import { storeDocuments } from './library.ts';
import type { Menu } from './menus.ts';

/** Everybody's own records, and the library. */
export const records: Menu[] = [
  [701, 'Thông tin nhân viên', 'Hồ sơ và giấy tờ của tôi', 'Profile', 'id-card'],
  [702, 'Thông tin liên hệ', 'Người hỗ trợ tôi', 'supportinfo', 'headset'],
  [740, 'Phiếu lương', 'Thu nhập từng tháng', 'payment', 'money-check-alt'],
  [741, 'Tài liệu', 'Quy định, sản phẩm và video', 'documentgroup', 'folder-open'],
  [742, 'Video đào tạo', 'Theo chủ đề và theo ngày', 'video', 'video'],
];

/** Those of the employees whom somebody leads. */
export const recordsOfOthers: Menu[] = [];

/** Training and coaching at a store. */
export const storeRecords: Menu[] = [
  [storeDocuments, 'Tài liệu cửa hàng', 'Của riêng cửa hàng này', 'documentgroupbyshop', 'folder'],
];
