import { someRow } from '../rules/rows';
import { asksToSend } from '../rules/usual';

/** Refuses a report without any answer. */
export const hasAnswers = <Row extends object>(isAnswered: (row: Row) => boolean) =>
  someRow<{ rows: readonly Row[] }>(isAnswered, {
    text: 'Vui lòng nhập dữ liệu đầy đủ trước khi gửi dữ liệu lên hệ thống',
    title: 'Dữ liệu trống',
  });

export const agreesToSend = asksToSend('Gửi dữ liệu', 'Có', 'Không');
