import type { NewMessage } from '../families/messages.ts';

/** What every employee has received already, the oldest first. */
export const oldMessages: NewMessage[] = [
  {
    title: 'Chào mừng bạn đến với Quellora',
    body: 'Vào Danh sách cửa hàng để bắt đầu ngày làm việc. Chúc bạn một ngày hiệu quả!',
    typeReport: 'Notice',
    hyperLinks: 'ShopList',
  },
  {
    title: 'Phiếu lương tháng trước',
    body: 'Ngày công<p>26</br>Tổng thu nhập<p>9,200,000</br>Trừ bảo hiểm<p>840,000</br>Lương thực nhận<p>8,360,000</br>Phản hồi trong tuần này',
    typeReport: 'Payslip',
    hyperLinks: 'web/page',
  },
  {
    title: 'Quy định chụp hình trưng bày',
    body: 'Từ tuần này, hình trưng bày phải thấy rõ thẻ giá.',
    typeReport: 'InApp',
    content:
      '<h3>Hình trưng bày</h3><p>Đứng cách kệ khoảng <b>2 mét</b>, chụp thẳng và thấy rõ thẻ giá.</p><p>Cảm ơn bạn!</p>',
    config: [{ name: 'ReadButton', label: 'Tôi đã đọc', timer: 0 }],
  },
  {
    title: 'Báo cáo trưng bày còn thiếu',
    body: 'Hôm nay còn cửa hàng chưa có hình ảnh trưng bày. Vui lòng hoàn thành trước 17 giờ.',
    typeReport: 'Display',
  },
];
