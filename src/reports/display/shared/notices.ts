import type { Editor } from './DISPLAY';

// What the user reads about the edit session of a report.

export interface Notice {
  /** Shown above the title. */
  before?: readonly string[];
  lines: readonly string[];
  answers: readonly string[];
}

export const editing: Notice = {
  lines: [
    'Bạn đang trong chế độ "Chỉnh sửa", vui lòng hoàn tất nhập liệu và gửi báo cáo',
    'Bạn có muốn tiếp tục chỉnh sửa báo cáo?',
  ],
  answers: ['Không', 'Có'],
};

export const leaving: Notice = {
  lines: [
    'Nếu thoát chế độ "Chỉnh sửa" khi chưa gửi báo cáo thì những dữ liệu bạn đã nhập sẽ bị xóa. Bạn vẫn muốn tiếp tục thoát chế độ "Chỉnh sửa" mà không gửi báo cáo?',
  ],
  answers: ['Quay lại', 'Tiếp tục'],
};

export const beginning: Notice = {
  lines: [
    'Khi bạn ở chế độ "Chỉnh sửa" thì các nhân viên khác sẽ ở chế độ "Chỉ xem", bạn có muốn bắt đầu chỉnh sửa báo cáo?',
  ],
  answers: ['Bắt đầu'],
};

export const viewing: Notice = {
  before: [
    'Bạn đang ở chế độ "Chỉ xem" nên không thể nhập liệu.',
    'Để làm báo cáo vui lòng chuyển qua chế độ "Chỉnh sửa" bằng cách bấm vào biểu tượng cây bút ở góc phải màn hình',
  ],
  lines: [
    'Khi bạn ở chế độ “Chỉnh sửa” thì những nhân viên khác sẽ ở chế độ “Chỉ xem”. Vì vậy sau khi nhập liệu xong phải bấm lưu báo cáo để thoát chế độ “Chỉnh sửa” nhường phiên làm việc cho nhân viên khác.',
  ],
  answers: ['Đã hiểu'],
};

export const taken = ({ TypeName, FullName, EditDate, Mobile }: Partial<Editor>): Notice => ({
  lines: [
    `${TypeName ?? ''} ${FullName ?? ''} đang chỉnh sửa báo cáo nên bạn không thể nhập liệu`,
    `Thời gian chỉnh sửa: ${EditDate ?? ''}`,
    `Số đt liên hệ: ${Mobile ?? ''}`,
    'Bạn có thể bấm "Gọi" để liên hệ nhân viên đang chỉnh sửa báo cáo',
  ],
  answers: ['Đã hiểu', 'Gọi'],
});
