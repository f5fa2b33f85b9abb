/** What a screen reader says for a button that shows only an icon. */
const labels: Record<string, string> = {
  'chevron-left': 'Quay lại',
  'arrow-left': 'Quay lại',
  bars: 'Menu',
  bell: 'Thông báo',
  'cloud-upload-alt': 'Gửi',
  save: 'Lưu',
  search: 'Tìm kiếm',
  filter: 'Lọc',
  'calendar-alt': 'Chọn ngày',
  'poll-h': 'Công cụ',
  times: 'Đóng',
  close: 'Đóng',
  check: 'Xong',
  lock: 'Đã khoá',
  camera: 'Chụp hình',
  call: 'Gọi',
  mail: 'Gửi thư',
  plus: 'Thêm',
  minus: 'Bớt',
  trash: 'Xoá',
  map: 'Bản đồ',
  list: 'Danh sách',
  eye: 'Hiện',
  'eye-slash': 'Ẩn',
};

export const iconLabel = (name?: string | null) => (name && labels[name]) || name || undefined;
