import { agrees } from '@/core/checks/checks';
import { someRow } from '../rules/rows';

/** A report without any answer does not go. */
export const hasAnswers = <Row extends object>(isAnswered: (row: Row) => boolean) =>
  someRow<{ rows: readonly Row[] }>(isAnswered, {
    text: 'Vui lòng nhập dữ liệu đầy đủ trước khi gửi dữ liệu lên hệ thống',
    title: 'Dữ liệu trống',
  });

export const agreesToSend = agrees(
  'Gửi dữ liệu',
  'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?',
  'Có',
  'Không',
);
