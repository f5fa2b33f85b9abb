import { agrees, type Checks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import { type Confirmation, isRejected, linesIn, versions } from './rows';

/** A rejection needs a reason, even on lines that are not shown. */
export const sendChecks: Checks<readonly Confirmation[]> = [
  (confirmations) => {
    for (const { key, row } of confirmations) {
      const version = versions.find((name) =>
        linesIn(row, name).some((line) => isRejected(line) && String(line.ConfirmNote ?? '').length < shortestNote),
      );
      if (!version) continue;
      return {
        text: phrase`Vui lòng nhập lí do từ chối chuyến đi của nhân viên ${row.employeeName} (Tối thiểu 5 kí tự)`,
        title: 'Thông báo',
        by: 'toast',
        at: { row: { key }, field: version },
      };
    }
  },
  agrees('Xác nhận', 'Bạn có đồng ý với các xác nhận như dưới, nếu có vui lòng xác nhận để gửi yêu cầu', 'Có', 'Không'),
];
