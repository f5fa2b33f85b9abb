import { agrees, online } from '@/core/checks/checks';
import { byDialog, commonUpload } from '@/storage/send/sendReport';

/** The checks that follow those of the photos. */
export const lastChecks = [
  online('toast', 'Không có kết nối mạng'),
  agrees('Gửi báo cáo', 'Sau khi gửi báo cáo bạn không thể thay đổi dữ liệu', 'Có', 'Không'),
];
export const toldByDialog = { ...commonUpload, told: byDialog };
