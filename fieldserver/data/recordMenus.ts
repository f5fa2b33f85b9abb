import { storeDocuments } from './library.ts';
import type { Menu } from './menus.ts';
import { coaching } from './training.ts';

/** Everybody's own records, and the library. */
export const records: Menu[] = [
  [701, 'Thông tin nhân viên', 'Hồ sơ và giấy tờ của tôi', 'Profile', 'id-card'],
  [702, 'Thông tin liên hệ', 'Người hỗ trợ tôi', 'supportinfo', 'headset'],
  [740, 'Phiếu lương', 'Thu nhập từng tháng', 'payment', 'money-check-alt'],
  [741, 'Tài liệu', 'Quy định, sản phẩm và video', 'documentgroup', 'folder-open'],
  [742, 'Video đào tạo', 'Theo chủ đề và theo ngày', 'video', 'video'],
  [760, 'Trắc nghiệm nhanh', 'Kiến thức bán hàng', 'exambyemployee', 'question-circle'],
  [761, 'Biểu mẫu huấn luyện', 'Trang web', 'menuwork', 'book-reader'],
];

const employees = { isShowStoreSelect: 1, isShowConfirm: 1, isShowResign: 1, isCheckResignImage: 1 };

/** The records of the employees whom a supervisor leads. */
export const recordsOfOthers: Menu[] = [
  [710, 'Phê duyệt nghỉ việc', 'Yêu cầu của nhân viên', 'confirmresigns', 'user-minus'],
  [720, 'Nhân viên của tôi', 'Thông tin, cửa hàng và nghỉ việc', 'employeemanager', 'users', employees],
  [721, 'Nhân viên theo nhóm', 'Liên hệ và trạng thái làm việc', 'employeegroups', 'user-friends', employees],
];

/** Training and coaching at a store. */
export const storeRecords: Menu[] = [
  [storeDocuments, 'Tài liệu cửa hàng', 'Của riêng cửa hàng này', 'documentgroupbyshop', 'folder'],
  [770, 'Khóa đào tạo', 'Mã QR và kết quả', 'traininglist', 'graduation-cap'],
  [771, 'Đào tạo cửa hàng', 'Số người tham gia và hình ảnh', 'fieldcoaching', 'chalkboard-teacher'],
  [coaching, 'Đánh giá nhân viên', 'Chấm điểm từng tiêu chí', 'fieldcoachingforemployee', 'user-check'],
];
