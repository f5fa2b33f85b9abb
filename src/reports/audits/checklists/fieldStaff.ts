import type { Place, Stop } from '@/core/checks/checks';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';

// What the reports on the field staff have in common.

export const told = {
  accepted: () => ToastSuccess('Đã gửi dữ liệu lên hệ thống', 'Thông báo', 'top'),
  refused: () => ToastError('Xảy ra lỗi khi gửi dữ liệu lên hệ thống!', 'Thông báo', 'top'),
};

export const refusal = (text: string, at?: Place): Stop => ({ text, title: 'Thông báo', by: 'toast', at });

/** Refuses a report that has too few photos in all. */
export const reportLacksPhotos = (taken: number, least: number, at?: Place) =>
  taken < least && refusal(`bạn phải chụp tối thiểu ${least} tấm hình! (${taken}/${least})`, at);
